import { useNavigationContainerRef, type ParamListBase } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';
import { arriveAt } from '@/design/screenNames';
import { RootSNEnum } from '@/navigation/routes';
import { followBackButton } from '@/platform/backButton';
import { getErrorMessage } from '@/services/graphql/errors';
import { getDataDogClient } from '@/services/monitoring';
import type { AppScenario } from '@/services/types';
import { appLifecycleActions } from '@/store/appLifecycle/appLifecycle';
import { start, type Started } from './startUp';

/** Starts the app. Returns its services and store, and the handlers for the navigation container. */
export function useApp(scenario: AppScenario) {
  const [started, setStarted] = useState<Started>();
  const [hasFailed, setHasFailed] = useState(false);
  useEffect(() => {
    const starting = start(scenario);
    starting.then(setStarted, (error) => {
      void getDataDogClient().error('The app cannot start', { details: getErrorMessage(error) });
      setHasFailed(true);
    });
    return () =>
      void starting.then(
        ({ store }) => store.dispatch(appLifecycleActions.screensEnded()),
        () => {},
      );
  }, [scenario]);

  const navigationRef = useNavigationContainerRef<ParamListBase>();
  useEffect(() => followBackButton(navigationRef), [navigationRef]);

  const lastRoute = useRef<string>(RootSNEnum.SplashScreen); // which is no screen to record
  const onNavigationStateChange = () => {
    const route = navigationRef.getCurrentRoute();
    if (!route) return;
    arriveAt(route);
    const { name } = route;
    if (name === lastRoute.current) return;
    lastRoute.current = name;
    void started?.services.analytics.navigationStateChanged(name);
  };
  const onNavigationReady = () => {
    started?.services.datadog.startTrackingViews(navigationRef);
    onNavigationStateChange(); // without the splash screen, the first screen comes by no change
  };

  return {
    hasFailed,
    services: started?.services,
    store: started?.store,
    navigationRef,
    onNavigationReady,
    onNavigationStateChange,
  };
}
