import type { PayloadAction } from '@reduxjs/toolkit';
import type { CustomSortParam, PostFilter } from '@/base/enums';
import { makeSlice } from '../slice';

/** How a feed is sorted, and which authors and kinds of posts it shows. */
export type FilterSelection = { custom_sort?: CustomSortParam; filter?: PostFilter[]; filter_q?: string[] };

type FilterState = {
  home: FilterSelection;
  group: Record<string, FilterSelection>;
  /** The choice has changed, and the feed has yet to load again. */
  refetch: boolean;
};

const initialState: FilterState = { home: {}, group: {}, refetch: false };

export const { reducer: filterReducer, useAction: useFilterAction } = makeSlice({
  name: '@filter',
  initialState,
  setters: { filterHome: 'home', refetch: 'refetch' },
  reducers: {
    filterGroup({ group }, { payload: { id, ...selection } }: PayloadAction<FilterSelection & { id: string }>) {
      group[id] = selection;
    },
  },
});
