/*
 * Draws a title above a spinner while content is on its way.
 */
import { ActivityIndicator, StyleSheet } from 'react-native';
import { SpokenText } from '@/design/Spoken';
import { theme } from '@/design/theme';
import type { FeedKind } from '../feedKind';

declare module '../feedItems' {
  interface FeedKinds {
    loading: { title: string };
  }
}

export const loading: FeedKind<'loading'> = {
  box: 'band',
  // The spinner is hidden from screen readers, which leaves the title to tell them about the
  // loading.
  draw: ({ title }) => (
    <>
      <SpokenText size={5} bold alignment="center" style={styles.title}>
        {title}
      </SpokenText>
      <ActivityIndicator aria-hidden color={theme.colorStaticScarlet} style={styles.indicator} />
    </>
  ),
};

/**
 * Both the title and the indicator set their own vertical space.
 */
const styles = StyleSheet.create({
  title: { marginTop: theme.sizeSpacer5 },
  indicator: { marginVertical: theme.sizeSpacer5 },
});
