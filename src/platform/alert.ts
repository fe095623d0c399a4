import { useSyncExternalStore } from 'react';
import { ActionSheetIOS, Alert, Platform, type AlertButton } from 'react-native';
import { catchSecondTap } from './DoubleTapCatcher';
import { openOverlay } from './overlay';
import { whenInFront } from './whenInFront';

export type Question = {
  id: number;
  title: string;
  message?: string;
  buttons: AlertButton[];
  /** Makes it an option sheet, which the member can dismiss without a choice. */
  onDismiss?: () => void;
  answer: (button?: AlertButton) => void;
};

let waiting: Question[] = [];
let count = 0;
const listeners = new Set<() => void>();

function setWaiting(next: Question[]) {
  waiting = next;
  catchSecondTap();
  listeners.forEach((listener) => listener());
}

function subscribe(listener: () => void) {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}

/** For `AlertHost`. All but messages end with their screen, also those that still wait behind another one. */
function ask(asked: Omit<Question, 'id' | 'answer'>) {
  const answer = (button?: AlertButton) => {
    if (!waiting.includes(question)) return; // it went with its screen while it was sliding away
    close?.();
    setWaiting(waiting.filter((other) => other !== question));
    (button?.onPress ?? question.onDismiss)?.();
  };
  const question = { ...asked, id: ++count, answer };
  const close = asked.onDismiss || asked.buttons.length > 1 ? openOverlay(() => answer()) : undefined;
  setWaiting([...waiting, question]);
}

/**
 * Shows the system's alert. `AlertHost` draws those that the system can't: browsers have none, and Android's takes
 * three buttons at most. An alert with one button stays when its screen goes: it may tell that this has done its work.
 * A question, with several, ends with its screen and so with the session.
 */
export function showAlert(title: string, message?: string, buttons: AlertButton[] = [{ text: 'OK' }]) {
  catchSecondTap(); // before the system's alert is there: a quick second tap would open another one
  const most = Platform.select({ ios: Infinity, android: 3, default: 0 });
  if (buttons.length > most) return ask({ title, message, buttons });
  // Nothing can close the system's alerts: a question whose screen has gone stays, but its buttons do nothing.
  let isOver = false;
  const close = buttons.length > 1 ? openOverlay(() => void (isOver = true)) : undefined;
  const answering = buttons.map((button) => ({
    ...button,
    onPress() {
      close?.();
      if (!isOver) button.onPress?.();
    },
  }));
  // Android's back button gives the answer that changes nothing. Without one, the question has to be answered.
  const idle = buttons.length > 1 ? answering.find(({ style }) => style === 'cancel') : answering[0];
  const options = { cancelable: !!idle, onDismiss: idle?.onPress };
  whenInFront(() => isOver || Alert.alert(title, message, answering, options)); // in the background it would never show
}

const hasOwnSheet = Platform.OS === 'ios';

/** Shows an option sheet. Resolves with the index of the chosen button, or -1. */
export const showSheet = (title: string, buttons: Pick<AlertButton, 'text' | 'style'>[]) =>
  new Promise<number>((resolve) => {
    if (!hasOwnSheet) {
      const answering = buttons.map((button, index) => ({ ...button, onPress: () => resolve(index) }));
      return ask({ title, buttons: answering, onDismiss: () => resolve(-1) });
    }
    const find = (style: AlertButton['style']) => buttons.findIndex((button) => button.style === style);
    const options = {
      title: title || undefined,
      options: buttons.map(({ text = '' }) => text),
      destructiveButtonIndex: find('destructive'),
      cancelButtonIndex: find('cancel'),
    };
    const close = openOverlay(() => {
      ActionSheetIOS.dismissActionSheet();
      resolve(-1);
    });
    ActionSheetIOS.showActionSheetWithOptions(options, (index) => {
      close();
      resolve(index);
    });
  });

/** The alert or sheet that `AlertHost` has to draw. */
export const useAlert = () => useSyncExternalStore(subscribe, () => waiting[0]);
