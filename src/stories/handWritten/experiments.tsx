/*
 * Registers stories for introductions, topic choice, guides, tips, polls and expert carousels.
 * Fixed records feed most of them, while the topic and poll stories run a query, map its result
 * and keep the user's choice in local state. The guide stories come from a table, one for each
 * row. The registry object returned by the first chain of add calls is kept, so that the loop and
 * the last chain can go on adding to it.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useOneAtATime } from '@/base/useOneAtATime';
import { PollCard, PollCardWhite } from '@/cards/poll/PollCard';
import { PollResult, PollResultWhite } from '@/cards/poll/PollResult';
import { CardTopics } from '@/cards/post/CardTopics';
import { useTopicForIntroduction } from '@/cards/post/introductionTopics';
import { PostCard } from '@/cards/post/PostCard';
import { TipCard, TipCardCarousel } from '@/cards/prompt/TipCardCarousel';
import { ASSESSMENT } from '@/data/poll/pollDocuments';
import { cleanAssessmentPollV2 } from '@/data/poll/pollMapper';
import type { SimplifiedPrompt } from '@/data/prompt/promptMapper';
import { useMappedQueryArrayV2, useMappedQueryV2 } from '@/data/query/mappedQuery';
import { ONBOARDING_TOPICS } from '@/data/topic/topicDocuments';
import { cleanTopicsV2 } from '@/data/topic/topicMapper';
import type { AssessmentQuery, OldOnboardingTopicsQuery } from '@/data/types';
import { SignUpFooter } from '@/design/SignUpFooter';
import { theme } from '@/design/theme';
import { TEST_ARTICLES } from '@/devtools/records/articles';
import { thumbnail } from '@/devtools/records/pictures';
import { makePost, TEST_ASSESSMENT, TEST_SIMPLIFIED_TOPICS_POST } from '@/devtools/records/posts';
import { NewHomeExpertCarousel } from '@/feed/modules/ExpertPrompts';
import { Guides101Component } from '@/feed/modules/Guides101Component';
import { postNavBar, simpleNavBar, under } from '@/headers/factories';
import { Padding } from '@/headers/Padding';
import { showAlert } from '@/platform/alert';
import { PinnedResourcesComponent } from '@/screens/groups/pinned/PinnedResourcesModule';
import { IntroductionPreviewHomeScreen } from '@/screens/onboarding/fromHome/IntroductionPreviewHomeScreen';
import { IntroductionPreview } from '@/screens/onboarding/introduction/IntroductionPreview';
import { FullPost } from '@/screens/posts/post/FullPost';
import { site } from '@/services/settings';
import { storiesOf } from '../registry';

const { body } = TEST_SIMPLIFIED_TOPICS_POST;

/**
 * Passes undefined on to cleanTopicsV2 while there is no data. Defined outside the component, so
 * the query hook gets the same function on each render.
 */
const mapTopics = ({ data }: { data?: OldOnboardingTopicsQuery }) => cleanTopicsV2(data?.topics?.items);
const topicColors = ['#F2E3BD', '#FEC3B4']; // six of each

/** All topics to choose from, the first eight of them chosen. */
function CardTopicsStories() {
  const { mappedData } = useMappedQueryArrayV2(mapTopics, ONBOARDING_TOPICS, { name: 'OldOnboardingTopics' });
  // Colours go by position: indexes 0 to 5 take the first, 6 to 11 the second. From 12 on the
  // lookup runs past the array and the fallback applies, so index 13 gives floor(13 / 6) = 2,
  // which is undefined, and then '#D0ECF0'.
  const topics = mappedData.map((topic, index) => ({
    ...topic,
    color: topicColors[Math.floor(index / 6)] ?? '#D0ECF0',
  }));
  // Holds only the topics the user has toggled. The first eight cannot be the initial state,
  // because useState reads that value once, on the first render, when the query may not have
  // answered yet.
  const [changed, setChanged] = useState<Record<string, boolean>>({});
  // The defaults are worked out again on each render from the topics at hand, and changed is
  // spread last so that a user's choice beats them. With nothing toggled, index 7 is selected and
  // index 8 is not.
  const selected = { ...Object.fromEntries(topics.map(({ id }, index) => [id, index < 8])), ...changed };
  // Negates the merged value, not the one in changed. A first press on a preselected topic
  // therefore stores false; negating its missing entry in changed would store true and appear to
  // do nothing.
  const onSelect = (id: string) => setChanged({ ...changed, [id]: !selected[id] });
  return <CardTopics topics={topics} selected={selected} onSelect={onSelect} />;
}

