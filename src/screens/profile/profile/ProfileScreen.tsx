import { StyleSheet, View } from 'react-native';
import { TableDivider } from '@/design/TableDivider';
import { theme } from '@/design/theme';
import { Padding } from '@/headers/Padding';
import { ScrollView } from '@/platform/ScrollView';
import { Bio } from '../bio/Bio';
import { MenuRows } from '../menu/Menu';
import { useProfile } from './ProfileHooks';

/** The user's own profile with its menu. */
export function ProfileScreen() {
  const { user, items, scroll } = useProfile();
  return (
    <ScrollView {...scroll} style={styles.screen} contentContainerStyle={styles.content}>
      <View style={styles.top}>
        <Padding />
        <TableDivider divider="wave" tintColor="colorBackgroundHighPeachTint" />
      </View>
      <View style={styles.bio}>
        <Bio user={user} isCurrentUser />
      </View>
      <MenuRows items={items} />
    </ScrollView>
  );
}

const OVERSCROLL = 500; // keeps the colour above the page when it is pulled down

const styles = StyleSheet.create({
  screen: { backgroundColor: theme.colorBackgroundHighPeachTint },
  content: { paddingBottom: theme.sizeSpacer5 },
  top: { marginTop: -OVERSCROLL, paddingTop: OVERSCROLL, backgroundColor: theme.colorBackgroundPageCreamLite },
  bio: { paddingTop: theme.sizeSpacer5, paddingBottom: theme.sizeSpacer4 },
});
