import { AppState } from 'react-native';

/** Works at once, or, in the background, as soon as the member is back. */
export function whenInFront(work: () => void) {
  if (AppState.currentState !== 'background') return work();
  const subscription = AppState.addEventListener('change', (state) => {
    if (state !== 'active') return;
    subscription.remove();
    work();
  });
}
