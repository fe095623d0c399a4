import { act, fireEvent, screen } from '@testing-library/react-native';
import { makeArticle } from '@/devtools/records/articles';
import { appLifecycleActions } from '@/store/appLifecycle/appLifecycle';
import { renderCards } from '../content/renderCards';
import { CardArticleTeaser } from './CardArticleTeaser';

test('the button and the screen reader’s action both go by the member’s last choice', async () => {
  const article = makeArticle({ id: 'a', isBookmarked: true });
  const save = jest.fn();
  const app = await renderCards('maya', async () => (
    <CardArticleTeaser article={article} onPress={() => {}} onPressBookmark={save} />
  ));
  const actByName = () => {
    const card = screen.getByTestId('post-card');
    fireEvent(card, 'accessibilityAction', { nativeEvent: { actionName: 'magicTap' } });
    return card.props.accessibilityActions[0].label;
  };
  expect(actByName()).toBe('Un-Bookmark this article');
  const unsave = appLifecycleActions.didBookmarkOrUnbookmarkArticle({ articleId: 'a', bookmarked: false });
  act(() => void app.store.dispatch(unsave));
  expect(actByName()).toBe('Bookmark this article');
  fireEvent.press(screen.getByRole('button', { name: 'Bookmark this article' }));
  expect(save.mock.calls).toEqual([
    ['a', 'unbookmark'],
    ['a', 'bookmark'],
    ['a', 'bookmark'],
  ]);
});
