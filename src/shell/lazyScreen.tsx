import { useEffect, useState, type ComponentType } from 'react';
import { SimpleFallback } from './SimpleFallback';

/** A screen whose code loads when it first opens, or with `load`. React's own `lazy` would show it 300 ms later. */
export function lazyScreen(find: () => Promise<ComponentType>, Loading: ComponentType = SimpleFallback) {
  let Screen: ComponentType | undefined;
  const load = async () => {
    Screen ??= await find();
  };

  function LazyScreen() {
    const [, setIsLoaded] = useState(Screen !== undefined);
    const [failure, setFailure] = useState<unknown>();
    useEffect(() => void load().then(() => setIsLoaded(true), setFailure), []);
    if (failure) throw failure; // for the error boundary
    return Screen ? <Screen /> : <Loading />;
  }
  return Object.assign(LazyScreen, { load });
}
