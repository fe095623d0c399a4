import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Card } from '@/design/Card';
import { Empty } from '@/design/layout';
import { Opener } from '@/design/Opener';
import { Text } from '@/design/Text';
import { theme } from '@/design/theme';
import type { usePostCard } from './usePostCard';

type Props = Pick<ReturnType<typeof usePostCard>, 'hidden' | 'accessibilityActions' | 'onAccessibilityAction'> & {
  accessibilityLabel: string;
  /** Opens the post or thread. */
  onPress?: () => void;
  fullHeight?: boolean;
  /** Drawn below the card. The card then leaves room for what overlaps its lower edge. */
  below?: ReactNode;
  children: ReactNode;
};

/** The white card around a post or comment: a single button and a single element for screen readers. */
export function CardFrame({ hidden, onPress, fullHeight, below, children, ...props }: Props) {
  return (
    <Opener
      accessible
      role="article"
      testID="post-card"
      accessibilityLabel={props.accessibilityLabel}
      accessibilityActions={props.accessibilityActions.filter(({ name }) => onPress || name !== 'activate')}
      onAccessibilityAction={props.onAccessibilityAction}
      onPress={onPress}
      style={[styles.frame, fullHeight && styles.fullHeight]}
    >
      <Card cardIsFullHeight={fullHeight}>
        {children}
        {hidden && <HiddenBand />}
        {below && <Empty height={44} />}
      </Card>
      {below}
    </Opener>
  );
}

/** Tells moderators that the post is hidden from others. */
export const HiddenBand = () => (
  <View style={styles.band}>
    <Text size={3} bold>
      Post hidden
    </Text>
  </View>
);

const styles = StyleSheet.create({
  frame: { width: '100%' },
  fullHeight: { height: '100%' },
  band: { alignItems: 'center', paddingVertical: 13, backgroundColor: theme.colorStaticScarletTint },
});
