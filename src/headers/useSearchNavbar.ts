import { useEffect, useState } from 'react';
import { MirravelEvents } from '@/analytics/events';
import { useRecord } from '@/analytics/record';
import { useMergeNavigation, useParams } from '@/navigation/hooks';
import { useLifecycleAction } from '@/store/appLifecycle/appLifecycle';

export function useSearchNavbar() {
  const { prevSearch = '', didGoBack, noAutoFocus } = useParams<'SearchScreen'>();
  /** The search that a result was opened from, when the user comes back from that result. */
  const earlier = didGoBack ? '' : prevSearch;
  const [search, setText] = useState(earlier);
  const [restored, setRestored] = useState(earlier);
  if (restored !== earlier) {
    setRestored(earlier);
    if (earlier) setText(earlier);
  }
  const tellSearch = useLifecycleAction('setSearch');
  const setSearchState = useLifecycleAction('setSearchState');
  const { goBack } = useMergeNavigation();
  const { record } = useRecord();

  useEffect(() => {
    record({
      event_type: MirravelEvents.Impression,
      event_name: 'navigation',
      page_screenname: 'search_screen',
      unit_name: 'search_bar',
      unit_location: 'header',
    });
  }, [record]);

  useEffect(() => {
    if (earlier) tellSearch(earlier);
  }, [earlier, tellSearch]);

  return {
    search,
    setSearch(text: string) {
      setText(text);
      if (!text) tellSearch('');
    },
    onSubmitEditing: () => tellSearch(search),
    onBack() {
      setSearchState({ didGoBack: true });
      goBack();
    },
    autoFocus: !earlier && !noAutoFocus,
  };
}
