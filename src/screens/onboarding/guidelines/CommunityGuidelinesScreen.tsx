/*
 * Shows the community rules in a scrolling page with a fixed bar below that holds the button to
 * agree. The hook provides the rules and handlers, so this part is layout alone.
 */
import { ScrollView, StyleSheet } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { GroupRules } from '@/cards/group/GroupRules';
import { Button } from '@/design/Button';
import { Safe } from '@/design/layout';
import { Text } from '@/design/Text';
import { TextLink } from '@/design/TextLink';
import { theme } from '@/design/theme';
import { useCommunityGuidelines } from './CommunityGuidelinesHooks';

export function CommunityGuidelinesScreen() {
  const { rules, onPrivacy, onAgree } = useCommunityGuidelines();
  // The outer Safe omits the bottom edge because the bar's own SafeAreaView adds that inset. The
  // bar's background thus reaches the bottom of the screen; adding the edge here too would risk a
  // strip in the page color.
  return (
    <Safe edges={['top', 'left', 'right']} style={styles.page}>
      <ScrollView contentContainerStyle={styles.content}>
        <Text role="heading" size={7} bold style={styles.title}>
          {rules.title}
        </Text>
        <GroupRules divider="wave" rules={rules.parts} newOnboarding>
          <TextLink size={2} onPress={onPrivacy}>
            Please review our Privacy Policy to learn more.
          </TextLink>
        </GroupRules>
      </ScrollView>
      <SafeAreaView edges={['bottom']} style={styles.bar}>
        <Button
          buttonText="I agree"
          buttonType="Shadow"
          buttonBackgroundColor="colorBackgroundPageCreamLite"
          onPress={onAgree}
        />
      </SafeAreaView>
    </Safe>
  );
}

/**
 * flexGrow lets short content fill the height of the scroll view, while longer content still
 * scrolls.
 */
const styles = StyleSheet.create({
  page: { backgroundColor: theme.colorBackgroundHighPeachTint },
  content: { flexGrow: 1 },
  title: { paddingTop: theme.sizeSpacer5, paddingHorizontal: theme.sizeSpacer5 },
  bar: {
    alignItems: 'center',
    paddingVertical: theme.sizeSpacer4,
    backgroundColor: theme.colorBackgroundPageCreamLite,
  },
});
