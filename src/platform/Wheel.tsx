// The wheels of iPhones, and the sheet that holds them.
import { Host } from '@expo/ui/swift-ui';
import { frame } from '@expo/ui/swift-ui/modifiers';
import { useEffect, useState, type ReactNode } from 'react';
import { Modal, Pressable, StyleSheet, Text, View, type StyleProp, type ViewStyle } from 'react-native';
import { watchReducedMotion } from './accessibility';

/** Centres a wheel, which may be wider than its place: it would start at the left. */
const inTheMiddle = { minWidth: 0, maxWidth: Infinity, minHeight: 0, maxHeight: Infinity };

/** Keeps presses from what lies behind. */
export const Wheel = ({ children, style }: { children: ReactNode; style?: StyleProp<ViewStyle> }) => (
  <View onStartShouldSetResponder={() => true} onResponderTerminationRequest={() => false}>
    <Host ignoreSafeArea="all" modifiers={[frame(inTheMiddle)]} style={[styles.wheel, style]}>
      {children}
    </Host>
  </View>
);

type SheetProps = {
  isOpen: boolean;
  /** The text of the button that takes the choice. */
  confirm: string;
  onConfirm: () => void;
  /** The text of the button that leaves it as it was. */
  cancel?: string;
  onDismiss: () => void;
  children: ReactNode;
};

export function WheelSheet({ isOpen, confirm, onConfirm, cancel, onDismiss, children }: SheetProps) {
  const [isStill, setIsStill] = useState(false);
  useEffect(() => watchReducedMotion(setIsStill), []);
  const button = (text: string, onPress: () => void) => (
    <Pressable role="button" onPress={onPress} style={styles.button}>
      <Text style={styles.text}>{text}</Text>
    </Pressable>
  );
  return (
    <Modal transparent visible={isOpen} animationType={isStill ? 'fade' : 'slide'} onRequestClose={onDismiss}>
      <Pressable accessible={false} onPress={onDismiss} style={styles.above} />
      <View style={styles.bar}>
        {cancel ? button(cancel, onDismiss) : <View />}
        {button(confirm, onConfirm)}
      </View>
      <View style={styles.sheet}>{children}</View>
    </Modal>
  );
}

const styles = StyleSheet.create({
  wheel: { height: 215 },
  above: { flex: 1 },
  bar: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    borderTopWidth: 1,
    borderTopColor: '#dedede',
    backgroundColor: '#f8f8f8',
  },
  button: { minHeight: 45, justifyContent: 'center', paddingHorizontal: 16 },
  text: { fontSize: 17, fontWeight: '600', color: '#007aff' },
  sheet: { backgroundColor: '#d0d4da' },
});
