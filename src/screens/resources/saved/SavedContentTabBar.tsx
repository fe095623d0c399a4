import { StyleSheet, View } from 'react-native';
import { ProfileTop } from '@/design/ProfileTop';
import { Text } from '@/design/Text';
import { theme } from '@/design/theme';
import { Touchable } from '@/design/Touchable';

type Props = { selected: 0 | 1; onToggle: (tab: 0 | 1) => void; postCount: number; articleCount: number };

/** The head of the saved content: what there is, and how much of it. */
export const SavedContentTabBar = ({ selected, onToggle, postCount, articleCount }: Props) => (
  <ProfileTop title="Saved">
    <View role="tablist" style={styles.row}>
      <SavedContentTab title="Posts" count={postCount} focused={!selected} onPress={() => onToggle(0)} />
      <SavedContentTab title="Articles" count={articleCount} focused={!!selected} onPress={() => onToggle(1)} />
    </View>
  </ProfileTop>
);

type TabProps = { title: string; count: number; focused: boolean; onPress: () => void };

const SavedContentTab = ({ title, count, focused, onPress }: TabProps) => (
  <Touchable
    role="tab"
    aria-selected={focused}
    aria-label={`${title} ${count} results`}
    onPress={onPress}
    style={styles.tab}
  >
    <Text size={3} bold={focused}>
      {title}{' '}
      <Text size={2} bold={focused}>
        ({count})
      </Text>
    </Text>
    {focused && <View style={styles.bar} />}
  </Touchable>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: theme.sizeSpacer4 },
  tab: { paddingVertical: theme.sizeSpacer3 },
  bar: {
    position: 'absolute',
    left: 0,
    bottom: 4,
    width: 32,
    height: 4,
    backgroundColor: theme.colorForegroundScarletTint,
  },
});
