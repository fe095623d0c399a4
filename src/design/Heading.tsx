import { NavigationRouteContext } from '@react-navigation/native';
import { isValidElement, useContext, useEffect, useRef, type ComponentProps, type ReactNode } from 'react';
import { Text, type View } from 'react-native';
import { addHeading } from './screenNames';

type Props = ComponentProps<typeof Text>;

const wordsOf = (node: ReactNode): string => {
  if (Array.isArray(node)) return node.map(wordsOf).join('');
  if (isValidElement<{ children?: ReactNode }>(node)) return wordsOf(node.props.children);
  return typeof node === 'string' || typeof node === 'number' ? String(node) : '';
};

/** The level of a title that stands on several pages, such as an exercise's: it names none of them. */
export const SHARED_TITLE = 3;

/** The text of a heading. The first one of a screen is its name. */
export function Heading({ 'aria-level': level = 2, ...rest }: Props & { 'aria-level'?: number }) {
  const element = useRef<View>(null);
  const screen = useContext(NavigationRouteContext)?.key;
  const text = rest['aria-label'] ?? wordsOf(rest.children);
  useEffect(() => {
    if (screen && text && level < SHARED_TITLE) return addHeading({ screen, text, level, view: element.current! });
  }, [screen, text, level]);
  return <Text {...rest} {...{ 'aria-level': level }} ref={element as never} />;
}
