import type { NavigationContainerRef, NavigationState, ParamListBase, PartialState } from '@react-navigation/native';

type State = NavigationState | PartialState<NavigationState>;

/** How many times the user can go back within the app. */
function countSteps(state: State | undefined): number {
  if (!state) return 0;
  const { routes, index = routes.length - 1, type, history: visited } = state;
  const open =
    type === 'tab'
      ? routes.filter(({ key }) => visited?.some((entry) => Object(entry).key === key))
      : routes.slice(0, index + 1);
  return open.reduce((sum, route) => sum + countSteps(route.state), open.length - 1);
}

/** How many of React Native's `Modal`s lie above the pages: sheets, alerts, explanations, the reaction bar. */
const countModals = () => document.querySelectorAll('body > :not(#root) [aria-modal]').length;

const holds = new Set<object>();

/** The back button does nothing until what this gives is called. */
export function holdBackButton() {
  const hold = {};
  holds.add(hold);
  return () => void holds.delete(hold);
}

/** How long another page may take to load. */
const LEAVE_MS = 10_000;

/**
 * Keeps one entry of the browser's history for each step and each open modal, so that its button goes back as the app's
 * arrow does, and closes modals as Android's button does.
 */
export function followBackButton(navigation: NavigationContainerRef<ParamListBase>) {
  let depth = Number(history.state) || 0; // the entries from before a reload still exist
  let modals = 0;
  let isMoving = false;

  const follow = () => {
    if (isMoving) return;
    modals = countModals();
    const steps = countSteps(navigation.getRootState()) + modals;
    while (depth < steps) history.pushState(++depth, '');
    if (depth === steps) return;
    isMoving = true;
    history.go(steps - depth);
  };

  const onPop = ({ state }: PopStateEvent) => {
    const target = Number(state) || 0;
    const pressed = isMoving || holds.size ? 0 : depth - target;
    depth = target;
    isMoving = true;
    // The Escape key closes the front modal.
    if (pressed > 0 && countModals()) document.dispatchEvent(new KeyboardEvent('keyup', { key: 'Escape' }));
    else for (let step = 0; step < pressed && navigation.canGoBack(); step++) navigation.goBack();
    isMoving = false;
    follow(); // restores the entries if a screen refused to close, or after "forward", which does nothing
  };
  // A modal takes the focus when it opens, and gives it back when it closes.
  const onFocus = () => {
    if (countModals() !== modals) follow();
  };
  // A link opens this page anew, which a move through the history would cancel.
  const onLeave = () => {
    isMoving = true;
    setTimeout(() => {
      isMoving = false;
      follow(); // it was a download, which leaves the page open
    }, LEAVE_MS);
  };
  window.addEventListener('popstate', onPop);
  window.addEventListener('beforeunload', onLeave);
  document.addEventListener('focusin', onFocus);
  const stop = navigation.addListener('state', follow);
  return () => {
    window.removeEventListener('popstate', onPop);
    window.removeEventListener('beforeunload', onLeave);
    document.removeEventListener('focusin', onFocus);
    stop();
  };
}
