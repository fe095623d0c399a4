import type { ReactNode } from 'react';
import { Pressable, type StyleProp, type ViewStyle } from 'react-native';
import { DebugPasswordModal } from './DebugPasswordModal';
import { useDebugMenu } from './useDebugMenu';

/** Opens the testers' menu after enough taps; other users notice nothing. */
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
