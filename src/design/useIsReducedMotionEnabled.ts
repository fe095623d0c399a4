/*
 * Mirrors the platform's reduced-motion setting into state, reporting false until the watcher
 * calls back.
 */
import { useEffect, useState } from 'react';
import { watchReducedMotion } from '@/platform/accessibility';

export function useIsReducedMotionEnabled() {
  const [reduced, setReduced] = useState(false);
  useEffect(() => watchReducedMotion(setReduced), []);
  return reduced;
}
