import { fireEvent, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { useArticle } from '@/cards/article/ArticleHooks';
import { ARTICLE_QUERY } from '@/data/article/articleDocuments';
import { control, renderAs } from '@test/app';
import { useArticleBookmark } from './useArticleBookmark';

const articleId = 'staying-calm';

function Bookmark() {
  const { article } = useArticle(articleId);
  const { bookmarkOrUnbookmarkArticle } = useArticleBookmark();
  const isSaved = !!article?.isBookmarked;
  const onPress = () => bookmarkOrUnbookmarkArticle(articleId, isSaved ? 'unbookmark' : 'bookmark');
  return <Text onPress={onPress}>{isSaved ? 'Saved' : 'Not saved'}</Text>;
}

test.each<[what: string, meanwhile: () => Promise<unknown>, presses: number]>([
  ['saved on another device meanwhile', () => control('members/maya', { savedArticles: [articleId] }), 1],
  [
    'saved by a press whose answer was lost',
    () => control('rules', { operation: 'BookmarkArticle', times: 1, cut: true }),
    2,
  ],
])('an article %s is saved in the end, as the button says', async (_, meanwhile, presses) => {
  await control('reset', {});
  const app = await renderAs('maya', async (client) => {
    await client.query({ query: ARTICLE_QUERY, variables: { articleId } });
    return <Bookmark />;
  });
  await meanwhile();
  for (let press = 0; press < presses; press++) {
    fireEvent.press(await screen.findByText('Not saved'));
    await app.settle(100);
  }
  await screen.findByText('Saved to your list!');
  screen.getByText('Saved');
  const { data } = await app.client.query({
    query: ARTICLE_QUERY,
    variables: { articleId },
    fetchPolicy: 'no-cache',
  });
  expect(data?.article?.bookmark).toBeTruthy();
});
