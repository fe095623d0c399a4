import { useImperativeHandle, useRef, type CSSProperties } from 'react';
import { View } from 'react-native';
import type { ChoiceListProps } from './ChoiceList';

/** Lies invisibly over the text, since a browser's own <select> would cut a long choice instead of wrapping it. */
const look: CSSProperties = {
  position: 'absolute',
  inset: 0,
  appearance: 'none',
  width: '100%',
  height: '100%',
  border: 'none',
  background: 'none',
  color: 'transparent',
  opacity: 1, // browsers fade a disabled one
  fontSize: 18,
};

export function ChoiceList({ ref, label, choices, value, onChange, children }: ChoiceListProps) {
  const list = useRef<HTMLSelectElement>(null);
  useImperativeHandle(ref, () => ({ open: () => list.current?.focus() }));
  return (
    <>
      <View aria-hidden>{children}</View>
      <select
        ref={list}
        aria-label={label}
        disabled={!onChange}
        value={value}
        onChange={({ target }) => onChange?.(target.value)}
        style={look}
      >
        {choices.map((choice) => (
          <option key={choice.value} value={choice.value} style={{ color: choice.color }}>
            {choice.label}
          </option>
        ))}
      </select>
    </>
  );
}
