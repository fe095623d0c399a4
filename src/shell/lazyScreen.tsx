import { useEffect, useState, type ComponentType } from 'react';
import type { laterScreens } from './laterScreens';
import { SimpleFallback } from './SimpleFallback';

const RETRY_MS = 2000;

/** The browser couldn't fetch the code. It may work again when the connection is back. */
const isLost = (reason: unknown) => reason instanceof Error && reason.name === 'AsyncRequireError';

/** A screen whose code loads when it opens, or on `load`. React's `lazy` would show it 300 ms later. */
export function lazyScreen(find: () => Promise<ComponentType>, Loading: ComponentType = SimpleFallback) {
  let Screen: ComponentType | undefined;
  const load = async () => {
    Screen ??= await find();
  };

  function LazyScreen() {
    const [, setIsLoaded] = useState(Screen !== undefined);
    const [failure, setFailure] = useState<unknown>();
    const [tries, setTries] = useState(0);
    useEffect(() => {
      let timer: ReturnType<typeof setTimeout> | undefined;
      const onFailure = (reason: unknown) => {
        if (isLost(reason)) timer = setTimeout(() => setTries(tries + 1), RETRY_MS);
        else setFailure(reason);
      };
      void load().then(() => setIsLoaded(true), onFailure);
      return () => clearTimeout(timer);
    }, [tries]);
    if (failure) throw failure; // shown by the error boundary
    return Screen ? <Screen /> : <Loading />;
  }
  return Object.assign(LazyScreen, { load });
}

export const loadLaterScreens = () => import('./laterScreens');

export type LaterRoute = keyof typeof laterScreens;

/** The `getComponent` of a route whose screen loads later. */
export function later(name: LaterRoute, Loading?: ComponentType) {
  const Screen = lazyScreen(async () => (await loadLaterScreens()).laterScreens[name](), Loading);
  return () => Screen;
}
