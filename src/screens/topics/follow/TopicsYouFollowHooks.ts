import { useApolloClient } from '@apollo/client/react';
import { useMemo, useState } from 'react';
import { useOneAtATime } from '@/base/useOneAtATime';
import { useSetMark } from '@/data/change/useSetMark';
import { useMappedQueryArrayV2 } from '@/data/query/mappedQuery';
import { refresh } from '@/data/query/refresh';
import { USER_TOPICS_QUERY } from '@/data/topic/topicDocuments';
import { cleanTopicsV2 } from '@/data/topic/topicMapper';
import type { UserTopicsQuery } from '@/data/types';
import { useSpinner } from '@/design/spinner/useSpinner';
import { useAskToDiscard } from '@/headers/useAskToDiscard';
import { useProfileNavbar } from '@/headers/useProfileNavbar';
import { useCloseScreen } from '@/navigation/hooks';
import { showAlert } from '@/platform/alert';

const LEAST = 3;

const mapTopics = ({ data }: { data?: UserTopicsQuery }) => cleanTopicsV2(data?.userTopics?.items);

export function useTopicsYouFollow() {
  const client = useApolloClient();
  const setMark = useSetMark();
  const { spinUntilDone } = useSpinner();
  const { busy, run } = useOneAtATime();
  const close = useCloseScreen();
  const options = { name: 'UserTopics', fetchPolicy: 'network-only' } as const;
  const { mappedData: topics } = useMappedQueryArrayV2(mapTopics, USER_TOPICS_QUERY, options);
  const followed = useMemo(
    () => Object.fromEntries(topics.map((topic) => [topic.id, topic.is_user_subscribed])),
    [topics],
  );
  const [toggled, setToggled] = useState<Record<string, boolean>>({});

  const selected = { ...followed, ...toggled };
  const chosen = Object.keys(selected).filter((id) => selected[id]);
  const valid =
    !busy && chosen.length >= LEAST && (chosen.length !== topics.length || chosen.some((id) => !(id in followed)));

  const save = async () => {
    const changes = Object.entries(toggled).filter(([id, isOn]) => isOn !== !!followed[id]);
    const outcomes = await Promise.allSettled(changes.map(([id, isOn]) => setMark('followedTopic', id, isOn)));
    await refresh(client, USER_TOPICS_QUERY, {});
    const failure = outcomes.find(({ status }) => status === 'rejected');
    if (failure) throw (failure as PromiseRejectedResult).reason;
    close();
    showAlert('Success', 'Topics have been updated');
  };
  const onPress = () => void run(() => spinUntilDone(save, false, 'save topics'));
  const askToDiscard = useAskToDiscard(valid);
  const onBackPress = async () => {
    if (!valid || (await askToDiscard())) close();
  };
  useProfileNavbar({ valid, onRightEndPress: onPress, leftIcon: 'close', onBackPress });

  const onSelect = (id: string) => setToggled((before) => ({ ...before, [id]: !{ ...followed, ...before }[id] }));
  return { selected, onSelect, onPress, valid };
}
