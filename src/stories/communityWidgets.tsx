/*
 * Supplies rows for the suite 'Components' as a plain object, which components.tsx spreads into
 * its own index; nothing is registered here. The records at the top are built once, and some are
 * shared by several rows, so a change to them can show in more than one story. Most rows draw a
 * component from fixed props, while the two for meeting the community also put an experiment's
 * value in place first. The satisfies at the end checks the rows against Row but keeps their exact
 * keys for the importer.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { StatsigExperimentsEnum, StatsigExpKeyEnum } from '@/analytics/gates';
import { TopicGroupCell } from '@/cards/group/TopicGroupCell';
import type { TopConvo } from '@/data/feed/topConversationMapper';
import type { GuideBehavior } from '@/data/resource/guideMapper';
import { theme } from '@/design/theme';
import { TEST_MINIMAL_GROUP } from '@/devtools/records/groups';
import { tile } from '@/devtools/records/pictures';
import { CommunityAdvice } from '@/feed/modules/CommunityAdvice';
import { CuratedConversationsComponent } from '@/feed/modules/CuratedConversationsComponent';
import { ExpertInput } from '@/feed/modules/ExpertPrompts';
import { Gradient } from '@/feed/modules/Gradient';
import { MeetTheCommunityModule } from '@/feed/modules/MeetTheCommunityModule';
import { TransitionalPeriodCarousel, TransitionalPeriodQuestion } from '@/feed/modules/TransitionalPeriod';
import { stickyNavBarDefault, under } from '@/headers/factories';
import { Padding } from '@/headers/Padding';
import { useStickyNavbar } from '@/headers/useStickyNavbar';
import { GroupCardComponent, HabitBuilderComponent } from '@/screens/exercises/landing/FeedCards';
import { BHOutburstHistory } from '@/screens/exercises/outbursts/OutburstHistory';
import { ResourceGuideBehavior } from '@/screens/resources/guide/ResourceGuideBehaviors';
import { SearchTabs } from '@/screens/search/SearchTabs';
import { site } from '@/services/settings';
import { analyticsActions } from '@/store/analytics/analytics';
import { After } from './After';
import { Scroll, type Row } from './storyInfo';

/**
 * One handler for the required callbacks whose effect doesn't matter in a story.
 */
const nothing = () => {};
/**
 * Spread after component and before predicates. AndroidToolBar and ResourceGuideBehavior do
 * without it and name what they need themselves.
 */
const around = { store: true, graphql: true, siteSection: true, testableNow: true, fullScreenSpinner: true } as const;
/**
 * Placement shared by three feed modules. With as const the values keep their literal types;
 * otherwise they would widen to string and no longer fit a prop that takes only certain names.
 */
const place = { paddingBelow: 'sizeSpacer4', backgroundColor: 'alt' } as const;
/**
 * Ids and not records: the modules that get this list are handed no post content through their
 * props.
 */
const postIds = ['mock-post-01', 'mock-post-02'];

/**
 * Survey answers by question key, all as strings, the numbers too. Several answers to one question
 * are joined with '|': the first outburst has two steps that worked, the second has three.
 */
const outbursts = [
  {
    MO_WHICH_STEPS_WORKED_WELL: 'PROJECT_CALM|ENCOURAGE_WITH_PRAISE',
    MO_DATE_OF_OUTBURST: '02/05/2023',
    MO_TIME_OF_OUTBURST: '8:00pm',
    MO_LENGTH_OF_OUTBURST: '1',
    MO_INTENSITY_OF_OUTBURST: '4',
    MO_HOW_DID_YOU_FEEL: '3',
    MO_YOUR_NOTES: '',
  },
  {
    MO_WHICH_STEPS_WORKED_WELL: 'PROJECT_CALM|ASK_FOR_SPACE|ENCOURAGE_WITH_PRAISE',
    MO_DATE_OF_OUTBURST: '12/05/2022',
    MO_TIME_OF_OUTBURST: '',
    MO_LENGTH_OF_OUTBURST: '5',
    MO_INTENSITY_OF_OUTBURST: '2',
    MO_HOW_DID_YOU_FEEL: '4',
    MO_YOUR_NOTES: 'It was the wrong cup. I got the right one, and then that was wrong as well.',
  },
];

