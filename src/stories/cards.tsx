import { ScrollView, StyleSheet, View } from 'react-native';
import { CardArticleTeaser } from '@/cards/article/CardArticleTeaser';
import { PostCard } from '@/cards/post/PostCard';
import { TipPostCard } from '@/cards/prompt/TipPostCard';
import type { SimplifiedPrompt } from '@/data/prompt/promptMapper';
import { Empty } from '@/design/layout';
import { theme } from '@/design/theme';
import { makeArticle } from '@/devtools/records/articles';
import { makePost } from '@/devtools/records/posts';
import { showAlert } from '@/platform/alert';
import { CC, storiesIn } from './storyInfo';

const article = makeArticle({
  id: 'expert_article_1',
  title: 'Ten small ways to make the morning a little bit easier',
});
const other = 'Another short post, but with some values in it that might be interesting.';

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

const press = (title: string) => () => showAlert(title);

export const CardsStoryIndex = storiesIn('Cards', {
  CardArticleTeaser: {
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
  PostCard: {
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
    testableNow: true,
    store: true,
    graphql: true,
    siteSection: true,
    fullScreenSpinner: true,
    predicates: ['Dorrin the expert', 'Dorrin', other, 'testId:png-bookmark', 'testId:png-comments'],
  },
  TipPostCard: {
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
    store: true,
    graphql: true,
    siteSection: true,
    predicates: ['testId:png-saw', 'testId:png-three_dots_small'],
  },
});

const styles = StyleSheet.create({
  card: { width: '100%' },
  tips: { flex: 1, justifyContent: 'space-between', marginHorizontal: 20, marginVertical: 40 },
});
