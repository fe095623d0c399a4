import { useActionSheet, type ActionSheetOptions } from '@expo/react-native-action-sheet';
import { useCallback } from 'react';
import { makeLook } from './Text';
import { theme } from './theme';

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

type Sheet<Result> = Omit<ActionSheetOptions, 'options'> & { actions: MenuAction<Result>[] };

/** For Android and browsers, where the sheet is drawn by the package. */
const look: Partial<ActionSheetOptions> = {
  textStyle: makeLook(3, false),
  titleTextStyle: makeLook(2, false, { color: theme.colorForegroundSlate }),
  destructiveColor: theme.colorFeaturesError,
  cancelButtonTintColor: theme.colorForegroundSlate,
  showSeparators: true,
  separatorStyle: { backgroundColor: theme.colorStaticGrey2 },
  containerStyle: { borderTopLeftRadius: 16, borderTopRightRadius: 16 },
};

/** Opens an action sheet. Resolves with the chosen action's `result`, or undefined. */
export function useSimpleActionSheet() {
  const { showActionSheetWithOptions } = useActionSheet();
  const showSimpleActionSheet = useCallback(
    <Result>({ actions, ...options }: Sheet<Result>) =>
      new Promise<Result | undefined>((answer) => {
        showActionSheetWithOptions(
          {
            ...look,
            ...options,
            options: actions.map(({ menuTitle }) => menuTitle),
            destructiveButtonIndex: actions.findIndex(({ isDestructive }) => isDestructive),
            cancelButtonIndex: actions.findIndex(({ isCancelButton }) => isCancelButton),
          },
          (index = -1) => answer(actions[index]?.result),
        );
      }),
    [showActionSheetWithOptions],
  );
  return { showSimpleActionSheet };
}
