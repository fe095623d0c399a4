import { ScrollView, StyleSheet, View, type SwitchProps } from 'react-native';
import { Switch } from '@/design/Switch';
import { Text } from '@/design/Text';
import { theme } from '@/design/theme';
import { useNotificationSettings } from './NotificationSettingsHooks';

const kinds = [
  {
    field: 'show_expert_activity',
    title: 'Experts',
    info: 'These are notifications for Experts that post, reply or comment in Groups that you’ve joined as well as in Groups that are in Topics you follow.',
  },
  {
    field: 'show_comments_and_replies',
    title: 'Comments and replies',
    info: 'These are notifications for community replies to your posts and comments.',
  },
  {
    field: 'show_group_activity',
    title: 'Groups',
    info: 'These are notifications about activity in Groups you’ve joined.',
  },
  {
    field: 'show_announcements',
    title: 'Announcements',
    info: 'These are notifications about new app features or content.',
  },
] as const;

export function NotificationSettingsScreen() {
  const { preferences, pushToggleEnabled, onPushChange, onChange } = useNotificationSettings();
  return (
    <ScrollView style={styles.screen} contentContainerStyle={styles.page}>
      <SectionTitle>Manage your notifications</SectionTitle>
      <SwitchRow title="Turn on push notifications" value={pushToggleEnabled} onValueChange={onPushChange} />
      <View style={[styles.divider, styles.sectionEnd]} />
      <SectionTitle>What notifications you receive</SectionTitle>
      {kinds.map(({ field, title, info }) => (
        <View key={field}>
          <SwitchRow title={title} value={preferences[field]} onValueChange={onChange(field)} />
          <Text size={1} style={styles.info}>
            {info}
          </Text>
          <View style={styles.divider} />
        </View>
      ))}
    </ScrollView>
  );
}

const SectionTitle = ({ children }: { children: string }) => (
  <Text role="heading" size={5} bold style={styles.title}>
    {children}
  </Text>
);

const SwitchRow = ({ title, ...rest }: SwitchProps & { title: string }) => (
  <View style={styles.row}>
    <Text aria-hidden size={3} bold style={styles.rowTitle}>
      {title}
    </Text>
    <Switch aria-label={title} {...rest} />
  </View>
);

const styles = StyleSheet.create({
  screen: { backgroundColor: theme.colorBackgroundPageCreamLite },
  page: { paddingHorizontal: theme.sizeSpacer4, paddingBottom: theme.sizeSpacer5 },
  title: { marginTop: theme.sizeSpacer5 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: theme.sizeSpacer4,
    marginTop: theme.sizeSpacer5,
  },
  rowTitle: { flexShrink: 1 },
  info: { marginTop: theme.sizeSpacer4, marginBottom: theme.sizeSpacer3 },
  divider: { height: 1, backgroundColor: theme.colorStaticPeachShade, opacity: 0.3 },
  sectionEnd: { marginTop: 40 },
});
