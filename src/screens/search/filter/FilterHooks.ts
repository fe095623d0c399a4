import { useState } from 'react';
import { StatsigGates, useGate } from '@/analytics/gates';
import { CustomSortParam, type PostFilter } from '@/base/enums';
import { useFilterSelection } from '@/cards/filter/useFilter';
import { useMergeNavigation, useParams } from '@/navigation/hooks';
import { useFilterAction } from '@/store/filter/filter';

const toggle = <Value>(list: Value[], value: Value) =>
  list.includes(value) ? list.filter((other) => other !== value) : [...list, value];

/** Keeps the choice until "Show posts" is pressed. */
export function useFilterChoice() {
  const { id = 'home' } = useParams<'FilterModal'>();
  const saved = useFilterSelection(id);
  const [chosen, setChosen] = useState({ filter: [], filter_q: [], ...saved });
  const { filter, filter_q, custom_sort } = chosen;
  const isByMonth = [useGate(StatsigGates.C1DefaultEngagement), useGate(StatsigGates.C1AMostEngagedLastMonth)];
  const popular = isByMonth.every(Boolean) ? CustomSortParam.ENGAGEMENT_30 : CustomSortParam.ENGAGEMENT;

  const { goBack } = useMergeNavigation();
  const filterHome = useFilterAction('filterHome');
  const filterGroup = useFilterAction('filterGroup');
  const refetch = useFilterAction('refetch');
  return {
    sort: !!custom_sort,
    onSort: (kind: 'recent' | 'popular') => () =>
      setChosen({ filter, filter_q, ...(kind === 'popular' && { custom_sort: popular }) }),
    isChecked: (value: string) => filter_q.includes(value) || filter.some((one) => one === value),
    onUserType: (value: PostFilter) => () => setChosen({ ...chosen, filter: toggle(filter, value) }),
    onPostType: (value: string) => () => setChosen({ ...chosen, filter_q: toggle(filter_q, value) }),
    clearAll: () => setChosen({ ...chosen, filter: [], filter_q: [] }),
    onFilter() {
      if (id === 'home') filterHome(chosen);
      else filterGroup({ ...chosen, id });
      goBack();
      refetch(true);
    },
  };
}
