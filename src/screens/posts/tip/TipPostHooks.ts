/*
 * Supplies the tip screen with its tip, its bar with related tips, and its comments. The tip is
 * read through useContent while a refresh runs beside it, so the screen redraws when newer content
 * arrives. Comments go through useThread, which calls the onSent given here after it has started
 * its own reloads.
 */
import { useApolloClient } from '@apollo/client/react';
import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { MirravelEvents } from '@/analytics/events';
import { useRecord } from '@/analytics/record';
import { isPrompt } from '@/cards/item/contentItem';
import { countComment } from '@/cards/item/countComment';
import { useContent } from '@/cards/item/thread';
import { useTipPostCard } from '@/cards/prompt/TipPostCard';
import { PROMPT, RELATED_PROMPTS } from '@/data/prompt/promptDocuments';
import { cleanPromptsV2, type SimplifiedPrompt } from '@/data/prompt/promptMapper';
import { useMappedQueryArrayV2 } from '@/data/query/mappedQuery';
import { refresh } from '@/data/query/refresh';
import { usePagedList } from '@/data/query/usePagedList';
import type { RelatedPromptsQuery } from '@/data/types';
import { useStickyNavbar } from '@/headers/useStickyNavbar';
import { useParams } from '@/navigation/hooks';
import { tipComments } from '../thread/commentLists';
import { useThread } from '../thread/useThread';

/** The current version of the route's tip; if it can't be loaded, the one from the route. */
export function usePrompt() {
  const { prompt: given } = useParams<'TipPostScreen'>();
  const client = useApolloClient();
  const { id = '' } = given ?? {};
  // The void makes the effect return undefined; React would take a returned promise for a cleanup
  // function.
  useEffect(() => void refresh(client, PROMPT, { id }), [client, id]);
  const prompt = useContent('Prompt', id);
  // Null falls back to the route's tip, while undefined stays undefined, and the screen then shows
  // its loading state.
  return isPrompt(prompt) ? prompt : prompt === null ? given : undefined;
}

const mapRelated = ({ data }: { data?: RelatedPromptsQuery }) => cleanPromptsV2(data?.relatedPrompts?.items);

/** Sets the bar, and returns related tips. */
export function useTipPostHeader(prompt: SimplifiedPrompt) {
  const { goBack } = useNavigation();
  const { onDots } = useTipPostCard(prompt);
  useStickyNavbar({
    title: 'Quick tip',
    titleAlign: 'left',
    titleFontSize: 2,
    bold: false,
    navbarBackgroundColor: 'colorStaticWhite',
    rightEndIcon: 'three_dots_small',
    onBackPress: goBack,
    onRightEndPress: onDots,
  });

  const { record } = useRecord();
  // As an effect event, this reads the current tip without being a dependency of the effect below.
  const tell = useEffectEvent(() =>
    record({
      event_type: MirravelEvents.PostImpression,
      prompt_id: prompt.id,
      is_content: false,
      is_external: false,
      unit_variation: 'quick_tip',
      unit_name: 'group_post',
    }),
  );
  // Runs once per mount, so fresh content for the same tip records no second impression. Another
  // tip is recorded because the screen keys its component by id.
  useEffect(() => tell(), []);

  const options = { name: 'RelatedPrompts', variables: { id: prompt.id } };
  const { mappedData: related } = useMappedQueryArrayV2(mapRelated, RELATED_PROMPTS, options);
  return { related };
}

/** The comments on the tip, and the user's own new one. */
export function useCommentsOnTip(prompt: SimplifiedPrompt) {
  const client = useApolloClient();
  const { record } = useRecord();
  const { id } = prompt;
  return useThread({
    list: usePagedList(tipComments, { id, limit: 10 }),
    parentType: 'Prompt',
    parentId: id,
    addTo: (cache, comment) => countComment(cache, [prompt], 1, cache.identify(comment)),
    onSent({ id: commentId }) {
      // Loads the tip again after a comment is sent, apart from the list of comments, which
      // useThread reloads.
      void refresh(client, PROMPT, { id });
      record({ event_type: MirravelEvents.PostComment, comment_id: commentId });
    },
    scope: { groupId: '', postId: id },
  });
}
