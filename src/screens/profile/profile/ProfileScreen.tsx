import { ScrollView, StyleSheet, View } from 'react-native';
import { TableDivider } from '@/design/TableDivider';
import { theme } from '@/design/theme';
import { Padding } from '@/headers/Padding';
import { Bio } from '../bio/Bio';
import { MenuRows } from '../menu/Menu';
import { useProfile } from './ProfileHooks';

/** The member's own card, and all that is theirs. */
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

const BEYOND = 500; // colours what shows above the page when it is pulled down

const styles = StyleSheet.create({
  screen: { backgroundColor: theme.colorBackgroundHighPeachTint },
  content: { paddingBottom: theme.sizeSpacer5 },
  top: { marginTop: -BEYOND, paddingTop: BEYOND, backgroundColor: theme.colorBackgroundPageCreamLite },
  bio: { paddingTop: theme.sizeSpacer5, paddingBottom: theme.sizeSpacer4 },
});
