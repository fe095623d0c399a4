import { NavigationContext } from '@react-navigation/native';
import { useContext, useEffect, useEffectEvent } from 'react';
import { announce } from '@/platform/accessibility';

/** Screen readers say the text when it appears or changes, unless another screen is in front. */
export function useSpoken(text: string | undefined) {
  const navigation = useContext(NavigationContext);
  const say = useEffectEvent((news: string) => {
    if (navigation?.isFocused() ?? true) return announce(news);
  });
  useEffect(() => {
    if (text) return say(text);
  }, [text]);
}
