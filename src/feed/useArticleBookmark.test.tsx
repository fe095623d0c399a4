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

test.each<[what: string, meanwhile: () => Promise<unknown>]>([
  ['saved on another device meanwhile', () => control('members/maya', { savedArticles: [articleId] })],
  ['whose first answer gets lost', () => control('rules', { operation: 'BookmarkArticle', times: 1, cut: true })],
])('an article %s is saved in the end, as the button says', async (_, meanwhile) => {
  await control('reset', {});
  const app = await renderAs('maya', async (client) => {
    await client.query({ query: ARTICLE_QUERY, variables: { articleId } });
    return <Bookmark />;
  });
  await meanwhile();
  fireEvent.press(await screen.findByText('Not saved'));
  await app.settle(100);
  await screen.findByText('Saved to your list!');
  screen.getByText('Saved');
  const { data } = await app.client.query({
    query: ARTICLE_QUERY,
    variables: { articleId },
    fetchPolicy: 'no-cache',
  });
  expect(data?.article?.bookmark).toBeTruthy();
});
