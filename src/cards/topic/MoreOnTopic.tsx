/*
 * Shows a link that opens the topic with the given id.
 */
import { memo } from 'react';
import { StyleSheet } from 'react-native';
import type { SimplifiedTopic } from '@/data/topic/topicMapper';
import { ArrowLink } from '@/design/ArrowLink';
import { theme } from '@/design/theme';
import { useOpenTopic } from './useOpenTopic';

/**
 * `memo` skips rendering while `id` and `name` stay the same, though a change of navigation inside
 * `useOpenTopic` still gets through.
 */
export const MoreOnTopic = memo(function MoreOnTopic({ id, name }: Pick<SimplifiedTopic, 'id' | 'name'>) {
  const open = useOpenTopic();
  return <ArrowLink title={`More on ${name}`} onPress={() => open(id)} style={styles.link} />;
});

const styles = StyleSheet.create({
  link: { marginTop: theme.sizeSpacer4, marginHorizontal: theme.sizeSpacer5, marginBottom: theme.sizeSpacer5 },
});
