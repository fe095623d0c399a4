import { announce } from '@/platform/accessibility';
import { useSubscribeGroup, type GroupToJoin } from './useSubscribeGroup';

/** For a Join button. If the server refuses, the group shows as not joined again. */
export function useOnGroupJoin(group: GroupToJoin) {
  const { onSubscribe, subLoading } = useSubscribeGroup();
  const join = async () => {
    try {
      if (await onSubscribe(group)) announce('You have joined this group!');
    } catch {
      announce('You couldn’t join this group just now. Please try again.');
    }
  };
  return { onJoin: () => void join(), subLoading };
}
