import type { followAddress as Follow } from './address';

/** Sets the browser's address to that of the visible screen, so that a reload opens it again. */
export const followAddress: typeof Follow = (navigation, addressOf) => {
  const show = () => {
    const state = navigation.getRootState();
    const address = state && addressOf(state);
    if (address && address !== location.pathname) history.replaceState(history.state, '', address);
  };
  window.addEventListener('popstate', show); // after "back", the entry may have the address of a screen that was replaced
  const stop = navigation.addListener('state', show);
  return () => {
    window.removeEventListener('popstate', show);
    stop();
  };
};

/** An app that restarts without a reload opens the current address. */
export const getInitialURL = async () => location.href;
