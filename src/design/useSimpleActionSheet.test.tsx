/*
 * Checks the action sheet against a mocked iOS sheet: which index leads to which result, and what
 * happens to a sheet when another screen comes to the front. The hook holds no React state, so the
 * tests call it outside a component.
 */
import { ActionSheetIOS } from 'react-native';
import { setFront } from '@/platform/overlay';
import { makeMenuAction, useSimpleActionSheet } from './useSimpleActionSheet';

const actions = [
  makeMenuAction('Keep', 'kept'),
  makeMenuAction('Delete', 'deleted', true),
  makeMenuAction('Delete all', 'all deleted', true),
  makeMenuAction('Cancel', 'cancelled', false, true),
];

// Index 1 maps to 'deleted', while -1 matches no entry and gives undefined. Of two destructive
// entries, the first one's index is passed on.
test.each([
  ['an action', actions, 1, 'deleted', 3],
  ['the cancel entry', actions, 3, 'cancelled', 3],
  ['nothing', actions.slice(0, 3), -1, undefined, -1],
])('choosing %s', async (_, offered, choice, result, cancelButtonIndex) => {
  const sheet = jest
    .spyOn(ActionSheetIOS, 'showActionSheetWithOptions')
    .mockImplementation((_options, answer) => answer(choice));
  const { showSimpleActionSheet } = useSimpleActionSheet();

  expect(await showSimpleActionSheet({ title: 'Sure?', actions: offered })).toBe(result);
  expect(sheet.mock.lastCall?.[0]).toMatchObject({ title: 'Sure?', destructiveButtonIndex: 1, cancelButtonIndex });
});

test('a sheet goes with its screen, if it is still open', async () => {
  const press = jest.fn();
  // Keeps the answer callback in press, so the sheet stays open until the test answers it.
  jest
    .spyOn(ActionSheetIOS, 'showActionSheetWithOptions')
    .mockImplementation((_options, answer) => void press.mockImplementation(answer));
  const dismiss = jest.spyOn(ActionSheetIOS, 'dismissActionSheet').mockImplementation();
  const { showSimpleActionSheet } = useSimpleActionSheet();
  const answered = showSimpleActionSheet({ actions });
  press(0);
  expect(await answered).toBe('kept');
  setFront('another screen');
  expect(dismiss).not.toHaveBeenCalled();

  // This sheet is never answered: the screen change alone must settle its promise.
  const left = showSimpleActionSheet({ actions });
  setFront('a third one');
  expect(await left).toBeUndefined();
  expect(dismiss).toHaveBeenCalledTimes(1);
});
