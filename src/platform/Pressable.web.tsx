import { useImperativeHandle, useLayoutEffect, useRef, type Ref } from 'react';
import { Pressable as Basic, type PressableProps, type Role, type View } from 'react-native';

const ignore = () => {};

/** Draws a style or the content as if nothing was pressed. */
const calm = <Part,>(part: Part) => (typeof part === 'function' ? part({ pressed: false }) : part);

type KeyEvent = { key: string; target: unknown; currentTarget: unknown; preventDefault(): void };

// The keys that react-native-web ignores. The space bar would scroll the page.
const keys: Partial<Record<Role, string>> = { radio: ' ', checkbox: ' ', tab: ' ', link: 'Enter' };

function onKey({ role, disabled, onPress }: PressableProps) {
  const key = role && keys[role];
  if (!key) return undefined;
  return {
    onKeyDownCapture(event: KeyEvent) {
      if (event.key !== key || event.target !== event.currentTarget) return; // the key was pressed on something pressable inside
      event.preventDefault();
      if (!disabled) onPress?.(event as never);
    },
  };
}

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
  if (!isLocked) return <Basic {...rest} {...onKey({ ...rest, disabled })} ref={element} disabled={disabled} />;
  return (
    <Basic {...rest} ref={element} onPress={ignore} onLongPress={undefined} style={calm(rest.style)}>
      {calm(rest.children)}
    </Basic>
  );
}
