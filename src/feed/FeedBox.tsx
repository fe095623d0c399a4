import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { theme, type SpacerToken } from '@/design/theme';
import type { Band } from './feedItems';

/** What every feed item says of its place. */
export type Place = { paddingBelow: SpacerToken; backgroundColor?: Band };

type Props = Place & {
  /** Leaves the margins of a card. */
  isCard?: boolean;
  children: ReactNode;
};

/** The part of a feed's band that one item fills. */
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
