import { useMemo } from 'react';
import type { CardTopicsProps } from '@/cards/post/CardTopics';
import { PostCard } from '@/cards/post/PostCard';
import { makePlaceholder } from '@/cards/post/PostCardById';
import { useUser } from '@/data/user/currentUser';

/** The introduction as others will see it. The user can deselect its tags. */
export function IntroductionPreview({ body, topicsList }: { body: string; topicsList: CardTopicsProps }) {
  const createdById = useUser().user?.id ?? '';
  const content = useMemo(
    () => ({ ...makePlaceholder('', body), createdById, postType: 'INTRODUCTION' as const }),
    [body, createdById],
  );
  return <PostCard content={content} topicsList={topicsList} dynamicHeight footerHidden withOptions={false} disabled />;
}
