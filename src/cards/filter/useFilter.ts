import { useMemo } from 'react';
import { CustomSortParam, PostFilter } from '@/base/enums';
import { useFilterAction, type FilterSelection } from '@/store/filter/filter';
import { useASelector } from '@/store/useASelector';

/** What a query of posts takes for the member's choice. */
export type FilterVariables = { custom_sort?: CustomSortParam; filter?: PostFilter; filter_q?: string };

export const removeUndefined = <Fields extends object>(fields: Fields) =>
  Object.fromEntries(Object.entries(fields).filter(([, value]) => value !== undefined)) as Fields;

/** Both kinds of authors are all: then the kinds of posts decide alone. */
export const toVariables = ({ custom_sort, filter = [], filter_q }: FilterSelection): FilterVariables =>
  removeUndefined({
    custom_sort,
    filter: (filter.length === 1 ? filter[0] : undefined) ?? (filter_q?.length ? PostFilter.POST_TYPE : undefined),
    filter_q: filter_q?.join(','),
  });

const NONE: FilterSelection = {};

/** `id`: "home" or a group's id. */
export const useFilterSelection = (id: string) =>
  useASelector(({ filter }) => (id === 'home' ? filter.home : (filter.group[id] ?? NONE)));

/** For a feed: what to ask the server for, and whether a new choice waits to be loaded; `toggle(false)` ends that. */
export function useFilter(id: string) {
  const selection = useFilterSelection(id);
  const refetchQuery = useASelector(({ filter }) => filter.refetch);
  return {
    filter: useMemo(() => toVariables(selection), [selection]),
    refetchQuery,
    toggle: useFilterAction('refetch'),
  };
}

export function labelForSort(sort?: CustomSortParam) {
  if (sort?.startsWith(CustomSortParam.ENGAGEMENT)) return 'Most popular';
  return !sort || sort === CustomSortParam.MOST_RECENT ? 'Most recent' : undefined;
}
