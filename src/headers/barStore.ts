import { useNavigation } from '@react-navigation/native';
import { useLayoutEffect, useMemo, useState } from 'react';

type Listener<Facts> = (facts: Facts) => void;

function makeStore<Facts extends object>(initial: Facts) {
  const listeners = new Set<Listener<Facts>>();
  let facts = initial;
  return {
    read: () => facts,
    tell(news: Partial<Facts>) {
      const isOld = (Object.keys(news) as (keyof Facts)[]).every((key) => news[key] === facts[key]);
      if (isOld) return;
      facts = { ...facts, ...news };
      for (const listener of listeners) listener(facts);
    },
    follow(listener: Listener<Facts>) {
      listeners.add(listener);
      listener(facts);
      return () => void listeners.delete(listener);
    },
  };
}

type Store<Facts extends object> = ReturnType<typeof makeStore<Facts>>;

/**
 * Shares values between a screen and its header, which are siblings with the same navigation object. `setOptions` could
 * do it too, but each call redraws the whole stack.
 */
export function makeBarStore<Facts extends object>(initial: Facts) {
  const stores = new WeakMap<object, Store<Facts>>();

  function useStore() {
    const navigation = useNavigation();
    const store = stores.get(navigation) ?? makeStore(initial);
    stores.set(navigation, store);
    return store;
  }

  /** Reads the values. What the screen sets in the same commit arrives before the first paint. */
  function useFacts() {
    const store = useStore();
    const [facts, setFacts] = useState(store.read);
    useLayoutEffect(() => store.follow(setFacts), [store]);
    return facts;
  }

  /** Sets the values that changed since this component's last render, so that several components can share a store. */
  function useTell(facts: Partial<Facts>) {
    const store = useStore();
    const told = useMemo((): { store: Store<Facts>; last: Partial<Facts> } => ({ store, last: {} }), [store]);
    useLayoutEffect(() => {
      const news: Partial<Facts> = {};
      for (const key in facts) if (facts[key] !== told.last[key]) news[key] = facts[key];
      told.last = facts;
      told.store.tell(news);
    });
  }

  return { useStore, useFacts, useTell };
}
