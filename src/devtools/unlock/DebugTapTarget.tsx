import type { ReactNode } from 'react';
import { Pressable, type StyleProp, type ViewStyle } from 'react-native';
import { DebugPasswordModal } from './DebugPasswordModal';
import { useDebugMenu } from './useDebugMenu';

/** Leads testers, who know how often to tap, to their menu. For everybody else it is just what it holds. */
export function DebugTapTarget({ style, children }: { style?: StyleProp<ViewStyle>; children: ReactNode }) {
  const { onPressOverride, ...dialog } = useDebugMenu();
  return (
    <>
      <Pressable accessible={false} tabIndex={-1} onPress={onPressOverride} style={style}>
        {children}
      </Pressable>
      <DebugPasswordModal {...dialog} />
    </>
  );
}
