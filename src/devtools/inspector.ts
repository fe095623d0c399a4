import type { StoreEnhancer } from '@reduxjs/toolkit';

declare const __REDUX_DEVTOOLS_EXTENSION__: ((options: { name: string }) => StoreEnhancer) | undefined;

/** Shows a store's actions and states in the browser's Redux DevTools. Shipped builds have no inspector. */
export const createInspector = () =>
  __DEV__ && typeof __REDUX_DEVTOOLS_EXTENSION__ !== 'undefined'
    ? __REDUX_DEVTOOLS_EXTENSION__({ name: 'Mirravel' })
    : undefined;
