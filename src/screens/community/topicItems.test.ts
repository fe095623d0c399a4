import type { SimplifiedArticle } from '@/data/article/articleMapper';
import type { SimplifiedPost } from '@/data/post/postMapper';
import type { YourTopicModule } from '@/data/topic/topicMapper';
import { findActivity } from './topicItems';

test.each([
  ['an expert of the organisation', true, 'abcde', 'xyz', 'abcd'],
  ['one from outside', false, 'abcde', 'xyz', 'abcdxy'],
  ['one who has written little', true, 'a', 'vwxyz', 'avwx'],
  ['posts that come twice', true, 'aab', 'x', 'abx'],
  ['nothing', false, '', '', ''],
])('%s', (_, is_internal_expert, posts, articles, shown) => {
  const activity = findActivity({
    expert: { is_internal_expert },
    expert_posts: Array.from(posts).map((id) => ({ id }) as SimplifiedPost),
    expert_articles: Array.from(articles).map((id) => ({ id }) as SimplifiedArticle),
  } as YourTopicModule);
  const ids = activity.map((item) =>
    item.type === 'Post' ? item.post.id : item.type === 'article' && item.article.id,
  );
  expect(ids.join('')).toBe(shown);
});