/**
 * All four places are strings, so the compiler will not notice if two of them are swapped in a
 * row.
 */
type GuideLook = [title: string, description: string, backgroundColor: string, borderColor: string];

/**
 * The keys are not shown on the card; they end the story names, so ADHD gives Guides101ADHD.
 */
const guides: Record<string, GuideLook> = {
  BehaviorCoach: ['Behavior Coach', 'What is behind the behavior? Find a way to answer it.', '#F6EED9', '#E2B577'],
  ResourceCenter: ['Visit our Resource Center', 'Read. Print. Breathe.', '#FEF8EF', '#E2B577'],
  ADHD: ['ADHD 101', 'It is not a lack of effort. See what it is, and what helps.', '#FE9378', '#06748D'],
  Dyslexia: ['Dyslexia 101', 'Reading can be hard for bright children. Start here.', '#D0ECF0', '#06748D'],
  Dyscalculia: ['Dyscalculia 101', 'Some minds meet numbers late. Start here.', '#FED1C8', '#FE9378'],
  Executive: ['Executive Functioning 101', 'Starting, planning, stopping. Help for all three.', '#F2E3BD', '#E2B577'],
  Written: ['Written Expression Disorder 101', 'Full of ideas, and nothing on the page.', '#E2B577', '#AE864B'],
};

/**
 * Mixes posts with at most two articles. The articles carry an added type, written `as const` so
 * that it stays the literal 'Article' and does not widen to string.
 */
const pinned = [
  makePost({ postType: 'QUESTION' }),
  ...TEST_ARTICLES.slice(0, 2).map((article) => ({ ...article, type: 'Article' as const })),
  makePost({ id: 'some' }),
];

/**
 * Each row is a title and a tag, and the ids run from '1' to '4' by position. The rows are typed
 * as plain string arrays, so the `!` marks are a promise that both places are filled; a row
 * without a tag would still compile.
 */
const tips = [
  ['Find the right fidget', 'ADHD'],
  ['Set a timer', 'Random'],
  ['Schedule “brain breaks”', 'Dyslexia'],
  ['Don’t get personal', 'Quantum'],
].map(([title, tag], index): SimplifiedPrompt => ({
  id: `${index + 1}`,
  type: 'prompt',
  title: title!,
  body: '',
  numComments: 0,
  numReactions: 0,
  reaction_rollup: {},
  tags: [tag!],
}));

/**
 * Matched to tips by index in the TipCard story, so this list must be at least as long as tips. A
 * fifth tip would get undefined as its colour, and the `!` there would keep the compiler quiet.
 */
const colors = [
  theme.colorForegroundPeach,
  theme.colorForegroundOchreTint,
  theme.colorStaticDarkblueLite,
  theme.colorBackgroundLiteMidblueLite,
];

/**
 * Gives undefined until there is data, which PollCardStories takes as the sign to render nothing.
 */
const mapPoll = ({ data }: { data?: AssessmentQuery }) => data && cleanAssessmentPollV2(data.assessment);
const pollOptions = { name: 'Assessment', variables: { id: '628e529455912e2f58630e72' } };

/** A poll that takes presses, but sends no vote. */
function PollCardStories({ type, selected: first = -1 }: { type: 'ochre' | 'white'; selected?: number }) {
  const { mappedData: poll } = useMappedQueryV2(mapPoll, ASSESSMENT, pollOptions);
  // The selected prop counts only on the first render; after that the state rules. The default -1
  // is not a valid array index, so no option is preset, while the Selected stories start at 0.
  const [selected, onSelect] = useState(first);
  const { busy: loading, run } = useOneAtATime();
  // Must stay below the hooks, since React needs the same hooks to run on each render, with or
  // without a poll.
  if (!poll) return null;
  // A wait of 1.5 seconds stands in for the request. It goes through run, whose busy flag reaches
  // the card as loading, and `void` drops the promise so that the handler returns nothing.
  const onSubmit = () => void run(() => new Promise((resolve) => setTimeout(resolve, 1500)));
  const voting = { poll, selected, onSelect, loading, onSubmit };
  return (
    <View style={styles.box}>
      {type === 'white' ? (
        <PollCardWhite {...voting} />
      ) : (
        <PollCard {...voting} onPress={() => showAlert('Pressed ochre')} />
      )}
    </View>
  );
}

