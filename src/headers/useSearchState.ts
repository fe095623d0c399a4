import { CommonActions, useRoute } from '@react-navigation/native';
import { useCallback } from 'react';
import { useStore } from 'react-redux';
import { useMergeNavigation } from '@/navigation/hooks';
import { HomeStackEnum } from '@/navigation/routes';
import { appLifecycleActions } from '@/store/appLifecycle/appLifecycle';
import type { RootState } from '@/store/root';

/**
 * Opening a search result closes the search, so `onBack` opens it again as it was. Elsewhere it goes back one screen.
 */
export function useSearchState() {
  const { navigate, goBack, dispatch, getState } = useMergeNavigation();
  const { key } = useRoute();
  const store = useStore<RootState>();
  const onBack = useCallback(() => {
    const { result, ...search } = store.getState().appLifecycle.searchState;
    if (result !== key || search.didGoBack) return goBack();
    store.dispatch(appLifecycleActions.setSearch(search.prevSearch)); // so that its results show from the start
    navigate(HomeStackEnum.SearchScreen, search);
    // Close this screen too: leaving the search must lead to where it was opened.
    dispatch({ ...CommonActions.goBack(), source: key, target: getState().key });
  }, [store, key, navigate, goBack, dispatch, getState]);
  return { onBack };
}
