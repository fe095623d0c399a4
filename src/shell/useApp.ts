import { useNavigationContainerRef, type ParamListBase } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';
import { followBackButton } from '@/platform/backButton';
import type { AppScenario } from '@/services/types';
import { startUp } from './startUp';

type Started = Awaited<ReturnType<typeof startUp>>;

/** The running app's services and store, once they are there, and what follows its navigation. */
export function useApp(scenario: AppScenario) {
  const [started, setStarted] = useState<Started>();
  useEffect(() => {
    void startUp(scenario).then(setStarted);
  }, [scenario]);

  const navigationRef = useNavigationContainerRef<ParamListBase>();
  useEffect(() => followBackButton(navigationRef), [navigationRef]);

  const lastRoute = useRef('');
  const onNavigationStateChange = () => {
    const name = navigationRef.getCurrentRoute()?.name;
    if (!name || name === lastRoute.current) return;
    lastRoute.current = name;
    void started?.services.analytics.navigationStateChanged(name);
  };
  const onNavigationReady = () => started?.services.datadog.startTrackingViews(navigationRef);

  return {
    services: started?.services,
    store: started?.store,
    navigationRef,
    onNavigationReady,
    onNavigationStateChange,
  };
}
