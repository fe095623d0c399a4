/*
 * Shows one group as a single paged list, with the header, the posts and the join summaries all
 * scrolling together. `GroupScreen` keys the page by group, `LoadedGroup` runs the queries, and
 * `Group` draws once the group's basics are there. Until then the page has a spinner, or a message
 * with a retry. Refreshing the list also reloads the basics, so membership and the member count
 * are renewed along with the rows.
 */
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { StatsigEvents, useStatsigLogEffect } from '@/analytics/logEvent';
import { PostCard } from '@/cards/post/PostCard';
import type { BasicGroup } from '@/data/group/basicGroupMapper';
import type { GroupActivityItem } from '@/data/group/groupActivityMapper';
import { useGroupFromNavRoute } from '@/data/group/useGroup';
import { InlineSpinner } from '@/design/InlineSpinner';
import { NothingHere } from '@/design/NothingHere';
import { theme } from '@/design/theme';
import { PagedList, type PagedListProps } from '@/feed/PagedList';
import { useSearchState } from '@/headers/useSearchState';
import { useStickyDidScroll } from '@/headers/useStickyDidScroll';
import { useStickyNavbar } from '@/headers/useStickyNavbar';
import { useParams } from '@/navigation/hooks';
import type { ListRef } from '@/platform/List';
import { useCatchSecondTap } from '@/platform/overlay';
import { usePinnedResources, type PinnedItem } from '../pinned/usePinnedResources';
import { useGroupNavbar } from '../useGroupNavbar';
import { BecomeMember } from './BecomeMember';
import { FloatingButton } from './FloatingButton';
import { useGroupActivity } from './groupActivity';
import { GroupHeader } from './GroupHeader';
import { GroupSubscriberSummary } from './GroupSubscriberSummary';
import { useGroupPostImpressions } from './useGroupPostImpressions';

export function GroupScreen() {
  const { groupId } = useParams<'GroupScreen'>();
  return <LoadedGroup key={groupId} />; // the key makes another group start at its top
}

function LoadedGroup() {
  const { info, groupId, refetchBasics, basicsLoading } = useGroupFromNavRoute();
  // These load at the same time as the group.
  const activity = useGroupActivity(groupId, info?.is_user_subscribed ?? false);
  const { pinned, isAwaited } = usePinnedResources(groupId, activity.rows.length > 0);
  // While the pinned items are awaited, the rows are held back as if still loading; otherwise the
  // header could grow above rows that are already on the screen. `WAITING` is spread last so that
  // its `rows`, `state` and `loadMore` win, while `refresh` is still the one from `activity`.
  const list = isAwaited ? { ...activity, ...WAITING } : activity;
  useStickyNavbar({ onBackPress: useSearchState().onBack });
  useStatsigLogEffect(StatsigEvents.ViewGroup, undefined, { groupId });
  const reload = () => void refetchBasics().catch(() => {}); // the query's `error` shows it
  // This comes before the checks for loading and failure, so a group that is already at hand stays
  // on the screen during a reload.
  if (info) return <Group group={info} list={list} pinned={pinned} reload={reload} />;
  return (
    <View style={[styles.page, styles.waiting]}>
      {basicsLoading ? <InlineSpinner debugName="group" /> : <NothingHere text={FAILED} onRetry={reload} />}
    </View>
  );
}
const FAILED = 'We’re having trouble loading this group right now.';
const WAITING = { rows: [], state: 'loading', loadMore: undefined } as const;

type Props = {
  group: BasicGroup;
  list: PagedListProps<GroupActivityItem>['list'];
  pinned: PinnedItem[];
  reload: () => void;
};

function Group({ group, list, pinned, reload }: Props) {
  const isMember = group.is_user_subscribed;
  useCatchSecondTap(isMember);
  // Whether the posts may be read without joining. For a non-member of a `PRIVATE_WITH_CODE` group
  // this is false: `BecomeMember` is then the footer even while the list loads, and `NOTHING`
  // stands in for the loading view. In an open group the footer waits until loading is over.
  const isOpen = isMember || group.groupType === 'STANDARD';
  useGroupNavbar(group);
  const { onScroll, scrollEventThrottle } = useStickyDidScroll({ title: group.name });
  // Replaces the list's own `refresh` below, so it must call that one itself. The two loads run
  // side by side, and neither waits for the other.
  const refresh = () => {
    reload();
    list.refresh?.();
  };
  // Lets `FloatingButton`, which lies outside the list, scroll it to the top. It is null until the
  // list has mounted, hence the `?.` in `toTop`.
  const ref = useRef<ListRef<GroupActivityItem>>(null);
  return (
    <View style={styles.page}>
      <PagedList
        ref={ref}
        list={{ ...list, refresh }}
        draw={drawItem}
        header={<GroupHeader group={group} pinned={pinned} />}
        isHeaderPadded
        footer={isOpen && list.state === 'loading' ? undefined : <BecomeMember group={group} />}
        loading={isOpen ? undefined : NOTHING}
        none={isOpen ? 'There is nothing here yet.' : undefined}
        onViewableItemsChanged={useGroupPostImpressions()}
        onScroll={onScroll}
        scrollEventThrottle={scrollEventThrottle}
      />
      <FloatingButton group={group} toTop={() => ref.current?.scrollToOffset({ offset: 0, animated: true })} />
    </View>
  );
}

/**
 * An empty element rather than `undefined`, which is what open groups pass to leave the choice to
 * `PagedList`.
 */
const NOTHING = <></>;

/**
 * Defined outside the component, so the list gets the same function on every render. Whatever
 * isn't a post is drawn as a summary of who joined.
 */
const drawItem = (item: GroupActivityItem) => (
  <View style={styles.item}>
    {item.type === 'post' ? (
      <PostCard content={item} canReply canLike withPostType dynamicHeight truncateBodyAfterLines={10} />
    ) : (
      <GroupSubscriberSummary summary={item} />
    )}
  </View>
);

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: theme.colorBackgroundPageCreamLite },
  waiting: { justifyContent: 'center' },
  item: { paddingHorizontal: theme.sizeSpacer4, paddingBottom: theme.sizeSpacer4 },
});