/**
 * Without `as const` both values would widen to string once the object is spread into the
 * carousel's props.
 */
const place = { paddingBelow: 'sizeSpacer4', backgroundColor: 'alt' } as const;

/**
 * The first story calls a hook right in its story function, so that function has to run within a
 * React render. The full post story gives the same post twice: as a prop for FullPost and as a
 * route param.
 */
const experiments = storiesOf('Experiments')
  .add('IntroductionPreviewHomeOnboarding', () => (
    <View style={styles.box}>
      <IntroductionPreview body={body} topicsList={useTopicForIntroduction()} />
    </View>
  ))
  .add('IntroductionPreviewHome', () => <IntroductionPreviewHomeScreen />, {
    options: { header: simpleNavBar },
    initialParams: { body },
  })
  .add('CardTopicsCard', () => <CardTopicsStories />)
  .add('CardTopicsFullPost', () => <CardTopicsStories />)
  .add('IntroductionPostCard', () => (
    <View style={styles.box}>
      <PostCard content={TEST_SIMPLIFIED_TOPICS_POST} dynamicHeight truncateBodyAfterLines={4} isIntroductionCarousel />
    </View>
  ))
  .add(
    'IntroductionFullPost',
    () => (
      <>
        <Padding />
        <FullPost post={TEST_SIMPLIFIED_TOPICS_POST} onReply={() => {}} />
      </>
    ),
    { options: under(postNavBar), initialParams: { post: TEST_SIMPLIFIED_TOPICS_POST } },
  );

// Takes each row apart by position and closes over the values, so each story keeps its own guide.
// The id, link and picture are the same for all rows.
for (const [name, [title, description, backgroundColor, borderColor]] of Object.entries(guides))
  experiments.add(`Guides101${name}`, () => (
    <View style={styles.box}>
      <Guides101Component
        guide={{
          type: '101Guide',
          id: 'JorivaGuide101-1',
          title,
          description,
          cta: 'Read more',
          link: `${site}/community-app/resources/guide/adhd`,
          svgUrl: thumbnail,
          backgroundColor,
          borderColor,
        }}
      />
    </View>
  ));

// In the TipCard story each card is the first tip with only its title replaced, so all show the
// same tag. The React key comes from the mapped prompt and not from that copy, whose id would
// repeat. The carousel gets the tips unchanged.
experiments
  .add('PinnedResourcesCarousel', () => <PinnedResourcesComponent items={pinned} />)
  .add('TipCard', () => (
    <View style={styles.tips}>
      {tips.map((prompt, index) => (
        <TipCard key={prompt.id} prompt={{ ...tips[0]!, title: prompt.title }} color={colors[index]!} />
      ))}
    </View>
  ))
  .add('TipCardCarousel', () => <TipCardCarousel title="ADHD" items={tips} />)
  .add('PollCardOchre', () => <PollCardStories type="ochre" />)
  .add('PollCardWhite', () => <PollCardStories type="white" />)
  .add('PollCardOchreSelected', () => <PollCardStories type="ochre" selected={0} />)
  .add('PollCardWhiteSelected', () => <PollCardStories type="white" selected={0} />)
  .add('PollResult', () => (
    <View style={styles.box}>
      <PollResult {...TEST_ASSESSMENT} />
    </View>
  ))
  .add('PollResultWhite', () => <PollResultWhite {...TEST_ASSESSMENT} />)
  .add('SignUpFooter', () => (
    <View style={styles.footer}>
      <SignUpFooter nextButtonEnabled pageIndex={2} pages={5} buttonText="Next" onPress={() => {}} />
    </View>
  ))
  .add('NewHomeExpertCarousel', () => (
    <View style={styles.expert}>
      <NewHomeExpertCarousel expertId="osei" postIds={['mock-post-01', 'mock-post-02']} {...place} />
    </View>
  ));

const styles = StyleSheet.create({
  box: { padding: 20 },
  tips: { flex: 1, margin: 100, justifyContent: 'space-between' },
  footer: { margin: 20 },
  expert: { flex: 1, backgroundColor: theme.colorStaticPeachTint },
});
