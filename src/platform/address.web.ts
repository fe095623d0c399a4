import type { followAddress as Follow } from './address';

/** Keeps the browser's address at that of the place on show, so that a reload leads there again. */
export const followAddress: typeof Follow = (navigation, addressOf) => {
  const show = () => {
    const state = navigation.getRootState();
    const address = state && addressOf(state);
    if (address && address !== location.pathname) history.replaceState(history.state, '', address);
  };
  window.addEventListener('popstate', show); // older entries may still name what a link has replaced
  const stop = navigation.addListener('state', show);
  return () => {
    window.removeEventListener('popstate', show);
    stop();
  };
};

/** When the app restarts without a page reload, it opens at the current address. */
export const getInitialURL = async () => location.href;
