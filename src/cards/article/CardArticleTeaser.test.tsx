import { fireEvent, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { Text } from 'react-native';
import { makeArticle } from '@/devtools/records/articles';
import { renderAs } from '@test/app';
import { CardArticleTeaser } from './CardArticleTeaser';

test('the button and the screen reader’s action both go by the member’s last choice', async () => {
  const save = jest.fn();
  const Card = () => {
    const [isBookmarked, setBookmarked] = useState(true);
    return (
      <>
        <Text onPress={() => setBookmarked(false)}>Take off</Text>
        <CardArticleTeaser article={makeArticle({ id: 'a', isBookmarked })} onPress={() => {}} onPressBookmark={save} />
      </>
    );
  };
  await renderAs('maya', <Card />);
  const actByName = () => {
    const card = screen.getByTestId('post-card');
    fireEvent(card, 'accessibilityAction', { nativeEvent: { actionName: 'magicTap' } });
    return card.props.accessibilityActions[0].label;
  };
  expect(actByName()).toBe('Un-Bookmark this article');
  fireEvent.press(screen.getByText('Take off'));
  expect(actByName()).toBe('Bookmark this article');
  fireEvent.press(screen.getByRole('button', { name: 'Bookmark this article' }));
  expect(save.mock.calls).toEqual([
    ['a', 'unbookmark'],
    ['a', 'bookmark'],
    ['a', 'bookmark'],
  ]);
});
