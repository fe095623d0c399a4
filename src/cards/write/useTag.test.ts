import { act, renderHook } from '@testing-library/react-native';
import { useState } from 'react';
import type { Written } from '@/base/mentions';
import { useTag } from './useTag';

test('a mention stays, though an iPhone still puts the word right that was typed for it', () => {
  const { result } = renderHook(() => {
    const [written, write] = useState<Written>({ text: '', tags: [] });
    return useTag({ inputRef: { current: null }, written, write });
  });
  const tell = (text: string) => {
    act(() => result.current.handlers.onChangeText(text));
    return result.current.written.text;
  };
  tell('Hi @Drea');
  act(() => result.current.onAutoCompletePress({ type: 'Group', item: { id: 'g-sleep', name: 'Dreamers' } } as never));
  expect(tell('Hi Dreadmers')).toBe('Hi Dreamers');
  expect(tell('Hi Dreamers, how')).toBe('Hi Dreamers, how');
});
