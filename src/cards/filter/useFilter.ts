import { useMemo } from 'react';
import { CustomSortParam, PostFilter } from '@/base/enums';
import { useFilterAction, type FilterSelection } from '@/store/filter/filter';
import { useASelector } from '@/store/useASelector';

/** The member's choice as variables of a query. */
type FilterVariables = { custom_sort?: CustomSortParam; filter?: PostFilter; filter_q?: string };

const removeUndefined = <Fields extends object>(fields: Fields) =>
  Object.fromEntries(Object.entries(fields).filter(([, value]) => value !== undefined)) as Fields;

/** Choosing both kinds of authors is the same as none: only the post types filter then. */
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

/**
 * `filter` holds the query's variables. `refetchQuery` says that a new choice must be loaded, until `toggle(false)`.
 */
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
