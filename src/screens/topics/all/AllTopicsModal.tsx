import { ScrollView, StyleSheet } from 'react-native';
import { AllTopics } from '@/cards/topic/AllTopics';
import { useOpenTopic } from '@/cards/topic/useOpenTopic';
import { BottomSheet } from '@/design/BottomSheet';
import { theme } from '@/design/theme';

/** Opens above the tabs; opening a topic in them closes it. */
export const AllTopicsModal = () => (
  <BottomSheet title="Browse all topics" closeLabel="Close group selection" color="colorBackgroundPagePeachTint">
    <ScrollView contentContainerStyle={styles.content}>
      <AllTopics selected={NONE} onPressTopic={useOpenTopic()} />
    </ScrollView>
  </BottomSheet>
);

const NONE = {};

const styles = StyleSheet.create({
  content: { paddingHorizontal: theme.sizeSpacer4, paddingBottom: theme.sizeSpacer4 },
});
