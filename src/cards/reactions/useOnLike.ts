/*
 * Sends the user's reaction to the server while the cards already show it. `react` hands
 * `changeRecord` two things, an edit of the cache and the request itself, and waits for the
 * outcome. Only a reaction that was set goes on to `tell`, which reports it to analytics, and then
 * to the store rating's `onUserAction`.
 */
import { useApolloClient } from '@apollo/client/react';
import { useStore } from 'react-redux';
import type { ReactionType } from '@/base/enums';
import { handleReactionEvent } from '@/analytics/sharedEvents';
import { useAnalyticsSinks } from '@/analytics/sinks';
import { CREATE_REACTION, REMOVE_REACTION } from '@/data/post/postDocuments';
import { createDeepLink } from '@/navigation/deepLinks';
import { useStoreRating } from '@/navigation/prompts';
import type { RootState } from '@/store/root';
import { changeRecord, mutate, takeBack } from '@/data/change/changeRecord';
import type { ContentItem } from '../item/contentItem';
import { kindOf, refOf } from '../item/contentKinds';
import { editReaction } from './editReaction';
import { dataForStatsigEvent, getAnalyticsIds, getPostDimension } from '../item/eventIds';
import { reactionTypeForEmoji, type ReactionEmoji } from './reactionEmojis';
import { readThread } from '../item/thread';

/** `onLike` sets the user's reaction to the item, or removes it if called without an emoji. */
export function useOnLike(item: ContentItem) {
  const client = useApolloClient();
  const store = useStore<RootState>();
  const sinks = useAnalyticsSinks();
  const { onUserAction } = useStoreRating();

  const tell = (type: ReactionType, reactionId: string | undefined) => {
    // Read at the moment of the report, so the hook need not render again when the store changes.
    const { auth, appLifecycle } = store.getState();
    const thread = readThread(client.cache, item);
    const facts = {
      snowplowData: getAnalyticsIds(thread),
      statsigData: dataForStatsigEvent(thread),
      reactionType: type,
      reactionId,
      currentUserId: auth.signedInUserId,
      reactionOn: item.id,
      reactionOnUserId: 'createdById' in item ? item.createdById : undefined,
      url: appLifecycle.baseUrl && createDeepLink(appLifecycle.baseUrl, kindOf(item).link(item.id)),
      postDimension: getPostDimension(item),
    };
    handleReactionEvent(facts, sinks, item.type === 'prompt' || item.type === 'poll');
  };

  const react = async (emoji?: ReactionEmoji) => {
    const { cache } = client;
    const type = emoji && reactionTypeForEmoji(emoji);
    // The last entry of the thread is the item at its top, whose total `editReaction` also adjusts
    // if it is a post other than the item.
    const root = readThread(cache, item).at(-1)!;
    const change = {
      cache,
      id: cache.identify(refOf(item)),
      // Must write to the cache it is handed, not to `client.cache`, so that `changeRecord`
      // decides where the edit goes.
      edit: (held: typeof cache) => editReaction(held, item, root, type),
    };
    const subject = { subjectType: kindOf(item).subjectType, subject: item.id };
    // A removal ends here, without a report or a call to `onUserAction`.
    if (!type) return changeRecord({ ...change, send: () => takeBack(client, REMOVE_REACTION, { input: subject }) });

    const send = () => mutate(client, CREATE_REACTION, { input: { ...subject, type } });
    // If this rejects, the two steps below are skipped and `onLike` swallows the error.
    const { createReaction } = await changeRecord({ ...change, send });
    tell(type, createReaction?.noCache_id);
    return onUserAction();
  };

  // If it fails, the reaction disappears again on every card, which says enough.
  return { onLike: (emoji?: ReactionEmoji) => void react(emoji).catch(() => {}) };
}
