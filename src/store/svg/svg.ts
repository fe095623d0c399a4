import type { PayloadAction } from '@reduxjs/toolkit';
import { authActions } from '../auth/auth';
import { makeSlice } from '../slice';

/** Drawings already fetched: the markup, by address. */
export type SvgState = Record<string, string>;

const initialState: SvgState = {};

export const {
  actions: svgActions,
  reducer: svgReducer,
  useAction: useSvgAction,
} = makeSlice({
  name: '@svg',
  initialState,
  reducers: {
    store(state, { payload: { id, xml } }: PayloadAction<{ id: string; xml: string }>) {
      state[id] = xml;
    },
  },
  extraReducers: (builder) => builder.addCase(authActions.logout, () => initialState),
});
