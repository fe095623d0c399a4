import { useEffect, useEffectEvent, useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { MirravelEvents } from '@/analytics/events';
import { useRecord } from '@/analytics/record';
import { SiteSectionContainer } from '@/analytics/siteSection';
import { cleanSearch } from '@/base/text';
import { BrowseAllTopics } from '@/cards/topic/BrowseAllTopics';
import { useBrowseTopic } from '@/cards/topic/useOpenTopic';
import { MKeyboardAvoidingView } from '@/design/MKeyboardAvoidingView';
import { TableDivider } from '@/design/TableDivider';
import { theme } from '@/design/theme';
import { useParams } from '@/navigation/hooks';
import { SearchResults } from './SearchResults';
import { useFocusedTab, useSearchTerm } from './SearchTabsHooks';

/** Before a search, shows all topics. */
export const SearchTabs = () => (
  <SiteSectionContainer.Provider initialState="search">
    <SearchTabsWithProvider />
  </SiteSectionContainer.Provider>
);

function SearchTabsWithProvider() {
  const search = useSearchTerm();
  const { record } = useRecord();
  const tell = useEffectEvent(() => record({ event_type: MirravelEvents.TopicImpression }));
  useEffect(() => tell(), []);

  const hasSearched = !!cleanSearch(search).trim();
  const { tab: firstTab = 'Post' } = useParams<'SearchScreen'>();
  const [tab, setTab] = useState(firstTab);
  if (!hasSearched && tab !== firstTab) setTab(firstTab);
  useFocusedTab(hasSearched ? tab : 'Post');
  return (
    <MKeyboardAvoidingView style={styles.page}>
      {hasSearched ? <SearchResults search={search} tab={tab} onTab={setTab} /> : <SearchLanding />}
    </MKeyboardAvoidingView>
  );
}

const SearchLanding = () => (
  <ScrollView keyboardShouldPersistTaps="handled" keyboardDismissMode="on-drag">
    <TableDivider divider="wave2" tintColor="colorBackgroundPageCreamLite" />
    <BrowseAllTopics onPressTopic={useBrowseTopic()} style={styles.topics} />
  </ScrollView>
);

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: theme.colorBackgroundPagePeachTint },
  topics: { paddingHorizontal: theme.sizeSpacer4, paddingBottom: theme.sizeSpacer5 },
});
