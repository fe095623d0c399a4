/*
 * Draws a heading above a group of items, or for a whole page.
 */
import { StyleSheet, View } from 'react-native';
import { theme } from '@/design/theme';
import { FeedHeading } from '../FeedHeading';
import type { FeedKind } from '../feedKind';

declare module '../feedItems' {
  interface FeedKinds {
    /** `isPage`: the title is that of the whole page. */
    section_name: { title: string; isPage?: boolean };
  }
}

export const sectionName: FeedKind<'section_name'> = {
  // A page title gets size 7 and a section title 6. No `box` is set, so the wrapper supplies the
  // space below.
  draw: ({ title, isPage }) => (
    <View style={styles.section}>
      <FeedHeading title={title} size={isPage ? 7 : 6} />
    </View>
  ),
};

const styles = StyleSheet.create({ section: { marginBottom: theme.sizeSpacer4 } });
