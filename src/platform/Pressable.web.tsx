import { useImperativeHandle, useLayoutEffect, useRef, type Ref } from 'react';
import { Pressable as Basic, type PressableProps, type View } from 'react-native';

const ignore = () => {};

/** Draws a style or the content as if nothing was pressed. */
const calm = <Part,>(part: Part) => (typeof part === 'function' ? part({ pressed: false }) : part);

/** Browsers take the focus from a button that is disabled. This one stays enabled, and only says and looks otherwise. */
export function Pressable({ ref, disabled, ...rest }: PressableProps & { ref?: Ref<View> }) {
  const element = useRef<View>(null);
  useImperativeHandle(ref, () => element.current!);
  const isLocked = !!disabled && rest.role === 'button';
  useLayoutEffect(() => {
    if (!isLocked) return;
    const button = element.current as unknown as HTMLElement;
    button.ariaDisabled = 'true';
    return () => void (button.ariaDisabled = null);
  }, [isLocked]);
  if (!isLocked) return <Basic {...rest} ref={element} disabled={disabled} />;
  return (
    <Basic {...rest} ref={element} onPress={ignore} onLongPress={undefined} style={calm(rest.style)}>
      {calm(rest.children)}
    </Basic>
  );
}
