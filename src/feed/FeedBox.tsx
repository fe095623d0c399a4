import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { theme, type SpacerToken } from '@/design/theme';
import type { Band } from './feedItems';

/** The layout props that every feed item has. */
export type Place = { paddingBelow: SpacerToken; backgroundColor?: Band };

type Props = Place & {
  /** Adds the margins of a card. */
  isCard?: boolean;
  children: ReactNode;
};

/** Draws the feed's background behind an item. */
export const FeedBox = ({ paddingBelow, backgroundColor = 'primary', isCard, children }: Props) => (
  <View style={[styles[backgroundColor], isCard && styles.card, { paddingBottom: theme[paddingBelow] }]}>
    {children}
  </View>
);

const styles = StyleSheet.create({
  primary: { backgroundColor: theme.colorBackgroundPageCreamLite },
  alt: { backgroundColor: theme.colorBackgroundHighPeachTint },
  card: { paddingHorizontal: theme.sizeSpacer4 },
});
