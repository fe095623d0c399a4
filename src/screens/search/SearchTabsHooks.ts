import { NavigationContainerRefContext, useIsFocused, useNavigation, useRoute } from '@react-navigation/native';
import { useContext, useEffect, useEffectEvent } from 'react';
import { MirravelEvents } from '@/analytics/events';
import { useRecord } from '@/analytics/record';
import { cleanSearch, sanitizeString } from '@/base/text';
import { useStatusForMod } from '@/cards/actions/moderation';
import { useFreshList } from '@/data/query/useFreshList';
import { useLifecycleAction, type SearchState } from '@/store/appLifecycle/appLifecycle';
import { useASelector } from '@/store/useASelector';
import { searchGroups, searchPosts, searchTopics } from './searchSources';

export type TabName = SearchState['tab'];

/** Opening a result in the tabs closes the search. This stores the result's route, from which the user can return. */
function useLeaving() {
  const navigation = useNavigation();
  const container = useContext(NavigationContainerRefContext);
  const { key, name } = useRoute();
  const setSearch = useLifecycleAction('setSearch');
  const setSearchState = useLifecycleAction('setSearchState');
  useEffect(() => {
    const routes = () => navigation.getState()?.routes ?? [];
    let isClosed = false;
    const note = () => {
      if (isClosed || routes().some((route) => route.key === key)) return;
      isClosed = true;
      setSearchState({ result: container?.getCurrentRoute()?.key });
    };
    // "beforeRemove" is only sent for a step back or a link, not when a result closes the search.
    const stopAsking = navigation.addListener('beforeRemove', () => setSearchState({ didGoBack: true }));
    const stopListening = container?.addListener('state', note);
    return () => {
      stopAsking();
      stopListening?.();
      note(); // without an animation, the search is removed before "state" is sent
      // If the user has already opened the search again, its text must stay.
      if (!routes().some((route) => route.name === name)) setSearch('');
    };
  }, [navigation, container, key, name, setSearch, setSearchState]);
}

/** The current search. It is stored, so that the user can return to it from a result. */
export function useSearchTerm() {
  const search = useASelector(({ appLifecycle }) => appLifecycle.search);
  const setSearchState = useLifecycleAction('setSearchState');
  useLeaving();
  useEffect(() => {
    setSearchState({ didGoBack: false, prevSearch: search });
  }, [search, setSearchState]);
  return search;
}

/** Stores the visible tab; before a search it is the first one. */
export function useFocusedTab(tab: TabName) {
  const setSearchState = useLifecycleAction('setSearchState');
  const { record } = useRecord();
  const isFocused = useIsFocused();
  const note = useEffectEvent(() => {
    record({
      event_type: MirravelEvents.Impression,
      event_name: 'navigation',
      page_screenname: 'search_results',
      unit_name: 'object_ribbon',
      unit_location: 'header',
    });
    setSearchState({ tab });
  });
  useEffect(() => {
    if (isFocused) note();
  }, [isFocused, tab]);
}

const buttonNames: Record<TabName, string> = { Post: 'post_results', Group: 'group_results', Topics: 'topic_results' };

/** Runs the three searches whenever the text changes. Answers to earlier texts are ignored. */
export function useSearchTabs(search: string) {
  const { record } = useRecord();
  const status = useStatusForMod();
  const first = { q: cleanSearch(search), limit: 10 };
  const posts = useFreshList(searchPosts, { ...first, status });
  const groups = useFreshList(searchGroups, { ...first, status });
  const topics = useFreshList(searchTopics, first);

  const tellSearch = useEffectEvent(() =>
    record({
      event_type: MirravelEvents.Search,
      event_name: 'engagement',
      page_screenname: 'search_screen',
      button_name: 'search_button',
      search_term: sanitizeString(search),
    }),
  );
  useEffect(() => tellSearch(), [search]);

  const recordTabEvent = (name: TabName) =>
    record({
      event_type: MirravelEvents.Click,
      page_screenname: 'search_results',
      unit_name: 'object_ribbon',
      unit_location: 'header',
      button_name: buttonNames[name],
    });

  /** Whoever tries again means the whole search: the other tabs would still count nothing. */
  const withRetry = <List extends typeof posts | typeof groups | typeof topics>(list: List) => ({
    ...list,
    refresh() {
      for (const one of [posts, groups, topics]) if (one === list || one.state === 'failed') void one.refresh();
    },
  });
  return { recordTabEvent, posts: withRetry(posts), groups: withRetry(groups), topics: withRetry(topics) };
}
