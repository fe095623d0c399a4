import { createContext, useContext, type ReactNode } from 'react';

/** Runs `useValue` once in the Provider; components below it read the result with `useContainer`. */
export function createContainer<Value, Initial = void>(useValue: (initialState: Initial) => Value) {
  const Context = createContext<{ value: Value } | undefined>(undefined);

  function Provider({ initialState, children }: { initialState: Initial; children?: ReactNode }) {
    return <Context value={{ value: useValue(initialState) }}>{children}</Context>;
  }

  function useContainer(): Value {
    const held = useContext(Context);
    if (!held) throw new Error('This container has no Provider above.');
    return held.value;
  }

  /** For components that also work without the Provider. */
  const useOptionalContainer = () => useContext(Context)?.value;

  return { Provider, useContainer, useOptionalContainer };
}
