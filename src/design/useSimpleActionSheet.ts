/*
 * Turns typed menu entries into the platform sheet's buttons and maps the chosen index back to the
 * entry's result. Buttons and actions must therefore keep the same order.
 */
import { showSheet } from '@/platform/alert';

export type MenuAction<Result> = {
  menuTitle: string;
  result: Result;
  isDestructive?: boolean;
  isCancelButton?: boolean;
};

export const makeMenuAction = <Result>(
  menuTitle: string,
  result: Result,
  isDestructive?: boolean,
  isCancelButton?: boolean,
): MenuAction<Result> => ({ menuTitle, result, isDestructive, isCancelButton });

type Sheet<Result> = { title?: string; actions: MenuAction<Result>[] };

async function showSimpleActionSheet<Result>({ title = '', actions }: Sheet<Result>): Promise<Result | undefined> {
  const buttons = actions.map(({ menuTitle, isDestructive, isCancelButton }) => ({
    text: menuTitle,
    style: isDestructive ? ('destructive' as const) : isCancelButton ? ('cancel' as const) : undefined,
  }));
  // An index without an entry, such as -1, gives undefined instead of throwing.
  return actions[await showSheet(title, buttons)]?.result;
}

/**
 * One shared object keeps the function's identity stable between renders.
 */
const sheet = { showSimpleActionSheet };

/** Opens an action sheet. Resolves with the chosen action's `result`, or undefined. */
export const useSimpleActionSheet = () => sheet;
