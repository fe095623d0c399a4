import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Card } from '@/design/Card';
import { Empty } from '@/design/layout';
import { Text } from '@/design/Text';
import { theme } from '@/design/theme';
import { Touchable } from '@/design/Touchable';
import type { usePostCard } from '../content/usePostCard';

type Props = Pick<ReturnType<typeof usePostCard>, 'hidden' | 'accessibilityActions' | 'onAccessibilityAction'> & {
  accessibilityLabel: string;
  /** Opens the post or thread. */
  onPress?: () => void;
  fullHeight?: boolean;
  /** Stands under the card, which leaves room for what overlaps its foot. */
  below?: ReactNode;
  children: ReactNode;
};

/** The white card around a post or comment: one button, and one element to screen readers. */
export function CardFrame({ hidden, onPress, fullHeight, below, children, ...props }: Props) {
  const Frame = onPress ? Touchable : View;
  return (
    <Frame
      accessible
      role="article"
      testID="post-card"
      accessibilityLabel={props.accessibilityLabel}
      accessibilityActions={props.accessibilityActions}
      onAccessibilityAction={props.onAccessibilityAction}
      {...(onPress && { onPress, activeOpacity: 0.8 })}
      style={[styles.frame, fullHeight && styles.fullHeight]}
    >
      <Card cardIsFullHeight={fullHeight}>
        {children}
        {hidden && (
          <View style={styles.band}>
            <Text size={3} bold>
              Post hidden
            </Text>
          </View>
        )}
        {below && <Empty height={44} />}
      </Card>
      {below}
    </Frame>
  );
}

const styles = StyleSheet.create({
  frame: { width: '100%' },
  fullHeight: { height: '100%' },
  band: { alignItems: 'center', paddingVertical: 13, backgroundColor: theme.colorStaticScarletTint },
});
