import {
  createSlice,
  type ActionReducerMapBuilder,
  type PayloadAction,
  type Slice,
  type SliceCaseReducers,
  type ValidateSliceCaseReducers,
} from '@reduxjs/toolkit';
import { useState } from 'react';
import { useDispatch } from 'react-redux';

type ActionMaker = (...payload: any[]) => PayloadAction<any>;

/** Makes a hook that gives a component one dispatching function, which stays the same for the component's life. */
const makeActionHook =
  <Actions extends { [Name in keyof Actions]: ActionMaker }>(actions: Actions) =>
  <Name extends keyof Actions>(name: Name) => {
    const dispatch = useDispatch();
    const [send] = useState(
      () =>
        (...payload: Parameters<Actions[Name]>) =>
          void dispatch(actions[name](...payload)),
    );
    return send;
  };

/** An action that changes no state, for pipelines to react to. */
export const signal =
  <Payload = void>() =>
  (_state: unknown, _action: PayloadAction<NoInfer<Payload>>) => {};

type Setters<State, Fields extends Record<string, keyof State>> = {
  [Action in keyof Fields]: (state: State, action: PayloadAction<State[Fields[Action]]>) => void;
};

type Options<State, Name, Fields, Reducers extends SliceCaseReducers<State>> = {
  name: Name;
  initialState: State;
  /** The actions that only replace a field: `{ setSearch: 'search' }`. */
  setters?: Fields;
  reducers: ValidateSliceCaseReducers<State, Reducers>;
  extraReducers?: (builder: ActionReducerMapBuilder<State>) => void;
};

export function makeSlice<
  State extends object,
  Name extends string,
  Reducers extends SliceCaseReducers<State>,
  Fields extends Record<string, keyof State> = {},
>({ setters, reducers, ...options }: Options<State, Name, Fields, Reducers>) {
  const all: SliceCaseReducers<State> = { ...reducers };
  for (const [action, field] of Object.entries(setters ?? {}))
    all[action] = (state, { payload }) => void Object.assign(state, { [field]: payload });
  const slice = createSlice({ ...options, reducers: all as typeof reducers });
  const { actions, reducer } = slice as unknown as Slice<State, Reducers & Setters<State, Fields>, Name>;
  return { actions, reducer, useAction: makeActionHook(actions) };
}
