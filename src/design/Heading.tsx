import { NavigationRouteContext } from '@react-navigation/native';
import { isValidElement, useContext, useEffect, useRef, type ComponentProps, type ReactNode } from 'react';
import { Text, type View } from 'react-native';
import { addHeading } from './screenNames';

type Props = ComponentProps<typeof Text> & {
  'aria-level'?: number;
  /** For a title that several pages have, such as an exercise's: it names none of them. */
  isShared?: boolean;
};

const wordsOf = (node: ReactNode): string => {
  if (Array.isArray(node)) return node.map(wordsOf).join('');
  if (isValidElement<{ children?: ReactNode }>(node)) return wordsOf(node.props.children);
  return typeof node === 'string' || typeof node === 'number' ? String(node) : '';
};

/** The text of a heading. The first one of a screen is its name. */
export function Heading({ 'aria-level': level = 2, isShared, ...rest }: Props) {
  const element = useRef<View>(null);
  const screen = useContext(NavigationRouteContext)?.key;
  const text = rest['aria-label'] ?? wordsOf(rest.children);
  useEffect(() => {
    if (screen && text && !isShared) return addHeading({ screen, text, level, view: element });
  }, [screen, text, level, isShared]);
  return <Text {...rest} {...{ 'aria-level': level }} ref={element as never} />;
}
