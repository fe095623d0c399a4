import { useMemo, type ReactNode } from 'react';
import { useWindowDimensions, View, type ViewStyle } from 'react-native';
import { isWriting } from './writing';

const LEAST_HEIGHT = 400;

/**
 * In a low window, or one that is much magnified, the bars would cover everything: there the whole app scrolls. Not so if
 * the keyboard has made the window low.
 */
export function Main({ children }: { children: ReactNode }) {
  const { height } = useWindowDimensions();
  const minHeight = useMemo(() => (height < LEAST_HEIGHT && isWriting() ? 0 : LEAST_HEIGHT), [height]);
  return (
    <View style={scrolling}>
      <View role="main" style={{ flex: 1, minHeight }}>
        {children}
      </View>
    </View>
  );
}

const scrolling = { flex: 1, overflow: 'auto' } as unknown as ViewStyle;
