import { useSubscribeGroup, type GroupToJoin } from './useSubscribeGroup';

/** For a Join button. If the server refuses, the group shows as not joined again. */
export function useOnGroupJoin(group: GroupToJoin) {
  const { onSubscribe, subLoading } = useSubscribeGroup();
  const onJoin = () => void onSubscribe(group).catch(() => {});
  return { onJoin, subLoading };
}
