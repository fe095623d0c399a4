import { useIsFocused } from '@react-navigation/native';
import { createContext, useContext, useEffect } from 'react';

type Prompts = {
  /** Call it after a reaction, comment or post: the app may then ask for a rating. Never throws. */
  onUserAction: () => Promise<void>;
  setIsHomeReady: (isReady: boolean) => void;
};

/**
 * Filled by the shell, which shows the prompts; the screens know the right moments. Stories and tests have no shell.
 */
export const PromptsContext = createContext<Prompts>({ onUserAction: async () => {}, setIsHomeReady: () => {} });

/** Whether the member has the loaded home screen in front, and nothing covers it: the time for the app's own questions. */
export const HomeReadyContext = createContext(false);
export const useIsHomeReady = () => useContext(HomeReadyContext);

export const useStoreRating = (): Pick<Prompts, 'onUserAction'> => useContext(PromptsContext);

/** For the home screen: once it is in front and has loaded, the app may ask its questions. */
export function useAppVersion(loading: boolean) {
  const { setIsHomeReady } = useContext(PromptsContext);
  const isReady = useIsFocused() && !loading;
  useEffect(() => {
    if (!isReady) return;
    setIsHomeReady(true);
    return () => setIsHomeReady(false);
  }, [isReady, setIsHomeReady]);
}
