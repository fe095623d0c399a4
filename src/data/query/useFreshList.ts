import { useEffect } from 'react';
import { usePagedList } from './usePagedList';

/** Asks for the newest rows when a list opens. Those held show at once, and stay without a sign if it fails. */
export function useReloadOnOpening(reload: () => Promise<unknown>, key?: string) {
  useEffect(() => void reload().catch(() => {}), [reload, key]);
}

/** `usePagedList` for what members open to see what is new. */
export const useFreshList: typeof usePagedList = (source, variables, options) => {
  const list = usePagedList(source, variables, options);
  useReloadOnOpening(list.reload, JSON.stringify(variables));
  return list;
};
