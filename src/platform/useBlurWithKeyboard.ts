import { useEffect } from 'react';
import { Keyboard, Platform } from 'react-native';

/**
 * Android's back button closes the keyboard but leaves the focus in the field: what goes by the focus would stay as it is,
 * and a field that has it doesn't bring the keyboard back.
 */
export function useBlurWithKeyboard() {
  useEffect(() => {
    if (Platform.OS !== 'android') return;
    const listener = Keyboard.addListener('keyboardDidHide', Keyboard.dismiss);
    return () => listener.remove();
  }, []);
}