/** The bar above a page that is scrolled. */
function ToolBar() {
  // Needs a navigator around it, because useNavigation throws without one. The component is
  // therefore given to the row as a screen.
  const { goBack } = useNavigation();
  // Called for its effect on the bar; there is no result to use. As a hook it has to run on every
  // render, before the return.
  useStickyNavbar({
    title: 'How to manage outbursts',
    titleFontSize: 3,
    onBackPress: goBack,
    onRightEndPress: nothing,
  });
  // The list is doubled to make the page long enough to scroll. Of the indexes 0 to 3, the even
  // ones are expanded, so both copies of the first outburst are open and both copies of the second
  // are closed. The copies are the same objects, which leaves the index as the key.
  return (
    <Scroll>
      <Padding />
      {[...outbursts, ...outbursts].map((responses, index) => (
        <BHOutburstHistory key={index} responses={responses} expand={index % 2 === 0} />
      ))}
    </Scroll>
  );
}

/**
 * The demanding case: a title of several lines and an expert's engagement. The second conversation
 * below is derived from it.
 */
const conversation: TopConvo = {
  id: '62d1a0b3c4e5f60718293a41',
  post_id: '62d1a0b3c4e5f60718293a41',
  top_conversation_title:
    'He reads every sign on the way to school, and then at his desk the same letters are gone. What did you tell the teacher when that happened to your child?',
  num_comments: 17,
  has_expert_engagement: true,
};
/**
 * The copy needs an id of its own, since the story uses content.id as the key. Its short title,
 * lower count and missing expert give the contrast; post_id stays that of the first.
 */
const conversations = [
  conversation,
  {
    ...conversation,
    id: '62d1a0b3c4e5f60718293a42',
    top_conversation_title: 'A short title',
    num_comments: 10,
    has_expert_engagement: false,
  },
];

/**
 * Drawn twice by its story, closed and expanded. One link goes to a page below site and the other
 * to site itself, so both follow the setting.
 */
const behavior: GuideBehavior = {
  id: 'a',
  title: 'Resource Guide Behavior',
  description: 'There is a reason for it. Look at what happened just before, and what came of it.',
  links: [
    { id: '1', url: `${site}/articles/calmer-mornings`, link_text: 'Five steps to a calmer morning' },
    { id: '2', url: site, link_text: 'Mirravel' },
  ],
};

/**
 * Takes just the name and the picture from the group. The cells below add their own ending to the
 * name and share the one picture.
 */
const { name, thumbnail_img: image } = TEST_MINIMAL_GROUP;
/**
 * Private and public cells alternate. The first and third differ in nothing but their id, which is
 * also the key, so the ids must stay distinct. Just the second one carries an expert's name and
 * subtitle.
 */
const cells = [
  { id: '1', name: `${name} (private)`, isPrivate: true },
  { id: '2', name: `${name} (public)`, expertDisplayName: 'Expert Name', expertSubtitle: 'Expert Subtitle' },
  { id: '3', name: `${name} (private)`, isPrivate: true },
  { id: '4', name: `${name} (public)` },
];

/** As members of one or the other variant of the experiment see it. */
const meetTheCommunity = (value: 'on' | 'off'): Row => ({
  // The module gets the same props in both variants, so the choice has to reach it through the
  // store: the action overrides the experiment with value, and After is given that action along
  // with the content to draw. The predicates follow value as well. For 'on' the story waits for
  // 'Welcome new members!', for 'off' for 'Meet the community', so the wrong variant would not
  // meet them.
  component: () => (
    <After
      actions={[
        analyticsActions.overrideExperiment({
          experiment_name: StatsigExperimentsEnum.NewMeetTheCommunity,
          key: StatsigExpKeyEnum.NewMeetTheCommunityShow,
          value,
        }),
      ]}
    >
      <Gradient paddingBelow="sizeSpacer0">
        <MeetTheCommunityModule postsIds={postIds} />
      </Gradient>
    </After>
  ),
  ...around,
  predicates:
    value === 'on' ? ['Welcome new members!', 'testId:png-bookmark'] : ['Meet the community', 'testId:png-comments'],
});

