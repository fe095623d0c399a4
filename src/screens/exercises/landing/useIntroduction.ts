import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef } from 'react';
import { useMergeNavigation } from '@/navigation/hooks';
import { useAppServices } from '@/services/appServices';
import { usePersistedAction } from '@/store/persisted/persisted';
import { useASelector } from '@/store/useASelector';

/** Opens the introduction when the member first sees the exercises' first screen, and then the disclaimer. */
export function useIntroduction() {
  const { asyncStorage } = useAppServices();
  const { goBack, navigate, isFocused } = useMergeNavigation();
  const setSeenBHTab = usePersistedAction('setSeenBHTab');
  const due = useASelector(({ persisted }) => {
    if (!persisted.seenFeatureIntro) return 'FeatureIntro';
    return persisted.acceptedBHDisclaimer ? undefined : 'DisclaimerModal';
  });
  const isInFront = useIsFocused();
  /** A modal that was closed without an answer must not open again at once. */
  const opened = useRef<typeof due>(undefined);

  const open = useEffectEvent(async () => {
    if (!due || opened.current === due) return;
    if ((await asyncStorage.getItem('disable_popups')) !== null || !isFocused()) return;
    opened.current = due;
    if (due === 'FeatureIntro') goBack(); // closing the introduction leads back to where the member came from
    navigate('BehavioralHealthModals', { modal: due });
  });
  useEffect(() => {
    setSeenBHTab(true);
  }, [setSeenBHTab]);
  useEffect(() => {
    if (isInFront) open().catch(() => {});
  }, [isInFront, due]);
}
