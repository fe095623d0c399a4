/*
 * Mirrors the screen reader's state into React, reporting false until the watcher calls back.
 */
import { useEffect, useState } from 'react';
import { watchScreenReader } from '@/platform/accessibility';

export function useIsScreenReaderOn() {
  const [isOn, setIsOn] = useState(false);
  useEffect(() => watchScreenReader(setIsOn), []);
  return isOn;
}
