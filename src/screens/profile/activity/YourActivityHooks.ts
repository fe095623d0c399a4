/*
 * Loads the member's own posts and comments page by page and prepares the bar and scrolling of
 * their screen. Pages come through yourActivity, whose mapper removes duplicates before it
 * converts each item to its simplified form. Each focus reloads the list.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { cleanArray } from '@/base/mapper';
import { useStatusForMod } from '@/cards/actions/moderation';
import { cleanSimplifiedCommentV2, type SimplifiedComment } from '@/data/comment/commentMapper';
import { cleanSimplifiedPostV2, type SimplifiedPost } from '@/data/post/postMapper';
import { listSource, usePagedList } from '@/data/query/usePagedList';
import type { YourActivityQuery } from '@/data/types';
import { YOUR_ACTIVITY_QUERY } from '@/data/user/userDocuments';
import { useStickyDidScroll } from '@/headers/useStickyDidScroll';
import { useStickyNavbar } from '@/headers/useStickyNavbar';
import { useMergeNavigation, useSearchFromHome } from '@/navigation/hooks';

export type Activity = SimplifiedPost | SimplifiedComment;
/**
 * Strips the null from each level of the query result, then takes the type of one element.
 */
type Item = NonNullable<NonNullable<NonNullable<YourActivityQuery['currentUser']>['activity']>['items']>[number];

/** Removes duplicates: an item keeps its first position, but has its latest content. */
function cleanYourActivitiesV2(items: readonly Item[] = []) {
  // A Map keeps a key at its first position when it is set again. The items a, b and a newer a
  // therefore give the newer a, then b. Items without an id are dropped.
  const latest = new Map<string, NonNullable<Item>>();
  for (const item of items) if (item?.id) latest.set(item.id, item);
  return cleanArray(
    (item) => (item.__typename === 'Post' ? cleanSimplifiedPostV2(item) : cleanSimplifiedCommentV2(item)),
    [...latest.values()],
  );
}

const yourActivity = listSource({
  name: 'YourActivity',
  document: YOUR_ACTIVITY_QUERY,
  // Without a current user this gives undefined instead of throwing.
  page: (data) => data.currentUser?.activity,
  map: cleanYourActivitiesV2,
});

export function useYourActivity() {
  const { goBack } = useMergeNavigation();
  const { onSearchIconPressed } = useSearchFromHome();
  useStickyNavbar({
    titleFontSize: 3,
    titleAlign: 'center',
    navbarBackgroundColor: 'colorBackgroundHighPeachTint',
    onBackPress: goBack,
    onRightEndPress: onSearchIconPressed,
  });
  const { onScroll, scrollEventThrottle } = useStickyDidScroll({ title: 'Your activity' });
  const list = usePagedList(yourActivity, { limit: 10, status: useStatusForMod() });
  // Taken out by itself because the focus callback depends on it; a changed reload would run the
  // effect again while the screen is in front.
  const { reload } = list;
  // Each time the screen comes to the front: the member may have written something on another.
  useFocusEffect(useCallback(() => void reload().catch(() => {}), [reload]));
  return { list, scroll: { onScroll, scrollEventThrottle } };
}
