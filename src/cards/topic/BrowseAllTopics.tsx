/*
 * Lists all topics under a heading for browsing: a press reports the pill's key, and no pill is
 * shown as selected.
 */
import { StyleSheet, View, type ViewProps } from 'react-native';
import { SectionHeading } from '@/design/SectionHeading';
import { theme } from '@/design/theme';
import { AllTopics } from './AllTopics';

type Props = Pick<ViewProps, 'style'> & { onPressTopic: (key: string) => void };

export const BrowseAllTopics = ({ onPressTopic, style }: Props) => (
  <View style={[styles.topics, style]}>
    <SectionHeading>Browse by topic</SectionHeading>
    <AllTopics selected={NONE} onPressTopic={onPressTopic} icon={false} />
  </View>
);

/**
 * Passing no selection would make `PopularTags` mark the followed topics; an empty one marks none.
 */
const NONE = {};

const styles = StyleSheet.create({ topics: { gap: theme.sizeSpacer4, paddingTop: theme.sizeSpacer4 } });
