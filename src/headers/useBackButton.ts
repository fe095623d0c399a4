import { useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';

/** The back button of browser and Android does what the arrow in the bar does. */
export function useBackButton(onPress: (() => void) | undefined) {
  const navigation = useNavigation();
  useEffect(() => {
    if (!onPress) return;
    return navigation.addListener('beforeRemove', (event) => {
      const { type, source } = event.data.action;
      if (type !== 'GO_BACK' || source) return; // a step of the app's own names the screen that it starts from
      event.preventDefault();
      onPress();
    });
  }, [navigation, onPress]);
}
