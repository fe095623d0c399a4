/*
 * Registers component stories for membership, profile, sign-up, topic and link preview pieces,
 * with fixtures built here from shared test records. Most stories are plain functions that pass
 * fixed props, and only the upload story keeps state. Small base objects are spread into several
 * records or elements, so one edit to a base changes each story that uses it. The closed group is
 * also exported for the screen stories. Registration happens as the module loads.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { GroupPreview } from '@/cards/group/GroupPreview';
import { GroupRules } from '@/cards/group/GroupRules';
import { LinkPreviewFull } from '@/cards/post/LinkPreviewFull';
import { TopicOfInterest } from '@/cards/topic/TopicOfInterest';
import type { BasicGroup } from '@/data/group/basicGroupMapper';
import type { GroupSummary } from '@/data/group/groupSummaryMapper';
import { LinkPreviewGrey } from '@/design/LinkPreviewGrey';
import { ProfileUpload } from '@/design/ProfileUpload';
import { SignUpFooter } from '@/design/SignUpFooter';
import { theme } from '@/design/theme';
import { TEST_LINK_PREVIEW } from '@/devtools/records/articles';
import { TEST_GROUP, TEST_GROUP_RULES, TEST_TOPIC } from '@/devtools/records/groups';
import { loremIpsum } from '@/devtools/records/lorem';
import { makeUser } from '@/devtools/records/people';
import { makePost } from '@/devtools/records/posts';
import { showAlert } from '@/platform/alert';
import { BecomeMember } from '@/screens/groups/group/BecomeMember';
import { NonMemberGroupHeader } from '@/screens/groups/group/NonMemberGroupHeader';
import { Bio } from '@/screens/profile/bio/Bio';
import type { ProfileImage } from '@/store/appLifecycle/appLifecycle';
import { storiesOf } from '../registry';
import { CC } from '../storyInfo';

const press = () => {};

/**
 * The two user ids and the topic replace whatever TEST_GROUP holds, since they come after the
 * spread. is_user_subscribed is false because these stories show the group to someone who has not
 * joined.
 */
const open: BasicGroup = {
  ...TEST_GROUP,
  topics: [TEST_TOPIC],
  users: ['mock-user-01', 'mock-user-02'],
  is_user_subscribed: false,
};
/**
 * Also imported by screens.tsx for its join requests. Importing it runs this whole module,
 * registrations included, but a module is evaluated once however many others import it.
 */
export const closedGroup: BasicGroup = { ...open, groupType: 'PRIVATE_WITH_CODE' };

/**
 * Holds the picked image, so that what ProfileUpload hands to setImage comes back to it as the
 * image prop. It is a component of its own because the state needs a hook; a remount starts again
 * from the empty object.
 */
function UploadStory() {
  const [image, setImage] = useState<ProfileImage>({});
  return <ProfileUpload title="Choose a profile picture" image={image} setImage={setImage} />;
}

const page = { pages: 4, onPress: press };

/**
 * Shared by the posts and by the tag inside their text, so both carry the same id and name. With
 * `as const` the two flags keep the literal types true and false.
 */
const group = { id: TEST_GROUP.id, is_user_subscribed: true, name: TEST_GROUP.name, expert: false } as const;

/**
 * The four numbers give posts group-post-1 to group-post-4, with the number repeated in body and
 * rich_body so the cards can be told apart. num_new_posts is set by hand and does not follow the
 * length of posts: 25 are announced, four are supplied.
 */
const TEST_GROUP_AND_POSTS: GroupSummary = {
  ...TEST_GROUP,
  reason: '',
  num_new_posts: 25,
  posts: [1, 2, 3, 4].map((number) =>
    makePost({
      id: `group-post-${number}`,
      body: `post ${number}`,
      rich_body: [
        { text: `post ${number} ` },
        { text: 'Homework Group', tagged: { id: group.id, type: 'Group', name: group.name } },
      ],
      postType: 'VENTING',
      isBookmarked: true,
      group: { ...group, type: 'STANDARD' },
    }),
  ),
};

const topic = { id: '1', onPress: press };
/**
 * Keeps the id and the press handler of topic and adds a title and a reason. The third
 * TopicOfInterest story spreads topic directly, and so shows the card without a reason.
 */
const social = { ...topic, title: 'Social situations with kids and teens', reason: 'Supporting kids at school' };

// Props written after a spread win. That is how image={undefined} and description={undefined}
// blank out one field of TEST_LINK_PREVIEW; placed before the spread, they would lose to any value
// the fixture holds. The three footers share pages: 4 and differ in page index, enabled state and
// skip.
storiesOf('Components')
  .add('BecomeMemberPublic', () => <BecomeMember group={open} />)
  .add('BecomeMemberPrivate', () => <BecomeMember group={closedGroup} />)
  .add('ProfileUpload', () => (
    <View style={styles.upload}>
      <UploadStory />
    </View>
  ))
  .add('NonMemberGroupHeader', () => (
    <View style={styles.header}>
      <NonMemberGroupHeader group={closedGroup} />
    </View>
  ))
  .add('SignUpFooter', () => (
    <View style={styles.sides}>
      <SignUpFooter {...page} pageIndex={2} nextButtonEnabled />
      <SignUpFooter {...page} pageIndex={1} nextButtonEnabled={false} />
      <SignUpFooter {...page} pageIndex={3} nextButtonEnabled skip />
    </View>
  ))
  .add('Rules', () => <GroupRules divider="triangle" rules={TEST_GROUP_RULES} />)
  .add('Bio', () => <Bio user={makeUser({ bio: loremIpsum('bio', 7), pronouns: 'They' })} />)
  .add('GroupPreview', () => (
    <View style={styles.preview}>
      <GroupPreview
        groupSummary={TEST_GROUP_AND_POSTS}
        onCtaPushed={({ name }) => showAlert('Post Pressed', `You're posting to ${name}`)}
        onGroupPushed={({ name }) => showAlert('Group Pressed', `You'd be sent to the post page for ${name}`)}
      />
    </View>
  ))
  .add('TopicOfInterest', () => (
    <CC>
      <TopicOfInterest {...social} action="follow" />
      <TopicOfInterest {...social} action="following" />
      <TopicOfInterest {...topic} title="Homework and study skills" action="follow" />
    </CC>
  ))
  .add('LinkPreviewGrey', () => (
    <View style={styles.sides}>
      <LinkPreviewGrey />
    </View>
  ))
  .add('LinkPreviewFullDefault', () => <LinkPreviewFull {...TEST_LINK_PREVIEW} type="default" />)
  .add('LinkPreviewFullDefaultNoImage', () => <LinkPreviewFull {...TEST_LINK_PREVIEW} image={undefined} />)
  .add('LinkPreviewFullDefaultNoDescription', () => <LinkPreviewFull {...TEST_LINK_PREVIEW} description={undefined} />)
  .add('LinkPreviewFullInline', () => <LinkPreviewFull {...TEST_LINK_PREVIEW} type="inline" />)
  .add('LinkPreviewFullNoBorder', () => <LinkPreviewFull {...TEST_LINK_PREVIEW} type="no-border" />);

const styles = StyleSheet.create({
  upload: { flex: 1, justifyContent: 'center', padding: 20, backgroundColor: theme.colorStaticWhite },
  header: { paddingVertical: theme.sizeSpacer5, backgroundColor: theme.colorBackgroundHighPeachTint },
  preview: { flex: 1, marginTop: 40 },
  sides: { paddingHorizontal: 20 },
});
