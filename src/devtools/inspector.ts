import type { StoreEnhancer } from '@reduxjs/toolkit';

declare const __REDUX_DEVTOOLS_EXTENSION__: ((options: { name: string }) => StoreEnhancer) | undefined;

type Log = (...inputs: unknown[]) => void;
const nothing: Log = () => {};
const plugged = { log: nothing, logImportant: nothing, warn: nothing, error: nothing };

/** Sets where the logger writes; functions that aren't given stay as they are. */
const setLogFunctions = (functions: Partial<typeof plugged>) => void Object.assign(plugged, functions);

/** Does nothing until `setLogFunctions` is called. */
export const logger: Record<'log' | 'info' | 'warn' | 'error', Log> = {
  log: (...inputs) => plugged.log(...inputs),
  info: (...inputs) => plugged.logImportant(...inputs),
  warn: (...inputs) => plugged.warn(...inputs),
  error: (...inputs) => plugged.error(...inputs),
};

/** Connects the store to the browser's Redux DevTools, and the logger to its console. Not in shipped builds. */
export function createInspector() {
  if (!__DEV__) return;
  const { log, info, warn, error } = console;
  setLogFunctions({ log, logImportant: info, warn, error });
  if (typeof __REDUX_DEVTOOLS_EXTENSION__ !== 'undefined') return __REDUX_DEVTOOLS_EXTENSION__({ name: 'Mirravel' });
}
