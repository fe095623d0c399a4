import { useSubscribeGroup, type GroupToJoin } from './useSubscribeGroup';

/** For a group's Join button. Where the server would not have it, the group shows as not joined again. */
export function useOnGroupJoin(group: GroupToJoin) {
  const { onSubscribe, subLoading } = useSubscribeGroup();
  const onJoin = () => void onSubscribe(group).catch(() => {});
  return { onJoin, subLoading };
}
