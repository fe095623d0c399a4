import { useRoute } from '@react-navigation/native';
import { useCallback } from 'react';
import { useStore } from 'react-redux';
import { useMergeNavigation } from '@/navigation/hooks';
import { HomeStackEnum, SharedStackEnum } from '@/navigation/routes';
import type { RootState } from '@/store/root';

const { TopicScreen, GroupScreen, PostScreen, ResourcesGuideScreen } = SharedStackEnum;
const results = new Set<string>([TopicScreen, GroupScreen, PostScreen, ResourcesGuideScreen]);

/** The way back from a screen that the search may have opened: to the search, as it was left, or one step. */
export function useSearchState() {
  const { navigate, goBack } = useMergeNavigation();
  const { name } = useRoute();
  const store = useStore<RootState>();
  const onBack = useCallback(() => {
    const { searchState } = store.getState().appLifecycle;
    if (results.has(name) && !searchState.didGoBack) navigate(HomeStackEnum.SearchScreen, searchState);
    else goBack();
  }, [store, name, navigate, goBack]);
  return { onBack };
}
