import { useApolloClient } from '@apollo/client/react';
import NetInfo from '@react-native-community/netinfo';
import { useEffect, useRef } from 'react';
import { useToast } from '@/design/ToastProvider';
import { ModalStackEnum, RootSNEnum } from '@/navigation/routes';
import { localServer } from '@/services/settings';
import { useLifecycleAction } from '@/store/appLifecycle/appLifecycle';
import { useASelector } from '@/store/useASelector';

const OFFLINE = 'Your device is offline, please connect to the internet to continue.';
const DELAY = 2500; // ms offline before the user is told

NetInfo.configure({
  reachabilityLongTimeout: 10_000, // ms to the next test of a device found online; one found offline waits 5 s
  // From the local server any answer will do.
  ...(localServer && { reachabilityUrl: localServer, reachabilityTest: async () => true }),
});

/** These screens show their own offline message. */
const tellsOffline = (route?: string) => route === ModalStackEnum.NoContentScreen || route === RootSNEnum.SplashScreen;

/** Keeps the store's `online` flag, tells the user when the device is offline, and loads what has failed once it is back. */
export function useNetwork(topRoute?: string) {
  const toggleNetwork = useLifecycleAction('toggleNetwork');
  useEffect(
    () =>
      NetInfo.addEventListener(({ type, isConnected, isInternetReachable }) =>
        toggleNetwork(type !== 'none' && isConnected !== false && isInternetReachable !== false),
      ),
    [toggleNetwork],
  );

  const online = useASelector((state) => state.appLifecycle.online);
  const background = useASelector((state) => state.appLifecycle.background);
  const showToast = useToast();
  const toast = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => {
    if (online || tellsOffline(topRoute)) {
      clearTimeout(toast.current);
      toast.current = undefined;
    } else if (!toast.current && !background)
      toast.current = setTimeout(() => {
        toast.current = undefined;
        showToast(OFFLINE);
      }, DELAY);
  }, [online, background, topRoute, showToast]);
  useEffect(() => () => clearTimeout(toast.current), []);

  const client = useApolloClient();
  useEffect(() => {
    if (!online) return;
    for (const query of client.getObservableQueries('active'))
      if (query.getCurrentResult().error) query.refetch().catch(() => {}); // the screen shows its error
  }, [client, online]);
}
