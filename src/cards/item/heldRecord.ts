import { useFragment } from '@apollo/client/react';
import { useMemo } from 'react';
import { isDeepEqual } from '@/base/isDeepEqual';
import { optional } from '@/base/mapper';
import type { SimplifiedComment } from '@/data/comment/commentMapper';
import type { SimplifiedPost } from '@/data/post/postMapper';
import type { SimplifiedPrompt } from '@/data/prompt/promptMapper';
import type { ContentItem } from './contentItem';
import { kindOf, refOf } from './contentKinds';

/** The item's record in the cache, with changes that are still being sent. Never asks the server. */
export function useHeldRecord<Item extends ContentItem>(item: Item, isNeeded = true) {
  const { fragment, fragmentName, clean } = kindOf(item);
  const { data, complete } = useFragment({ fragment, fragmentName, from: isNeeded ? refOf(item) : null });
  const held = useMemo(() => (complete ? optional(clean(data)) : undefined), [complete, data, clean]);
  return { data, held };
}

/** The post as it is in the cache, so that all its cards agree; the given one if the cache lacks some fields. */
export function useOnUpdatePost(post: SimplifiedPost): SimplifiedPost {
  const { held } = useHeldRecord(post);
  return useMemo(() => {
    const current = { ...post, ...held, intro_tags: post.intro_tags };
    return isDeepEqual(current, post) ? post : current;
  }, [held, post]);
}

export const useOnUpdateComment = (comment: SimplifiedComment): SimplifiedComment =>
  useHeldRecord(comment).held ?? comment;

export const useOnUpdatePrompt = (prompt: SimplifiedPrompt): SimplifiedPrompt => useHeldRecord(prompt).held ?? prompt;

/** The user's reaction to an item and how often each was given. */
export function useHasReaction(item: ContentItem) {
  const { current_user_reaction: reaction, reaction_rollup } = useHeldRecord(item).data;
  const given = 'current_user_reaction' in item ? item.current_user_reaction : undefined;
  return {
    reaction: reaction === undefined ? given : (reaction?.type ?? undefined),
    reaction_rollup: reaction_rollup ?? item.reaction_rollup,
  };
}
