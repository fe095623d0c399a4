import { useApolloClient } from '@apollo/client/react';
import NetInfo from '@react-native-community/netinfo';
import { useEffect, useEffectEvent, useRef } from 'react';
import { useTakeBackToast, useToast } from '@/design/ToastProvider';
import { ModalStackEnum, RootSNEnum } from '@/navigation/routes';
import { localServer } from '@/services/settings';
import { useLifecycleAction } from '@/store/appLifecycle/appLifecycle';
import { useASelector } from '@/store/useASelector';

const OFFLINE = 'Your device is offline, please connect to the internet to continue.';
const OFFLINE_NOTICE_MS = 2500; // short interruptions are not worth a message

NetInfo.configure({
  reachabilityLongTimeout: 10_000, // how often an online device is tested; offline it is every 5 s
  // Any answer of the local server counts as being online.
  ...(localServer && { reachabilityUrl: localServer, reachabilityTest: async () => true }),
});

/** These screens show their own offline message. */
const tellsOffline = (route?: string) => route === ModalStackEnum.NoContentScreen || route === RootSNEnum.SplashScreen;

/**
 * Updates the store's `online` flag, shows a message while offline, and repeats failed queries when the device is back
 * online.
 */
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
  const tell = useEffectEvent(() => showToast(OFFLINE)); // also if the member has signed out meanwhile
  const takeBack = useTakeBackToast();
  const toast = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => {
    if (online || tellsOffline(topRoute)) {
      clearTimeout(toast.current);
      toast.current = undefined;
      takeBack(OFFLINE);
    } else if (!toast.current && !background)
      toast.current = setTimeout(() => {
        toast.current = undefined;
        tell();
      }, OFFLINE_NOTICE_MS);
  }, [online, background, topRoute, takeBack]);
  useEffect(() => () => clearTimeout(toast.current), []);

  const client = useApolloClient();
  useEffect(() => {
    if (!online) return;
    for (const query of client.getObservableQueries('active'))
      if (query.getCurrentResult().error) query.refetch().catch(() => {}); // the screen shows the error
  }, [client, online]);
}