/** Rows of the suite "Components". */
export const communityWidgets = {
  AndroidToolBar: {
    component: ToolBar,
    stackNavigationOptions: under(stickyNavBarDefault),
    skipSnapshotTest: true,
  },
  CommunityAdvice: {
    component: () => (
      <View style={styles.box}>
        <CommunityAdvice
          adviceModule={{
            id: 'advice-module-1',
            title: 'Other parents have been there. Get their advice.',
            maybeCta: 'Ask the community!',
            link: `${site}/community-app/resources/guide/adhd`,
            svgUrl: 'advice_module_icon',
          }}
        />
      </View>
    ),
    ...around,
    predicates: ['testid:png-four_squiggles'],
  },
  CuratedConversations: {
    suite: 'Experiments',
    // Unlike its neighbours this row names a suite of its own, 'Experiments', although it is
    // handed on together with them.
    component: () =>
      conversations.map((content) => (
        <View key={content.id} style={styles.box}>
          <CuratedConversationsComponent content={content} />
        </View>
      )),
    ...around,
  },
  ExpertInput: {
    component: () => <ExpertInput {...place} expertId="osei" />,
    ...around,
    predicates: ['testid:png-four_squiggles'],
  },
  GroupBH: {
    // Everything shown comes in as props, including the picture, so there is no group record
    // behind this card.
    component: () => (
      <View style={styles.box}>
        <GroupCardComponent
          buttonText="See latest posts"
          color="#E2B577"
          groupName="Group name for Behavioral Health"
          numMembers={245}
          imageUrl={tile}
          onCardPress={nothing}
          onButtonPress={nothing}
        />
      </View>
    ),
    ...around,
  },
  HabitBuilder: {
    component: () => (
      <Scroll>
        <View style={styles.box}>
          <HabitBuilderComponent
            title="Coming soon!"
            contentTitle="Habit Builder"
            contentDescription="Get a reminder at the right moment. Then go on step by step."
            buttonText="Email me when it’s available!"
            onButtonPress={nothing}
          />
        </View>
      </Scroll>
    ),
    ...around,
  },
  MeetTheCommunity: meetTheCommunity('off'),
  NewMeetTheCommunity: meetTheCommunity('on'),
  ResourceGuideBehavior: {
    // The second copy's id must come after the spread, or the 'a' of behavior would replace it and
    // both would have the same id.
    component: () => (
      <View style={styles.box}>
        <ResourceGuideBehavior {...behavior} expanded={false} onPress={nothing} />
        <ResourceGuideBehavior {...behavior} id="b" expanded onPress={nothing} />
      </View>
    ),
    store: true,
  },
  SearchTab: { component: SearchTabs, ...around },
  TopicGroupCell: {
    // Returns a bare array, so the cells need keys. The cell is spread after image, which would
    // let a single cell bring its own picture. The lock waited for belongs to the private ones.
    component: () => cells.map((cell) => <TopicGroupCell key={cell.id} image={image} {...cell} />),
    ...around,
    predicates: ['testId:png-key_lock'],
  },
  TransitionalPeriodCarousel: {
    // newPostCount is a prop of its own and isn't derived from postIds: the story passes 8 with
    // two ids.
    component: () => (
      <TransitionalPeriodCarousel
        {...place}
        moduleId="1"
        groupId="expert-group-1"
        newPostCount={8}
        subtitle="Middle school is near. These parents know the way:"
        postIds={postIds}
      />
    ),
    ...around,
    predicates: ['testid:png-four_squiggles', 'testId:png-bookmark', 'testId:png-comments'],
  },
  TransitionalPeriodQuestion: {
    // Gets no post ids, unlike the carousel above, and so doesn't wait for the icons of post cards
    // either.
    component: () => (
      <TransitionalPeriodQuestion
        {...place}
        moduleId="1"
        groupId="young-adult-life"
        title="Thinking about your child’s transition to high school?"
        subtitle="Ask the community your questions!"
        placeholder="What would you like to know? Your question will be posted in this group."
      />
    ),
    ...around,
    predicates: ['testid:png-four_squiggles'],
  },
} satisfies Record<string, Row>;

/**
 * Read by the component functions when they are drawn, which is why it can follow the rows.
 */
const styles = StyleSheet.create({
  box: { padding: 20, backgroundColor: theme.colorBackgroundPageCreamLite },
});
