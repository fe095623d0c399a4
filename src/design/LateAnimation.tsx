import { useEffect, useState, type ComponentProps } from 'react';
import { Animation } from './Animation';

const PATIENCE = 400; // ms: most answers come before, and need no player

/** Moves in place of what takes its time to load. */
export function LateAnimation({ animation }: Pick<ComponentProps<typeof Animation>, 'animation'>) {
  const [isLate, setIsLate] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setIsLate(true), PATIENCE);
    return () => clearTimeout(timer);
  }, []);
  return <Animation show={isLate} animation={animation} />;
}
