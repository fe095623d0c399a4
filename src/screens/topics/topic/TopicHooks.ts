import { useStatusForMod } from '@/cards/actions/moderation';
import { useTopicSubscription } from '@/cards/topic/useTopicSubscription';
import type { SimplifiedArticle } from '@/data/article/articleMapper';
import { useMappedQueryV2 } from '@/data/query/mappedQuery';
import { TOPIC_QUERY } from '@/data/topic/topicDocuments';
import { cleanTopicGroupV2 } from '@/data/topic/topicPageMapper';
import type { SelectedTopicQuery } from '@/data/types';
import { useArticleBookmark } from '@/feed/useArticleBookmark';
import { useSearchState } from '@/headers/useSearchState';
import { useStickyDidScroll } from '@/headers/useStickyDidScroll';
import { useStickyNavbar } from '@/headers/useStickyNavbar';
import { useMergeNavigation, useSearchFromHome } from '@/navigation/hooks';

const mapPage = ({ data }: { data?: SelectedTopicQuery }) => data && cleanTopicGroupV2(data);

export function useTopic(topicId: string) {
  const status = useStatusForMod();
  const { mappedData: topic } = useMappedQueryV2(mapPage, TOPIC_QUERY, {
    name: 'SelectedTopic',
    variables: { topicId, status },
    fetchPolicy: 'cache-and-network',
    handleFullScreenError: true,
  });
  const { navigate } = useMergeNavigation();
  const { followOrUnfollowTopic } = useTopicSubscription();
  const { bookmarkOrUnbookmarkArticle } = useArticleBookmark();

  const { onBack } = useSearchState();
  const { onSearchIconPressed } = useSearchFromHome();
  useStickyNavbar({
    titleAlign: 'center',
    bold: true,
    titleFontSize: 3,
    onBackPress: onBack,
    onRightEndPress: onSearchIconPressed,
  });
  const scrolling = useStickyDidScroll({ title: topic?.name ?? '' });

  return {
    topic,
    scrolling,
    followOrUnfollowTopic,
    bookmarkOrUnbookmarkArticle,
    openArticle: ({ url }: SimplifiedArticle) => navigate('WebviewScreen', { uri: url }),
  };
}
