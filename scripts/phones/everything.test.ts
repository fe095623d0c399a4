// The longest walks: by their file's name they start first, so that the others fill the time.
import { expect, test, type Phone } from './world';

/** Opens routes and all that are inside them, but for those of `opened`. */
async function openAll(phone: Phone, names: string[], params: Record<string, object> = {}, opened = new Set<string>()) {
  const openInside = async (around: string[], inner: string[]) => {
    for (const name of inner) {
      const id = [...around.slice(2), name].join('/'); // several tabs have the same screens
      if (opened.has(id)) continue;
      opened.add(id);
      const path = [...around, name];
      await openInside(path, await phone.open(path, params[name]));
    }
  };
  await openInside([], names);
}

test('every route of the navigation tables opens', async ({ phone, world }) => {
  test.setTimeout(180_000);
  await world.enterAs('maya', '/community-app/posts/p-night-shift-mornings');
  const { post } = await phone.paramsOf('PostScreen');
  phone.follow('/community-app/comments/c-three-math-problems-1');
  const replies = await phone.paramsOf('RepliesScreen');
  phone.follow('/community-app/posts/quick-five-coins');
  const tip = await phone.paramsOf('TipPostScreen');
  phone.follow('/community-app/groups/g-adhd');
  await phone.press('Group info');
  const { info } = await phone.paramsOf('GroupInfoScreen');
  const params: Record<string, object> = {
    AllGroupsScreen: { type: 'all' },
    BehavioralHealthModals: { modal: 'ReminderModal', surveyKey: 'MANAGING_OUTBURSTS' },
    BehaviorLogDynamic: { questionKey: 'WHAT_WAS_THE_BEHAVIOR', responseId: 1, pageNumber: 1 },
    BehaviorTrackerLog: { questionKey: 'WHAT_WAS_THE_BEHAVIOR', responseId: 1, pageNumber: 1, options: [] },
    CreateAPostScreen: { groupId: 'g-osei' },
    EditAPostScreen: { post },
    FilterModal: { id: 'home' },
    GroupInfoScreen: { info },
    GroupMembersScreen: { info },
    GroupScreen: { groupId: 'g-adhd' },
    IntroductionPreviewScreen: { body: 'Hello all', createdById: 'maya' },
    MemberProfileScreen: { id: 'osei' },
    NoContentScreen: { screen: 'HomeScreen' },
    OtherProfile: { username: 'osei' },
    PollScreen: { pollId: 'poll-hardest-part-of-morning' },
    PostScreen: { post },
    PracticeQuestion: { questionKey: 'WHAT_WAS_THE_BEHAVIOR', responseId: 1 },
    PrintableDownloadsScreen: { slug: 'printable-downloads' },
    RepliesScreen: replies,
    ReportConfirmScreen: { type: 'Post' },
    ReportScreen: { id: post.id, type: 'Post' },
    RequestJoinScreen: { group: info, questions: ['Why would you like to join?'] },
    ResourceGuideScreen: { id: '61032ac61cd5d4a8d2961f8f' },
    ResourcesGuideScreen: { id: 'adhd' },
    RestrictedModal: { error: 0 },
    TipPostScreen: tip,
    TopicScreen: { topicId: 'adhd' },
    WebviewScreen: { uri: 'http://localhost/articles/calm' },
  };
  // Signed-in members don't come to the first two. The stories have a walk of their own.
  const opened = new Set(['SplashScreen', 'AuthStack', 'Storybook']);
  await openAll(phone, phone.routeAt([]).state.routeNames, params, opened);
});

for (const part of ['1/4', '2/4', '3/4', '4/4'])
  test(`every story opens, ${part}`, async ({ phone }) => {
    phone.start({ storybookPage: `turbo ${part}` });
    for (let at = 1, count = 1; at <= count; at++) {
      const place = await phone.see(new RegExp(`, ${at} of \\d+$`));
      count = Number(place.split(' ').at(-1));
      phone.setPlace(place);
      expect.soft(await phone.skipped(), `skipped by the screen reader in ${place}`).toEqual([]);
      await phone.press('Next story');
    }
  });

test('every screen before the sign-in opens', async ({ phone }) => {
  phone.start();
  await phone.see('Login');
  await openAll(phone, ['AuthStack']);
});
