import { useApolloClient } from '@apollo/client/react';
import { MirravelEvents } from '@/analytics/events';
import { StatsigEvents, useLogEvent } from '@/analytics/logEvent';
import { useRecord } from '@/analytics/record';
import { useDraft } from '@/cards/write/useDraft';
import { SIMPLIFIED_FEED } from '@/data/feed/feedDocuments';
import { doSubmitIntroductionMutation } from '@/data/post/submitIntroduction';
import { refresh } from '@/data/query/refresh';
import { useUser } from '@/data/user/currentUser';
import type { IntroductionTopicPill } from '@/store/newOnboarding/newOnboarding';

/** Where the text waits until it is published. */
export const INTRODUCTION = 'introduction';

/** Publishes an introduction at once. Rejects when that fails. */
export function useSubmitIntroduction() {
  const client = useApolloClient();
  const { user } = useUser();
  const { record } = useRecord();
  const logEvent = useLogEvent();
  const { read, change, drop } = useDraft(INTRODUCTION);
  return async function onSubmit(body: string, tags: IntroductionTopicPill[]) {
    if (!body.trim()) return;
    const wasSent = !!read().sameBefore; // perhaps by an earlier run of the app
    change({ sameBefore: [] });
    const post = await doSubmitIntroductionMutation(body, tags, client, user?.id, wasSent);
    if (read().text === body) drop();
    record({
      event_type: MirravelEvents.PostCreation,
      group_id: post?.group?.id,
      post_id: post?.id,
      submitted_text: user?.email,
    });
    logEvent(StatsigEvents.Post, 'introduction');
    void refresh(client, SIMPLIFIED_FEED, {}); // the home screen shows the latest introductions
  };
}
