import { ScrollView, StyleSheet } from 'react-native';
import { AllTopics } from '@/cards/topic/AllTopics';
import { Button } from '@/design/Button';
import { Text } from '@/design/Text';
import { theme } from '@/design/theme';
import { useIsScreenReaderOn } from '@/design/useIsScreenReaderOn';
import { useTopicsYouFollow } from './TopicsYouFollowHooks';

export function TopicsYouFollowScreen() {
  const { selected, onSelect, onPress, valid } = useTopicsYouFollow();
  const isReaderOn = useIsScreenReaderOn();
  return (
    <ScrollView style={styles.screen} contentContainerStyle={styles.page}>
      <Text size={3} style={styles.info}>
        Update your topics so you can see more of what you like and less of what you don’t.
      </Text>
      <AllTopics includeLTDs={false} selected={selected} onPressTopic={onSelect} />
      {isReaderOn && <Button buttonText="Save" buttonSize="Small" buttonDisabled={!valid} onPress={onPress} />}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: theme.colorBackgroundPageCreamLite },
  page: { padding: theme.sizeSpacer5, paddingBottom: theme.sizeSpacer6 },
  info: { marginBottom: theme.sizeSpacer5 },
});
