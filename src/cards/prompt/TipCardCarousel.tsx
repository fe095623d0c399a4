import { ScrollView, StyleSheet, View } from 'react-native';
import type { SimplifiedPrompt } from '@/data/prompt/promptMapper';
import { sideBySide } from '@/design/layout';
import { Opener } from '@/design/Opener';
import { Text } from '@/design/Text';
import { theme } from '@/design/theme';
import { useOnReply } from '../actions/postActions';
import { SawEdge } from './SawEdge';

const colors = [
  theme.colorForegroundPeach,
  theme.colorForegroundOchreTint,
  theme.colorStaticDarkblueLite,
  theme.colorBackgroundLiteMidblueLite,
];

/** Related tips. */
export const TipCardCarousel = ({ items, title }: { items: SimplifiedPrompt[]; title: string }) =>
  items.length > 0 && (
    <View>
      <Text role="heading" size={2} style={styles.heading}>
        {title ? `More tips on ${title}` : 'More tips'}
      </Text>
      <ScrollView
        {...sideBySide}
        tabIndex={0} // lets the arrow keys scroll it
        contentContainerStyle={styles.tips}
        style={styles.list}
      >
        {items.map((prompt, index) => (
          <TipCard key={prompt.id} prompt={prompt} color={colors[index % colors.length]!} />
        ))}
      </ScrollView>
    </View>
  );

/** Opens a quick tip. */
export const TipCard = ({ prompt, color }: { prompt: SimplifiedPrompt; color: string }) => (
  <Opener onPress={useOnReply(prompt).onCardPress} activeOpacity={0.7} style={styles.card}>
    <View style={[styles.block, { backgroundColor: color }]}>
      <Text size={3} bold numberOfLines={3}>
        {prompt.title}
      </Text>
    </View>
    <SawEdge color={color} />
  </Opener>
);

const styles = StyleSheet.create({
  heading: { marginLeft: theme.sizeSpacer4, marginBottom: theme.sizeSpacer3 },
  list: { height: 165 },
  tips: { gap: theme.sizeSpacer3, paddingHorizontal: theme.sizeSpacer4 },
  card: { width: 160 },
  block: {
    height: 100,
    paddingTop: theme.sizeSpacer4,
    paddingHorizontal: theme.sizeSpacer4,
    paddingBottom: 17,
    borderTopLeftRadius: theme.borderRadius1,
    borderTopRightRadius: theme.borderRadius1,
  },
});
