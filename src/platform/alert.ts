import { useSyncExternalStore } from 'react';
import { Alert, Platform, type AlertButton } from 'react-native';

type Question = { title: string; message?: string; buttons: AlertButton[] };

let waiting: Question[] = [];
const listeners = new Set<() => void>();

function setWaiting(next: Question[]) {
  waiting = next;
  listeners.forEach((listener) => listener());
}

function subscribe(listener: () => void) {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}

/**
 * Shows the system's alert. `AlertHost` draws those that the system can't: browsers have none, and Android's takes
 * three buttons at most.
 */
export function showAlert(title: string, message?: string, buttons: AlertButton[] = [{ text: 'OK' }]) {
  const most = Platform.select({ ios: Infinity, android: 3, default: 0 });
  if (buttons.length <= most) Alert.alert(title, message, buttons);
  else setWaiting([...waiting, { title, message, buttons }]);
}

/** The alert that `AlertHost` has to draw, and the function for its answer. */
export function useAlert() {
  const question = useSyncExternalStore(
    subscribe,
    () => waiting[0],
    () => undefined,
  );
  const answer = (button?: AlertButton) => {
    setWaiting(waiting.slice(1));
    button?.onPress?.();
  };
  return { question, answer };
}
