import { useEffect, useRef, useState } from 'react';
import type { TextInputEndEditingEvent } from 'react-native';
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
  const isSubmitted = useRef(false);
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
    onSubmitEditing() {
      tellSearch(search);
      isSubmitted.current = true;
    },
    /** Only phones call this. An iPhone puts the last word right after the search was submitted. */
    onEndEditing({ nativeEvent }: TextInputEndEditingEvent) {
      if (isSubmitted.current) tellSearch(nativeEvent.text);
      isSubmitted.current = false;
    },
    onBack() {
      setSearchState({ didGoBack: true });
      goBack();
    },
    autoFocus: !earlier && !noAutoFocus,
  };
}
