import { useApolloClient } from '@apollo/client/react';
import { useEffect, useEffectEvent } from 'react';
import { Platform } from 'react-native';
import { StatsigGates, useGate } from '@/analytics/gates';
import { APPSTORE_VERSION } from '@/data/app/appDocuments';
import { useMergeNavigation } from '@/navigation/hooks';
import { SharedStackEnum } from '@/navigation/routes';
import { openStorePage } from '@/services/appStore';
import { appVersion } from '@/platform/device';
import { isBusy } from '@/platform/overlay';
import { useLifecycleAction } from '@/store/appLifecycle/appLifecycle';
import { useASelector } from '@/store/useASelector';
import { compareVersion } from './version';

/** Asks once in each run to update an app that the store has a newer version of. */
export function useUpdatePrompt(isHomeReady: boolean) {
  const isOn = useGate(StatsigGates.ForceUpdateDialog);
  const hasPrompted = useASelector((state) => state.appLifecycle.hasPromptedForNewUpdate);
  const setHasPrompted = useLifecycleAction('setHasPromptedForNewUpdate');
  const { navigate } = useMergeNavigation();
  const client = useApolloClient();

  const isOutdated = useEffectEvent(async () => {
    const answer = await client.query({ query: APPSTORE_VERSION }).catch(() => undefined); // the next start checks again
    const versions = answer?.data?.currentAppStoreVersions;
    const latest = Platform.OS === 'ios' ? versions?.apple_appstore : versions?.google_play;
    return !!latest && compareVersion(appVersion, latest) === 'older';
  });
  const ask = useEffectEvent(() => {
    setHasPrompted(true);
    navigate(SharedStackEnum.UpdateModal);
  });
  const isDue = isOn && isHomeReady && !hasPrompted;
  useEffect(() => {
    if (!isDue) return;
    let isOver = false;
    void isOutdated().then((outdated) => {
      if (outdated && !isOver && !isBusy()) ask();
    });
    return () => {
      isOver = true;
    };
  }, [isDue]);
}

export function useUpdate() {
  const { goBack } = useMergeNavigation();
  return {
    onUpdate: () => {
      goBack();
      openStorePage().catch(() => {});
    },
  };
}
