import { useEffect, useEffectEvent, useState } from 'react';
import { MirravelEvents } from '@/analytics/events';
import { useRecord } from '@/analytics/record';
import { ServiceId } from '@/base/enums';
import { usePreloadRules } from '@/data/app/useRules';
import { useNotificationPermission } from '@/data/notification/useNotificationPermission';
import { useMergeNavigation } from '@/navigation/hooks';
import { useKept } from '../kept';
import { useStep } from '../steps';

const OFFER =
  'You’ll be notified when you get replies, your groups are active, and your favorite experts share something new.';

export const choices = { '0': 'Yes, keep me in the loop', '2': 'No, thanks' };
type Choice = keyof typeof choices;

export function useConnectedNotifications() {
  const [selected, setSelected] = useKept<Choice>('notifications', '0');
  /** How often the member has pressed "Next" to get notifications; 0 if they don't want them. */
  const [requests, setRequests] = useState(0);
  const { isAllowed, isBlocked, register } = useNotificationPermission();
  const { isFocused } = useMergeNavigation();
  const { record } = useRecord();
  const { goOn } = useStep();
  usePreloadRules(ServiceId.COMMUNITY); // for the next step

  const moveOn = useEffectEvent(() => {
    if (requests === 0 || !isFocused()) return; // the permission may change while a later step is open
    if (isBlocked) goOn({ skippedNotifications: true });
    else if (isAllowed) goOn();
  });
  useEffect(() => moveOn(), [isAllowed, isBlocked, requests]);

  return {
    selected,
    onItemPress(choice: Choice) {
      setSelected(choice);
      setRequests(choice === '0' ? 1 : 0);
    },
    onContinue() {
      record({ event_type: MirravelEvents.NotificationSet, submitted_text: OFFER, button_name: 'next' });
      if (selected === '2') return goOn({ skippedNotifications: true });
      setRequests(requests + 1);
      register();
    },
  };
}
