/*
 * Registers one 'Design' story for each entry of drawings, as a side effect of the import. The
 * pages for emojis, icons and text styles list whatever the imported objects contain, so an
 * addition there shows up without a change here.
 */
import { StyleSheet, View } from 'react-native';
import { Icons, isKeyOfEIcon } from '@/design/assets';
import { Button } from '@/design/Button';
import { Checkbox } from '@/design/Checkbox';
import { EmojiArt, EmojiDrawing } from '@/design/EmojiArt';
import { Icon } from '@/design/Icon';
import { InlineSpinner } from '@/design/InlineSpinner';
import { Radio } from '@/design/Radio';
import { Switch } from '@/design/Switch';
import * as textStyles from '@/design/textStyles';
import { theme } from '@/design/theme';
import { storiesOf } from './registry';
import { CC, Scroll } from './storyInfo';

const sentence = 'Three math problems. Fifty minutes.';

/** All of a kind on one page, to compare them with each other. */
const drawings = {
  Choices: () => (
    <CC>
      <Checkbox />
      <Checkbox value />
      <Checkbox disabled />
      <Radio />
      <Radio selected />
      <Switch aria-label="Off" value={false} />
      <Switch aria-label="On" value />
      <Button buttonText="Sending" loading />
      <Button buttonText="Joined" isActive />
    </CC>
  ),
  Emojis: () => (
    <View style={styles.grid}>
      {Object.keys(EmojiArt).map((name) => (
        <EmojiDrawing key={name} name={name} size={40} />
      ))}
    </View>
  ),
  // Object.keys yields plain strings; the filter lets through the names that isKeyOfEIcon accepts,
  // as icon_style needs them.
  Icons: () => (
    <Scroll>
      <View style={styles.grid}>
        {Object.keys(Icons)
          .filter(isKeyOfEIcon)
          .map((name) => (
            <Icon key={name} icon_style={name} width={40} height={40} />
          ))}
      </View>
    </Scroll>
  ),
  InlineSpinner: () => <InlineSpinner />,
  // Renders each export of the textStyles module as a component, so an export of another kind
  // would break this page.
  TextStyles: () => (
    <Scroll>
      {Object.entries(textStyles).map(([name, TextStyle]) => (
        <TextStyle key={name}>
          {name}: {sentence}
        </TextStyle>
      ))}
    </Scroll>
  ),
};

const design = storiesOf('Design');
// Drawing needs its capital letter, because JSX takes a lower-case name for a built-in element.
// The const is new in each round, so each callback keeps its own drawing.
for (const [name, Drawing] of Object.entries(drawings)) design.add(name, () => <Drawing />);

const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', gap: theme.sizeSpacer4, padding: theme.sizeSpacer4 },
});
