/*
 * Registers stories for a group's headers, membership prompts, subscriber summary and rules, and
 * for the screens around joining a group. The three group records are built from one another by
 * spreading, so a change to the first reaches the other two. Component stories get their data as
 * props, while the screen stories render without props and get theirs through initialParams. Those
 * screen stories come from two loops, one over a small table and one over an enum.
 */
import { StyleSheet, View } from 'react-native';
import { GroupRules } from '@/cards/group/GroupRules';
import { RestrictedErrorEnum } from '@/cards/group/restricted';
import type { BasicGroup } from '@/data/group/basicGroupMapper';
import { theme } from '@/design/theme';
import { TEST_GROUP, TEST_GROUP_RULES, TEST_TOPIC } from '@/devtools/records/groups';
import { makeUser } from '@/devtools/records/people';
import { requestNavBar } from '@/headers/factories';
import { BecomeMember } from '@/screens/groups/group/BecomeMember';
import { GroupSubscriberSummary } from '@/screens/groups/group/GroupSubscriberSummary';
import { NonMemberGroupHeader } from '@/screens/groups/group/NonMemberGroupHeader';
import { OneGroupHeader } from '@/screens/groups/group/OneGroupHeader';
import { RequestJoinScreen } from '@/screens/groups/join/RequestJoinScreen';
import { RestrictedModal } from '@/screens/groups/join/RestrictedModal';
import { storiesOf } from './registry';

const group: BasicGroup = { ...TEST_GROUP, topics: [TEST_TOPIC], users: ['mock-user-01', 'mock-user-02'] };
const open: BasicGroup = { ...group, is_user_subscribed: false };
/**
 * Built on open, so is_user_subscribed is false here as well and only groupType differs.
 */
const closed: BasicGroup = { ...open, groupType: 'PRIVATE_WITH_CODE' };

storiesOf('Components')
  .add('OneGroupHeader', () => (
    <View style={styles.box}>
      <OneGroupHeader group={group} />
    </View>
  ))
  .add('NonMemberGroupHeader', () => (
    <View style={styles.box}>
      <NonMemberGroupHeader group={closed} />
    </View>
  ))
  .add('BecomeMemberPublic', () => <BecomeMember group={open} />)
  .add('BecomeMemberPrivate', () => <BecomeMember group={closed} />)
  .add('GroupSubscriberSummary', () => (
    <View style={styles.box}>
      <GroupSubscriberSummary summary={{ users: [makeUser({})], others_count: 0, is_current_user: true }} />
    </View>
  ))
  .add('Rules', () => <GroupRules divider="triangle" rules={TEST_GROUP_RULES} />);

const screens = storiesOf('Screens');

/**
 * Each key becomes a story name and its value the questions param; the empty list shows the
 * request without questions.
 */
const forms = {
  RequestJoinScreenCode: [],
  RequestJoinScreenCodeQuestions: ['Why do you want to join this group?', 'Question 2', 'Question 3'],
};
for (const [name, questions] of Object.entries(forms))
  screens.add(name, () => <RequestJoinScreen />, {
    options: { headerShown: true, header: requestNavBar },
    initialParams: { group: closed, questions },
  });

// The enum's key goes into the story name and its value into the error param, so the key Location
// gives RestrictedModalLocation.
for (const [name, error] of Object.entries(RestrictedErrorEnum))
  screens.add(`RestrictedModal${name}`, () => <RestrictedModal />, { initialParams: { error } });

/**
 * The stories read styles only when they render, which is why this const can stand below them.
 */
const styles = StyleSheet.create({
  box: { paddingVertical: theme.sizeSpacer5, backgroundColor: theme.colorBackgroundHighPeachTint },
});
