/*
 * Assembles the 'Components' suite: three other modules supply rows as plain objects, which are
 * spread into one index ahead of the rows written here. Rows with equal names would silently
 * replace one another, the later one winning, so a new row needs a name that none of these sources
 * uses. The handlers do nothing, as the stories are there to show how things look.
 */
import type { ComponentProps } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { ReactionFooter } from '@/cards/reactions/ReactionFooter';
import { PostCardSimpleComponent } from '@/cards/post/PostCardSimple';
import { Empty } from '@/design/layout';
import { FullScrenSpinnerDoomed } from '@/design/spinner/FullScrenSpinnerDoomed';
import { theme } from '@/design/theme';
import { makeUser } from '@/devtools/records/people';
import { makePost, TEST_POST } from '@/devtools/records/posts';
import { HomeHeader } from '@/headers/home/HomeHeader';
import { Update } from '@/screens/app/update/UpdateModal';
import { communityWidgets } from './communityWidgets';
import { exerciseWidgets } from './exerciseWidgets';
import { ratings } from './ratings';
import { storiesIn } from './storyInfo';

/**
 * What both footers have in common. The label is built from the same numComments that is passed
 * beside it, so the two can't disagree.
 */
const footer = {
  text: `View ${TEST_POST.numComments} comments`,
  numComments: TEST_POST.numComments,
  onCardPress: () => {},
  onEmojiPressed: () => {},
  onReply: () => {},
};

/**
 * Omits scrolled from the type, so a use of this object that forgets to set it doesn't compile.
 * The story draws the header once with false and once with true.
 */
const header: Omit<ComponentProps<typeof HomeHeader>, 'scrolled'> = {
  selectedTab: 'FOR_YOU',
  title: 'Welcome back, Maya',
  badge: '9',
  rightIcon: 'union',
  rightEndIcon: 'search',
  onTabPress: () => {},
  onRightPress: () => {},
  onRightEndPress: () => {},
};

/**
 * Appears in two roles: as a commenter, where the whole record is passed, and as an author, where
 * the id is enough.
 */
const expert = makeUser({ id: 'mock-user-14', is_expert: true, expert_display_name: 'Mock Expert, DR' });

/**
 * The order matters: the story turns on isSimplifiedHomeEnabled by position, for the second post.
 */
const simplePosts = [
  makePost({ title: 'I am an expert, here is what I think.' }),
  makePost({ title: 'Short title', experts_commented: [expert] }),
  makePost({ title: 'Short title', createdById: expert.id }),
  makePost({
    title: 'She asked for help before the tears came. I don’t think that has ever happened in this house.',
    createdById: 'mock-user-02',
    numReactions: 1234,
    has_expert_engagement: false,
  }),
];

export const ComponentsStoryIndex = storiesIn('Components', {
  ...communityWidgets,
  ...exerciseWidgets,
  ...ratings,
  FullScreenSpinner: { component: () => <FullScrenSpinnerDoomed spinnerBackgroundColor="colorStaticPeachTint" /> },
  HomeTabHeader: {
    // Both states on one page, each on its own background, with scrolled as the only difference in
    // props.
    component: () => (
      <>
        <View style={styles.tall}>
          <HomeHeader {...header} scrolled={false} />
        </View>
        <View style={styles.short}>
          <HomeHeader {...header} scrolled />
        </View>
      </>
    ),
    siteSection: true,
    graphql: true,
    store: true,
    predicates: ['testId:png-union', 'testId:png-search'],
  },
  PostCardSimple: {
    // index === 1 picks the post an expert has commented on. Inserting a post before it would move
    // the flag to another one.
    component: () => (
      <ScrollView>
        {simplePosts.map((post, index) => (
          <View key={index} style={styles.simple}>
            <PostCardSimpleComponent post={post} isSimplifiedHomeEnabled={index === 1} />
          </View>
        ))}
      </ScrollView>
    ),
    store: true,
    graphql: true,
    siteSection: true,
    testableNow: true,
  },
  ReactionFooter: {
    // The member's own reaction is a key of the rollup in both footers. In the first it is not the
    // largest count (ONE_HUNDRED 999 against LOVE 1090), in the second it is (LIKE 999).
    component: () => (
      <View style={styles.page}>
        <View style={styles.footers}>
          <ReactionFooter
            {...footer}
            reactionRollup={{ SAD: 8, LIKE: 7, LOVE: 1090, ONE_HUNDRED: 999, CELEBRATE: 4, SUPPORT: 10 }}
            reaction="ONE_HUNDRED"
          />
          <Empty />
          <ReactionFooter
            {...footer}
            reactionRollup={{ SAD: 234, LIKE: 999, LOVE: 4, ONE_HUNDRED: 52, CELEBRATE: 4, SUPPORT: 10 }}
            reaction="LIKE"
            hasExpertEngagement
          />
        </View>
      </View>
    ),
    predicates: ['testId:png-comments'],
  },
  Update: { component: () => <Update onUpdate={() => {}} />, store: true, graphql: true },
});

const styles = StyleSheet.create({
  page: { height: '100%', backgroundColor: theme.colorStaticWhite },
  tall: { marginTop: 30, backgroundColor: theme.colorBackgroundPageCreamLite },
  short: { marginTop: 30, backgroundColor: theme.colorStaticWhite },
  simple: { margin: 20 },
  footers: { width: 300 },
});
