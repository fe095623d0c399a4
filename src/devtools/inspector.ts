import type { StoreEnhancer } from '@reduxjs/toolkit';

declare const __REDUX_DEVTOOLS_EXTENSION__: ((options: { name: string }) => StoreEnhancer) | undefined;

type Log = (...inputs: unknown[]) => void;
const nothing: Log = () => {};
const plugged = { log: nothing, logImportant: nothing, warn: nothing, error: nothing };

/** Says where the logger writes. What is not named stays as it was. */
export const setLogFunctions = (functions: Partial<typeof plugged>) => void Object.assign(plugged, functions);

/** For developers; silent until something is plugged in. */
export const logger: Record<'log' | 'info' | 'warn' | 'error', Log> = {
  log: (...inputs) => plugged.log(...inputs),
  info: (...inputs) => plugged.logImportant(...inputs),
  warn: (...inputs) => plugged.warn(...inputs),
  error: (...inputs) => plugged.error(...inputs),
};

/** Shows a store's actions and states in the browser's Redux DevTools, and logs in its console. Shipped builds have neither. */
export function createInspector() {
  if (!__DEV__) return;
  const { log, info, warn, error } = console;
  setLogFunctions({ log, logImportant: info, warn, error });
  if (typeof __REDUX_DEVTOOLS_EXTENSION__ !== 'undefined') return __REDUX_DEVTOOLS_EXTENSION__({ name: 'Mirravel' });
}
