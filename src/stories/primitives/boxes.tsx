import { StyleSheet, View } from 'react-native';
import { CardContent, CardFooter, CardHeader } from '@/cards/post/CardParts';
import { Card } from '@/design/Card';
import { DashedBox } from '@/design/DashedBox';
import { HPill } from '@/design/HPill';
import { Icon } from '@/design/Icon';
import { Empty } from '@/design/layout';
import { TableDivider } from '@/design/TableDivider';
import { Text } from '@/design/Text';
import { loremIpsum } from '@/devtools/records/lorem';
import { portrait } from '@/devtools/records/pictures';
import { CC, Scroll, storiesIn } from '../storyInfo';

const paragraph = loremIpsum('card', 4);

const Cards = () => (
  <Scroll>
    <CC>
      <Text>Card</Text>
      <Text>Border DarkBlue</Text>
      <Card cardBorderColor="componentCardHeaderBackgroundBackgroundColorDarkblueGray">
        <CardHeader>
          <Text>{paragraph}</Text>
        </CardHeader>
      </Card>
      <Card cardBackgroundColor="componentCardHeaderBackgroundBackgroundColorDarkblueGray">
        {Array.from({ length: 8 }, (_, line) => (
          <Text key={line}>new thiing with image</Text>
        ))}
      </Card>
      <Text>Card with background ochre-tint and image</Text>
      <Card cardBackgroundColor="colorStaticOchreTint">
        <CardHeader>
          <Text>Header. Put a title or byline per example</Text>
        </CardHeader>
        <CardContent>
          <Text>Content 1: {paragraph.replace(/^\w+/, 'Hello')}</Text>
        </CardContent>
        <CardContent>
          <Text>Content 2.</Text>
        </CardContent>
        <CardFooter>
          <Text>Footer</Text>
        </CardFooter>
      </Card>
    </CC>
  </Scroll>
);

const pattern = 'componentHalfPillPatternColorSearchModule';

export const boxes = storiesIn('Primitives', {
  Card2: { component: Cards, predicates: ['Content 2.'] },
  DashedBox: {
    component: () => (
      <CC>
        <DashedBox>
          <Text>Hello</Text>
        </DashedBox>
      </CC>
    ),
    predicates: ['Hello'],
  },
  HPill: {
    component: () => (
      <View style={styles.pills}>
        <HPill patternColor={pattern} orientation="right" backgroundPattern="squiggles" />
        <HPill patternColor={pattern} orientation="right" backgroundPattern="waves" />
        <HPill patternColor={pattern} imageURL={portrait} />
      </View>
    ),
  },
  SquigglyLine: {
    component: () => (
      <CC>
        <View style={styles.squiggle}>
          <Icon icon_style="squiggly_line" width={350} height={87} tint="#ffaaee" resizeMode="stretch" />
        </View>
      </CC>
    ),
  },
  TableDivider: {
    component: () =>
      (['wave', 'triangle', 'slope', 'wave2'] as const).map((divider) => (
        <View key={divider}>
          <TableDivider divider={divider} waveBackgroundColor="colorStaticPeach" />
          <Empty />
        </View>
      )),
  },
});

const styles = StyleSheet.create({
  pills: { flex: 1, top: 20, justifyContent: 'space-around' },
  squiggle: { width: '100%', aspectRatio: 4 },
});
