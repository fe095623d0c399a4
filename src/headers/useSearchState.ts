import { CommonActions, useRoute } from '@react-navigation/native';
import { useCallback } from 'react';
import { useStore } from 'react-redux';
import { useMergeNavigation } from '@/navigation/hooks';
import { HomeStackEnum } from '@/navigation/routes';
import { appLifecycleActions } from '@/store/appLifecycle/appLifecycle';
import type { RootState } from '@/store/root';

/** The way back from a screen: to the search that closed for its sake, as it was left, or one step. */
export function useSearchState() {
  const { navigate, goBack, dispatch, getState } = useMergeNavigation();
  const { key } = useRoute();
  const store = useStore<RootState>();
  const onBack = useCallback(() => {
    const { result, ...search } = store.getState().appLifecycle.searchState;
    if (result !== key || search.didGoBack) return goBack();
    store.dispatch(appLifecycleActions.setSearch(search.prevSearch)); // its results show from the start
    navigate(HomeStackEnum.SearchScreen, search);
    // Who leaves the search then is where it began.
    dispatch({ ...CommonActions.goBack(), source: key, target: getState().key });
  }, [store, key, navigate, goBack, dispatch, getState]);
  return { onBack };
}
