import type { Answers, Call, RunningApp } from './running';

type Dialog = { texts: string[]; buttons: Record<string, () => void> };

/** Alerts and sheets that the system draws. `open`: those on the screen, with what happens when a button is pressed. */
export function imitateDialogs(app: RunningApp) {
  const open: Dialog[] = [];
  const close = (dialog?: Dialog) => open.splice(0, open.length, ...open.filter((other) => other !== dialog));
  let datePicker: Dialog | undefined;

  const show = (texts: (string | undefined)[], buttons: [name: string, press: () => void][]) => {
    const closing = buttons.map(([name, press]) => {
      const pressed = () => {
        close(dialog);
        press();
      };
      return [name, pressed];
    });
    const dialog: Dialog = { texts: texts.filter((text) => text !== undefined), buttons: Object.fromEntries(closing) };
    open.push(dialog);
    return dialog;
  };

  const ofAndroid = { buttonPositive: -1, buttonNegative: -2, buttonNeutral: -3 };
  const answers: Answers = {
    'ActionSheetManager.showActionSheetWithOptions': ({ title, message, options }: any, choose: Call) =>
      show(
        [title, message],
        options.map((name: string, index: number) => [name, () => choose(index)]),
      ),
    'ActionSheetManager.dismissActionSheet': () => void open.pop(),
    'AlertManager.alertWithArgs': ({ title, message, buttons }: any, choose: Call) =>
      show(
        [title, message],
        buttons.flatMap(Object.entries).map(([key, name]: string[]) => [name, () => choose(key, '')]),
      ),
    'DialogManagerAndroid.getConstants': () => ({ buttonClicked: 'clicked', ...ofAndroid }),
    'DialogManagerAndroid.showAlert': ({ title, message, ...buttons }: any, _: Call, choose: Call) => {
      const shown = Object.entries(ofAndroid).filter(([key]) => buttons[key]);
      show(
        [title, message],
        shown.map(([key, code]) => [buttons[key], () => choose('clicked', code)]),
      );
    },
    'RNDatePicker.openPicker': ({ id, date, confirmText, cancelText }: any) => {
      datePicker = show(
        [],
        [
          [confirmText, () => app.emit('onConfirm', { id, date })],
          [cancelText, () => app.emit('onCancel', { id })],
        ],
      );
    },
    'RNDatePicker.closePicker': () => void close(datePicker),
  };
  return { open, answers };
}
