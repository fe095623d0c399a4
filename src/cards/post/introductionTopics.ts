import { useMemo, useState } from 'react';
import type { DemographicRole } from '@/base/enums';
import { cleanArray } from '@/base/mapper';
import { useMappedQueryArrayV2 } from '@/data/query/mappedQuery';
import { USER_TOPICS_QUERY } from '@/data/topic/topicDocuments';
import { cleanTopicV2 } from '@/data/topic/topicMapper';
import type { UserTopicsQuery } from '@/data/types';
import { useUser } from '@/data/user/currentUser';
import type { CurrentUser } from '@/data/user/currentUserMapper';
import { theme } from '@/design/theme';
import type { IntroductionTopicPill } from '@/store/newOnboarding/newOnboarding';
import { isPost, type ContentItem } from '../item/contentItem';
import type { CardTopicsProps } from './CardTopics';

export const colors = {
  classifications: theme.colorStaticOchreTint,
  ltds: theme.colorStaticScarletLite,
  topics: theme.colorStaticMidblueLite,
};

type Kinds<Topic> = Record<keyof typeof colors, Topic[]>;
const MAX_TOPICS = 6;

/**
 * The ids of a balanced selection: one classification, two learning differences, three topics, then more of each in
 * turn.
 */
export function orderTopics({ classifications, ltds, topics }: Kinds<{ id: string }>) {
  const kinds = [classifications, ltds, topics].map((all, index) => ({ all, taken: Math.min(all.length, index + 1) }));
  const most = Math.min(MAX_TOPICS, classifications.length + ltds.length + topics.length);
  const isFull = () => kinds.reduce((sum, { taken }) => sum + taken, 0) >= most;
  while (!isFull()) for (const kind of kinds) if (!isFull() && kind.taken < kind.all.length) kind.taken += 1;
  return kinds.flatMap(({ all, taken }) => all.slice(0, taken).map(({ id }) => id));
}

/** What the author of an introduction tells about themselves: all of it, or a balanced selection. */
export function useTopicForIntroductionPostCard(item: ContentItem, fullPost = false): CardTopicsProps | undefined {
  const tags = isPost(item) ? item.intro_tags : undefined;
  return useMemo(() => {
    if (!tags) return undefined;
    const make = (kind: keyof typeof colors) => tags[kind].map((name) => ({ id: name, name, color: colors[kind] }));
    const kinds = { classifications: make('classifications'), ltds: make('ltds'), topics: make('topics') };
    return { topics: Object.values(kinds).flat(), order: fullPost ? undefined : orderTopics(kinds) };
  }, [tags, fullPost]);
}

const words: Record<DemographicRole, string> = {
  EDUCATOR: 'educator',
  HERE_FOR_ME: 'individual',
  PARENT_OR_CAREGIVER: 'parent',
};

/** The user's classifications in one word each, from their answers and the role chosen in onboarding. */
function classify({ classification_data, demographic }: CurrentUser): IntroductionTopicPill[] {
  const told = (['educator', 'individual', 'parent', 'other'] as const).filter(
    (name) => classification_data[name]?.is_selected,
  );
  const names = new Set<string>([...told, ...(demographic ? [words[demographic.role]] : [])]);
  const color = colors.classifications;
  return [...names].map((name) => ({ id: name, name, color, is_ltd: false, is_user_subscribed: true }));
}

const mapTopics = ({ data }: { data?: UserTopicsQuery }) => cleanArray(cleanTopicV2, data?.userTopics?.items);

/** What the user can add to their introduction. All of it is selected at first. */
export function useTopicForIntroduction() {
  const { user } = useUser();
  const options = { name: 'UserTopics', fetchPolicy: 'network-only' } as const;
  const { mappedData: followed } = useMappedQueryArrayV2(mapTopics, USER_TOPICS_QUERY, options);
  const [changed, setChanged] = useState<Record<string, boolean>>({});

  const topics = useMemo(() => {
    const pills = followed.map((topic) => ({ ...topic, color: colors[topic.is_ltd ? 'ltds' : 'topics'] }));
    pills.sort((a, b) => Number(b.is_ltd) - Number(a.is_ltd));
    return [...(user ? classify(user) : []), ...pills];
  }, [followed, user]);

  const atFirst = Object.fromEntries(topics.map(({ id, is_user_subscribed }) => [id, is_user_subscribed]));
  const selected = { ...atFirst, ...changed };
  const onSelect = (id: string) => setChanged((before) => ({ ...before, [id]: !selected[id] }));
  return { topics, selected, onSelect };
}
