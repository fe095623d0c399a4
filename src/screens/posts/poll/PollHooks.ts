/*
 * Supplies the poll screen with its data. `usePoll` reads the poll from the route's id, sets up
 * the bar and asks for fresh numbers; `useCommentsOnPoll` then needs the loaded poll to build the
 * comment thread. Both refresh the same query, on opening and after a sent comment.
 */
import { useApolloClient } from '@apollo/client/react';
import { useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import { countComment } from '@/cards/item/countComment';
import { ASSESSMENT } from '@/data/poll/pollDocuments';
import { cleanAssessmentPollV2, type AssessmentPoll } from '@/data/poll/pollMapper';
import { useMappedQueryV2 } from '@/data/query/mappedQuery';
import { refresh } from '@/data/query/refresh';
import { usePagedList } from '@/data/query/usePagedList';
import type { AssessmentQuery } from '@/data/types';
import { useStickyNavbar } from '@/headers/useStickyNavbar';
import { useParams } from '@/navigation/hooks';
import { pollComments } from '../thread/commentLists';
import { useThread } from '../thread/useThread';

/**
 * Missing data passes through as undefined, which keeps "still loading" apart from the mapper's
 * answer for a poll that doesn't exist.
 */
const mapPoll = ({ data }: { data?: AssessmentQuery }) => data && cleanAssessmentPollV2(data.assessment);

/** The route's poll: undefined while it loads, null if there is none. */
export function usePoll() {
  const { pollId: id = '' } = useParams<'PollScreen'>();
  const client = useApolloClient();
  const { goBack } = useNavigation();
  useStickyNavbar({
    title: 'Joriva poll',
    titleAlign: 'left',
    titleFontSize: 2,
    bold: false,
    navbarBackgroundColor: 'colorStaticWhite',
    onBackPress: goBack,
  });
  const options = { name: 'Assessment', variables: { id }, handleFullScreenError: true };
  const { mappedData } = useMappedQueryV2(mapPoll, ASSESSMENT, options);
  // Others may have voted since it was cached.
  useEffect(() => void refresh(client, ASSESSMENT, { id }), [client, id]);
  return mappedData;
}

/** The comments on the poll, and the user's own new one. */
export function useCommentsOnPoll(poll: AssessmentPoll) {
  const client = useApolloClient();
  const { id } = poll;
  return useThread({
    list: usePagedList(pollComments, { id, limit: 10 }),
    parentType: 'Assessment',
    parentId: id,
    // Raises the poll's comment count by one in the cache, so the number is right before the
    // server is asked again.
    addTo: (cache, comment) => countComment(cache, [poll], 1, cache.identify(comment)),
    // Replaces the local count with the server's, which may include comments by others.
    onSent: () => void refresh(client, ASSESSMENT, { id }),
    scope: { groupId: '', postId: id },
  });
}
