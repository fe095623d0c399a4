import { useMemo } from 'react';
import { MirravelEvents } from '@/analytics/events';
import { useRecord } from '@/analytics/record';
import { useBrowseTopic } from '@/cards/topic/useOpenTopic';
import { useTopicSubscription } from '@/cards/topic/useTopicSubscription';
import type { UserAnnouncement } from '@/data/announcement/announcementMapper';
import type { SimplifiedArticle } from '@/data/article/articleMapper';
import { useTextLinkNavigate } from '@/navigation/deepLinksContainer';
import { useMergeNavigation } from '@/navigation/hooks';
import { HomeStackEnum, MainTabSNEnum, ModalStackEnum, SharedStackEnum } from '@/navigation/routes';
import { useLifecycleAction } from '@/store/appLifecycle/appLifecycle';
import type { ExpertActivityItem } from './feedItems';
import { useArticleBookmark } from './useArticleBookmark';
import { useCloseAnnouncements } from './useCloseAnnouncements';

/** The actions of all feed items. They never change, so that no item redraws because of them. */
export function useSharedFeedHooks() {
  const { navigate } = useMergeNavigation();
  const { record } = useRecord();
  const openLink = useTextLinkNavigate();
  const onPressTopic = useBrowseTopic();
  const setSearch = useLifecycleAction('setSearch');
  const loadMore = useLifecycleAction('loadMore');
  const { bookmarkOrUnbookmarkArticle } = useArticleBookmark();
  const { followOrUnfollowTopic } = useTopicSubscription();
  const { onCloseAnnouncement } = useCloseAnnouncements();

  return useMemo(
    () => ({
      bookmarkOrUnbookmarkArticle,
      followOrUnfollowTopic,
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
      onPressTopic,
      onResourceModulePress: () => navigate(MainTabSNEnum.ResourcesStack),
    }),
    [
      navigate,
      record,
      openLink,
      onPressTopic,
      setSearch,
      loadMore,
      bookmarkOrUnbookmarkArticle,
      followOrUnfollowTopic,
      onCloseAnnouncement,
    ],
  );
}
export type FeedActions = ReturnType<typeof useSharedFeedHooks>;
