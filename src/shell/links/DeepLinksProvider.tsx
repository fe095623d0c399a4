import { useApolloClient } from '@apollo/client/react';
import {
  NavigationContainerRefContext,
  type NavigationContainerRef,
  type ParamListBase,
} from '@react-navigation/native';
import { useContext, useEffect, useMemo, useRef, type ReactNode } from 'react';
import { useStore } from 'react-redux';
import { useSpinner } from '@/design/spinner/useSpinner';
import { useToast } from '@/design/ToastProvider';
import { usePreparePerformanceRun } from '@/devtools/performanceTesting';
import { deepLinksContainer } from '@/navigation/deepLinksContainer';
import { followAddress } from '@/platform/address';
import { afterInteractions } from '@/platform/afterInteractions';
import { useAppServices } from '@/services/appServices';
import { useHasLeft } from '@/store/auth/AuthHooks';
import { notificationActions } from '@/store/notification/notification';
import type { RootState } from '@/store/root';
import { addressOf } from './addressOf';
import { dispatchDeepLink } from './dispatchDeepLink';

/** How long a screen's opening animation takes. */
const SLIDE_MS = 500;
const slideIn = () => new Promise<void>((resolve) => void afterInteractions(() => setTimeout(resolve, SLIDE_MS)));

/** A link may be there before the navigators: they mount together with the tabs that take it up. */
const whenReady = (navigation: NavigationContainerRef<ParamListBase>) =>
  new Promise<void>((resolve) => {
    if (navigation.isReady()) return resolve();
    const stop = navigation.addListener('ready', () => {
      stop();
      resolve();
    });
  });

/** Opens links for all screens below. Must be inside the navigation container. */
export function DeepLinksProvider({ children }: { children: ReactNode }) {
  const navigation = useContext(NavigationContainerRefContext)!;
  const client = useApolloClient();
  const { cloudConfiguration, datadog } = useAppServices();
  const { stack } = cloudConfiguration;
  const store = useStore<RootState>();
  const preparePerformanceRun = usePreparePerformanceRun();
  const showToast = useToast();
  const { spinUntilDone } = useSpinner();
  const hasLeft = useHasLeft();
  const putBack = useRef<string>(undefined);

  const links = useMemo(() => {
    const isTester = () => store.getState().appLifecycle.testingIsUnlocked;
    const around = { navigation, client, stack, datadog, isTester, hasLeft, preparePerformanceRun, showToast };
    const open = async (link: string) => {
      await whenReady(navigation);
      const userId = store.getState().auth.signedInUserId;
      try {
        await dispatchDeepLink(link, around);
      } finally {
        // It waits for the member's next sign-in, but only once: the server may refuse the member because of this link.
        if (hasLeft() && store.getState().auth.wasForcedOut && link !== putBack.current) {
          putBack.current = link;
          const waiting = { type: 'Opened', title: '', body: '', link, userId } as const;
          store.dispatch(notificationActions.receivedNotification(waiting));
        }
      }
      await slideIn(); // keep the spinner until the screen has opened, to hide the ones below
    };
    return { onDeepLink: (link: string) => void spinUntilDone(() => open(link), false, 'open link', true) };
  }, [navigation, client, stack, datadog, store, hasLeft, preparePerformanceRun, showToast, spinUntilDone]);

  useEffect(() => followAddress(navigation, (state) => addressOf(state, stack === 'prod')), [navigation, stack]);
  return <deepLinksContainer.Provider initialState={links}>{children}</deepLinksContainer.Provider>;
}
