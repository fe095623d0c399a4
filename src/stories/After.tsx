import { useState, type ReactNode } from 'react';
import { useStore } from 'react-redux';
import { Testable } from './surroundings';

type Props = { actions: { type: string }[]; children: ReactNode };

function Dispatched({ actions, children }: Props) {
  const { dispatch } = useStore();
  useState(() => actions.forEach((action) => dispatch(action)));
  return children;
}

/** Gives a story a store of its own, in which something has happened already. */
export const After = (props: Props) => (
  <Testable store>
    <Dispatched {...props} />
  </Testable>
);
