/*
 * Builds the 'Cards' suite: the records are made once while the module loads, and the functions in
 * the rows draw them when a story is shown. A row joins such a function with flags for its
 * surroundings and, in most cases, predicates, the texts and test ids to wait for. Some predicates
 * repeat text from the records, so a changed title or body has to be changed there too. The
 * exported index is merged with those of the other suites in catalogue.ts.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { CardArticleTeaser } from '@/cards/article/CardArticleTeaser';
import { GroupCard } from '@/cards/group/GroupCard';
import { PostCard } from '@/cards/post/PostCard';
import { PostCardCarousel } from '@/cards/post/PostCardCarousel';
import { TipPostCard } from '@/cards/prompt/TipPostCard';
import type { SimplifiedPrompt } from '@/data/prompt/promptMapper';
import { Empty } from '@/design/layout';
import { theme } from '@/design/theme';
import { makeArticle } from '@/devtools/records/articles';
import { makeGroup } from '@/devtools/records/groups';
import { makePost, TEST_EXPERT_ACTIVITY } from '@/devtools/records/posts';
import { ExpertActivityCarousel } from '@/feed/modules/ExpertActivityCarousel';
import { GroupCarouselModule } from '@/feed/modules/GroupCarouselModule';
import { showAlert } from '@/platform/alert';
import { ResourceGuideCard } from '@/screens/resources/parts/ResourceGuideCards';
import { CC, storiesIn } from './storyInfo';

const article = makeArticle({
  id: 'expert_article_1',
  title: 'Ten small ways to make the morning a little bit easier',
});
/**
 * Used both as the body of a post and as a predicate of the PostCard story, so the text waited for
 * can't drift from the text drawn.
 */
const other = 'Another short post, but with some values in it that might be interesting.';

/**
 * The first post is given a title, the other two a rich_body. Its current_user_reaction is also a
 * key of its rollup, ONE_HUNDRED with 999.
 */
const posts = [
  makePost({
    id: 'b',
    reaction_rollup: { LOVE: 42, LIKE: 11, ONE_HUNDRED: 999, SAD: 2 },
    current_user_reaction: 'ONE_HUNDRED',
    title: 'He read a whole page out loud tonight, to the dog, and he did the voices as well!',
    createdById: 'mock-user-02',
  }),
  makePost({ id: 'b', rich_body: [{ text: 'short post' }] }),
  makePost({ id: 'c', rich_body: [{ text: other }] }),
];

/**
 * Shared counts, 42 + 11 + 10 + 2 = 65 in all. The second carousel spreads them and replaces
 * ONE_HUNDRED, 10 by 999, which makes 1054. The spread copies, so the first carousel keeps its 10.
 */
const rollup = { LOVE: 42, LIKE: 11, ONE_HUNDRED: 10, SAD: 2 };
const carousels = [
  [
    makePost({
      id: 'b',
      reaction_rollup: rollup,
      current_user_reaction: 'LIKE',
      title: 'She put her shoes on by herself, and nobody had asked her more than once',
    }),
    makePost({ id: 'c', rich_body: [{ text: 'Hello there' }] }),
    makePost({ id: 'e', rich_body: [{ text: 'I am not a long post' }] }),
  ],
  [
    makePost({
      id: 'b',
      reaction_rollup: { ...rollup, ONE_HUNDRED: 999 },
      current_user_reaction: 'ONE_HUNDRED',
    }),
    makePost({ id: 'c', rich_body: [{ text: 'short post' }] }),
    makePost({ id: 'd', rich_body: [{ text: 'another short post' }] }),
  ],
];

/**
 * texturePattern comes after the spread, so it wins over whatever makeGroup sets. The first group
 * keeps the default name; the second one's name is what the GroupCarousel story waits for.
 */
const groups = [
  { ...makeGroup({ id: '1' }), texturePattern: 'round_backpack_pattern' },
  { ...makeGroup({ id: '2', name: 'Some group' }), texturePattern: 'wavy_backpack_pattern' },
  { ...makeGroup({ id: '3', name: 'Some other group' }), texturePattern: 'vertical_wavy_backpack_pattern' },
];

/**
 * A title also serves as the card's key and id below, so no two cards may share one.
 */
const guideCards = [
  {
    title: 'Find the right fidget!',
    description: 'Some hands think better when they’re busy. Try a few tools, and keep what helps you listen.',
    color: theme.colorStaticPeachTint,
  },
  {
    title: 'Perceive the world!',
    description: 'Tools that make sounds softer, lights dimmer, and print larger.',
    color: theme.colorStaticScarletTint,
  },
];

