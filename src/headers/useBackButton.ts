import { useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';

/** The system's and the browser's back button do what the arrow in the bar does. */
export function useBackButton(onPress: (() => void) | undefined) {
  const navigation = useNavigation();
  useEffect(() => {
    if (!onPress) return;
    return navigation.addListener('beforeRemove', (event) => {
      const { type, source, target } = event.data.action;
      const isSwipe = type === 'POP' && !!target; // it names its stack, the app's own doesn't
      if (!isSwipe && (type !== 'GO_BACK' || source)) return; // the app's own `goBack()` names its screen as `source`
      event.preventDefault();
      onPress();
    });
  }, [navigation, onPress]);
}
