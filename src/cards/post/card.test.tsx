import { fireEvent, screen } from '@testing-library/react-native';
import { useContext } from 'react';
import { ActionSheetIOS, Text, View } from 'react-native';
import { loadComment, loadPost, renderAs } from '@test/app';
import { extractFromProps, useAccessibility } from './cardText';
import { ReactionBarContext, ReactionBarProvider } from '../reactions/ReactionBarProvider';
import type { ReactionEmoji } from '../reactions/reactionEmojis';
import { usePostCard } from './usePostCard';

const Card = ({ content }: Parameters<typeof usePostCard>[0]) => {
  const card = usePostCard({ content });
  const { accessibilityLabel } = useAccessibility(extractFromProps({ content }), card.hidden, card.created_by);
  return (
    <View
      accessible
      accessibilityLabel={accessibilityLabel}
      accessibilityActions={card.accessibilityActions}
      onAccessibilityAction={card.onAccessibilityAction}
    />
  );
};

test('cards in a screen reader’s words', async () => {
  const app = await renderAs('maya', async (client) => [
    <Card key="post" content={await loadPost(client, 'p-three-math-problems')} />,
    <Card key="comment" content={await loadComment(client, 'c-five-words-1')} />,
  ]);
  await app.settle();
  screen.getByLabelText(
    /^Maya C\., needs to vent in Raising kids with ADHD, created \d+ \w+ ago, He did the first one/,
  );
  screen.getByLabelText(/^Danielle P\., created \d+ \w+ ago, “I’ve got you/);
});

test('a screen reader’s reaction is given by name, and taken back', async () => {
  const sheet = jest
    .spyOn(ActionSheetIOS, 'showActionSheetWithOptions')
    .mockImplementation(({ options }, choose) => choose(options.indexOf('Heart')));
  const app = await renderAs('maya', async (client) => <Card content={await loadPost(client, 'p-five-words')} />);
  await app.settle();
  const react = async () => {
    fireEvent(screen.getByLabelText(/created/), 'accessibilityAction', { nativeEvent: { actionName: 'magicTap' } });
    await app.settle();
    return screen.getByLabelText(/created/).props.accessibilityActions[1].label;
  };
  expect(await react()).toBe('Remove React, button. Your current reaction is: LOVE');
  expect(await react()).toBe('React, button');
  expect(sheet).toHaveBeenCalledTimes(1);
});

test.each<[string, ReactionEmoji | undefined, ReactionEmoji | undefined]>([
  ['gives it', undefined, 'red_heart'],
  ['changes it', 'crying_face', 'red_heart'],
  ['takes it back', 'red_heart', undefined],
])('choosing a heart in the bar %s', async (_, selected, chosen) => {
  const onEmojiPressed = jest.fn();
  const Like = () => {
    const ask = useContext(ReactionBarContext);
    const layout = { x: 20, y: 400, width: 60, height: 20 };
    return <Text onPress={() => ask({ layout, selected, onEmojiPressed })}>Like</Text>;
  };
  await renderAs(
    'maya',
    <ReactionBarProvider>
      <Like />
    </ReactionBarProvider>,
  );
  fireEvent.press(screen.getByText('Like'));
  fireEvent.press(screen.getByRole('button', { name: 'Heart' }));
  expect(onEmojiPressed.mock.calls).toEqual([[chosen]]);
  expect(screen.queryByRole('button', { name: 'Heart' })).toBeNull();
});