const tip: SimplifiedPrompt = {
  id: '1',
  type: 'prompt',
  title: 'Break down tasks',
  body: '“Clean your room” is ten jobs in one. Name the first one: “Put the cups in the sink.” Then stop and say thanks.',
  numComments: 0,
  numReactions: 0,
  reaction_rollup: {},
  tags: ['ADHD'],
};

/**
 * Returns the handler instead of running it: press('Card pressed') is evaluated during render, and
 * the alert opens when the inner function is called.
 */
const press = (title: string) => () => showAlert(title);

/**
 * Spread into the rows that need all five. CardArticleTeaser and ResourceGuideCardsComponent set a
 * shorter list of their own.
 */
const around = { store: true, graphql: true, siteSection: true, testableNow: true, fullScreenSpinner: true } as const;

export const CardsStoryIndex = storiesIn('Cards', {
  CardArticleTeaser: {
    // Both entries have the same id, since the second copy changes nothing but the image, so the
    // index has to be the key.
    component: () =>
      [article, { ...article, image: '' }].map((shown, index) => (
        <CardArticleTeaser
          key={index}
          article={shown}
          onPress={press('Article press')}
          onPressBookmark={press('bookmark press')}
        />
      )),
    store: true,
    testableNow: true,
    predicates: ['testid:png-mirravel_logo_with_text', 'testId:png-bookmark'],
  },
  ExpertActivityCarousel: {
    component: () => (
      <View style={styles.carousel}>
        <ExpertActivityCarousel activity={TEST_EXPERT_ACTIVITY} />
      </View>
    ),
    ...around,
    predicates: ['Dorrin', 'testId:png-bookmark', 'testId:png-comments'],
  },
  GroupCard: {
    component: () => (
      <CC>
        <View style={styles.group}>
          <GroupCard group={makeGroup({ expert: false })} />
        </View>
      </CC>
    ),
    ...around,
  },
  GroupCarousel: {
    component: () => (
      <View style={styles.carousel}>
        <GroupCarouselModule header="Most active groups" groups={groups} />
      </View>
    ),
    ...around,
    predicates: ['Some group'],
  },
  PostCard: {
    // Keyed by index because the first two posts share the id 'b', and React needs keys that
    // differ among siblings.
    component: () => (
      <ScrollView scrollEnabled={false}>
        <CC>
          {posts.map((post, index) => (
            <View key={index} style={styles.card}>
              <PostCard content={post} />
              <Empty />
            </View>
          ))}
        </CC>
      </ScrollView>
    ),
    ...around,
    predicates: ['Dorrin the expert', 'Dorrin', other, 'testId:png-bookmark', 'testId:png-comments'],
  },
  PostCardCarousel: {
    component: () =>
      carousels.map((shown, index) => (
        <View key={index} style={styles.carousel}>
          <PostCardCarousel posts={shown} />
        </View>
      )),
    ...around,
    predicates: ['Dorrin', 'short post', 'testId:png-bookmark', 'testId:png-comments'],
  },
  ResourceGuideCardsComponent: {
    component: () => (
      <View style={styles.guides}>
        {guideCards.map((card) => (
          <ResourceGuideCard
            key={card.title}
            id={card.title}
            links={[]}
            expanded
            onPress={press('Card pressed')}
            {...card}
          />
        ))}
      </View>
    ),
    store: true,
    predicates: ['Find the right fidget!', 'testId:png-saw'],
  },
  TipPostCard: {
    // The second prompt gets its own id, and its numReactions agrees with its rollup: LOVE 1 +
    // ONE_HUNDRED 3 = 4. These overrides must follow the spread of tip, or its zero counts would
    // win.
    component: () => (
      <View style={styles.tips}>
        <TipPostCard prompt={tip} color={theme.colorStaticOchreTint} />
        <TipPostCard
          prompt={{
            ...tip,
            id: '2',
            title: 'Break down tasks with a large title',
            numComments: 12,
            numReactions: 4,
            current_user_reaction: 'LOVE',
            reaction_rollup: { LOVE: 1, ONE_HUNDRED: 3 },
          }}
          color={theme.colorStaticDarkblueLite}
        />
      </View>
    ),
    ...around,
    predicates: ['testId:png-saw', 'testId:png-three_dots_small'],
  },
});

/**
 * May stand below the rows because only their component functions read it, after the module has
 * loaded. Reading styles outside a function further up would throw, as a const has no value before
 * its line has run.
 */
const styles = StyleSheet.create({
  card: { width: '100%' },
  group: { width: theme.scale240, height: 250 },
  carousel: { marginTop: theme.sizeSpacer5 },
  guides: { gap: theme.sizeSpacer4, padding: theme.sizeSpacer4 },
  tips: { flex: 1, justifyContent: 'space-between', marginHorizontal: 20, marginVertical: 40 },
});
