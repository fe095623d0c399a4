import { useEffect, useState } from 'react';
import { Platform, View, type ViewProps } from 'react-native';
import { Text, type TextProps } from './Text';
import { useSpoken } from './useSpoken';

const isInBrowser = Platform.OS === 'web';
const KNOWN_MS = 100;

/**
 * Makes screen readers say a text when it appears. Phones announce it. Browsers say what comes into a region that they
 * know already, so there it shows a moment later.
 */
function useMessage(text: string) {
  useSpoken(isInBrowser ? undefined : text);
  const [isShown, setIsShown] = useState(!isInBrowser);
  useEffect(() => {
    if (!isInBrowser) return;
    const timer = setTimeout(() => setIsShown(true), KNOWN_MS);
    return () => clearTimeout(timer);
  }, []);
  return { isShown, region: isInBrowser ? { 'aria-live': 'polite' as const } : undefined };
}

/** A message that appears by itself. */
export function SpokenText({ children, ...rest }: TextProps & { children: string }) {
  const { isShown, region } = useMessage(children);
  return (
    <Text {...rest} {...region}>
      {isShown && children}
    </Text>
  );
}

/** The same for several texts; `text` has all their words. */
export function Spoken({ text, children, ...rest }: ViewProps & { text: string }) {
  const { isShown, region } = useMessage(text);
  return (
    <View {...rest} {...region}>
      {isShown && children}
    </View>
  );
}
