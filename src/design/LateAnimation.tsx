import { useEffect, useState, type ComponentProps } from 'react';
import { Animation } from './Animation';

const SHOW_AFTER_MS = 400; // most answers come earlier, and the animation player then never loads

export function LateAnimation({ animation }: Pick<ComponentProps<typeof Animation>, 'animation'>) {
  const [isLate, setIsLate] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setIsLate(true), SHOW_AFTER_MS);
    return () => clearTimeout(timer);
  }, []);
  return <Animation show={isLate} animation={animation} />;
}
