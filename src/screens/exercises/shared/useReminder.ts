import { useCallback } from 'react';
import { useExistingTriggers } from '@/cards/exercise/reminders';
import { useMergeNavigation } from '@/navigation/hooks';
import { BHModalsEnum, ModalStackEnum } from '@/navigation/routes';
import { useASelector } from '@/store/useASelector';
import type { ModuleKey } from '../parts/useModuleData';

/** The exercise's weekly reminder, and the function that opens its modal. */
export function useReminder(surveyKey: ModuleKey) {
  const { navigate } = useMergeNavigation();
  const updates = useASelector(({ appLifecycle }) => appLifecycle.notificationUpdateCounter);
  const { time, dayOfWeek } = useExistingTriggers(surveyKey, updates);
  const openReminder = useCallback(
    (arrivedFromLog = false) =>
      navigate(ModalStackEnum.BehavioralHealthModals, {
        modal: BHModalsEnum.ReminderModal,
        surveyKey,
        arrivedFromLog,
        ...(time && { initialTime: time.getTime(), initialDayOfWeek: dayOfWeek }),
      }),
    [navigate, surveyKey, time, dayOfWeek],
  );
  /** False until the reminders have been read. */
  const isMissing = !!dayOfWeek && !time;
  return { time, dayOfWeek, isMissing, openReminder };
}
