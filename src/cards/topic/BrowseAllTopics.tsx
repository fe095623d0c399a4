import { StyleSheet, View, type ViewProps } from 'react-native';
import { Text } from '@/design/Text';
import { theme } from '@/design/theme';
import { AllTopics } from './AllTopics';

type Props = Pick<ViewProps, 'style'> & { onPressTopic: (key: string) => void };

export const BrowseAllTopics = ({ onPressTopic, style }: Props) => (
  <View style={[styles.topics, style]}>
    <Text role="heading" size={5} bold>
      Browse by topic
    </Text>
    <AllTopics selected={NONE} onPressTopic={onPressTopic} icon={false} />
  </View>
);

const NONE = {};

const styles = StyleSheet.create({ topics: { gap: theme.sizeSpacer4, paddingTop: theme.sizeSpacer4 } });
