import { useMemo } from 'react';
import { MirravelEvents } from '@/analytics/events';
import { useRecord } from '@/analytics/record';
import type { UserAnnouncement } from '@/data/announcement/announcementMapper';
import type { SimplifiedArticle } from '@/data/article/articleMapper';
import { useTextLinkNavigate } from '@/navigation/deepLinksContainer';
import { useMergeNavigation } from '@/navigation/hooks';
import { HomeStackEnum, MainTabSNEnum, ModalStackEnum, SharedStackEnum } from '@/navigation/routes';
import { useLifecycleAction } from '@/store/appLifecycle/appLifecycle';
import type { ExpertActivityItem } from './feedItems';
import { useArticleBookmark } from './useArticleBookmark';
import { useCloseAnnouncements } from './useCloseAnnouncements';

const DIFFERENCE = 'LTD:'; // marks the ids of learning differences among those of topics

/** What members can do with the items of any feed. Each action stays the same function, so that no item is drawn anew for it. */
export function useSharedFeedHooks() {
  const { navigate } = useMergeNavigation();
  const { record } = useRecord();
  const openLink = useTextLinkNavigate();
  const setSearch = useLifecycleAction('setSearch');
  const loadMore = useLifecycleAction('loadMore');
  const { bookmarkOrUnbookmarkArticle } = useArticleBookmark();
  const { onCloseAnnouncement } = useCloseAnnouncements();

  return useMemo(
    () => ({
      bookmarkOrUnbookmarkArticle,
      onCloseAnnouncement,
      onPressAnnouncement: ({ cta_url }: UserAnnouncement) => openLink(cta_url),
      onPressArticle({ id, url }: SimplifiedArticle) {
        record({
          event_type: MirravelEvents.ArticleClick,
          button_name: 'article_anchor',
          is_content: true,
          is_external: false,
          linked_content_url: url,
          linked_content_id: id,
        });
        navigate(ModalStackEnum.WebviewScreen, { uri: url });
      },
      onPressResource: ({ article }: Extract<ExpertActivityItem, { type: 'article' }>) =>
        navigate(ModalStackEnum.WebviewScreen, { uri: article.url }),
      onSearch(text: string) {
        setSearch(text);
        navigate(HomeStackEnum.SearchScreen, { noAutoFocus: true });
      },
      onPressLoadMore(kind: string, howManyMore = 10) {
        if (kind === 'community_posts' || kind === 'community_groups') loadMore({ kind, howManyMore });
      },
      onPressStartAConversation: () => navigate(SharedStackEnum.PickAGroupModal),
      onPressTopic(topicId: string) {
        if (topicId.startsWith(DIFFERENCE))
          navigate(SharedStackEnum.ResourcesGuideScreen, { id: topicId.slice(DIFFERENCE.length) });
        else navigate(SharedStackEnum.TopicScreen, { topicId });
        record({
          event_type: MirravelEvents.TopicClick,
          is_content: false,
          is_external: false,
          button_name: topicId,
          page_screenname: 'search_results',
        });
      },
      onResourceModulePress: () => navigate(MainTabSNEnum.ResourcesStack),
    }),
    [navigate, record, openLink, setSearch, loadMore, bookmarkOrUnbookmarkArticle, onCloseAnnouncement],
  );
}
export type FeedActions = ReturnType<typeof useSharedFeedHooks>;
