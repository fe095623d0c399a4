/*
 * Draws a button that loads more, either through the feed's handler or through one the item brings
 * along.
 */
import { StyleSheet } from 'react-native';
import { Button } from '@/design/Button';
import { theme } from '@/design/theme';
import type { FeedKind } from '../feedKind';

declare module '../feedItems' {
  interface FeedKinds {
    load_more: {
      title: string;
      /** What to load. */
      kind: string;
      /**
       * Handed to `onPressLoadMore` as it is, so it may be undefined there.
       */
      howManyMore?: number;
      isFullWidth?: boolean;
      loading?: boolean;
      /**
       * Replaces the feed's handler; `kind` and `howManyMore` then play no part.
       */
      onPress?: () => void;
    };
  }
}

export const loadMore: FeedKind<'load_more'> = {
  box: 'card',
  draw: ({ title, kind, howManyMore, isFullWidth, loading, onPress }, { onPressLoadMore }) => (
    <Button
      buttonText={title}
      buttonSize="Small"
      loading={loading}
      onPress={onPress ?? (() => onPressLoadMore(kind, howManyMore))}
      style={[styles.more, !isFullWidth && styles.centred]}
    />
  ),
};

/**
 * `centred` also stops the button from stretching, so it is left out at full width.
 */
const styles = StyleSheet.create({
  more: { minHeight: theme.utilTarget }, // keeps its height while loading
  centred: { alignSelf: 'center' },
});
