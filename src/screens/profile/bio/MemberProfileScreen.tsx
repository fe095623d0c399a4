/*
 * Shows another member's bio in a sheet at the bottom of the screen. While there is no user, the
 * sheet holds a spinner or, once loading has ended, a message with a retry button. A member passed
 * in the route appears at once, without a request.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { InlineSpinner } from '@/design/InlineSpinner';
import { ModalCard } from '@/design/ModalCard';
import { ModalHeader } from '@/design/ModalHeader';
import { NothingHere } from '@/design/NothingHere';
import { theme } from '@/design/theme';
import { Bio } from './Bio';
import { useMemberProfile } from './MemberProfileHooks';

export function MemberProfileScreen() {
  const { user, loading, retry } = useMemberProfile();
  const { top, bottom } = useSafeAreaInsets();
  // The top inset and a spacer keep a tall sheet below the status bar, and the bottom inset keeps
  // the last line clear of the screen's edge.
  return (
    <View style={[styles.screen, { paddingTop: top + theme.sizeSpacer6 }]}>
      <ModalCard aria-label="Member profile" style={styles.sheet}>
        <ModalHeader accessibilityLabel="close" />
        <ScrollView style={styles.scroll} contentContainerStyle={{ paddingBottom: bottom + theme.sizeSpacer5 }}>
          {user ? (
            <Bio user={user} />
          ) : (
            <View style={styles.place}>
              {loading ? (
                <InlineSpinner show debugName="member profile spinner" />
              ) : (
                <NothingHere text="We’re having trouble loading this profile right now." onRetry={retry} />
              )}
            </View>
          )}
        </ScrollView>
      </ModalCard>
    </View>
  );
}

/**
 * With box-none, touches above the sheet pass through the outer view. The scroll view doesn't
 * grow, so a short bio gives a low sheet.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, justifyContent: 'flex-end', pointerEvents: 'box-none' },
  sheet: { borderRadius: 0, borderTopLeftRadius: 20, borderTopRightRadius: 20 },
  scroll: { flexGrow: 0 },
  place: { height: 300, justifyContent: 'center' },
});
