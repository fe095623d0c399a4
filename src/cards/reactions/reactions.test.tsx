/*
 * Checks that a reaction shows the same on all cards of an item, both right after the tap and once
 * the server has answered. `Card` joins the real hooks to the footer, `press` taps it, and `shown`
 * turns what the cards display into one line of text that can be compared. Each test first resets
 * the test server, then renders as a member; the table test sets its rules only after the first
 * check. The last test follows a reaction to a comment or reply up to the post's total and into
 * analytics.
 */
import { fireEvent, screen, within } from '@testing-library/react-native';
import { Text, View } from 'react-native';
import type { SimplifiedPost } from '@/data/post/postMapper';
import { control, loadComment, loadPost, renderAs } from '@test/app';
import type { ContentItem } from '../item/contentItem';
import { useHasReaction, useOnUpdatePost } from '../item/heldRecord';
import { ReactionFooter } from './ReactionFooter';
import { useOnLike } from './useOnLike';

/**
 * `item` is what gets the reaction, while the total is read from `post`. For a comment the two
 * differ, which lets a test see both counts on one card. The two plain texts call `onLike`
 * directly, so a test can give the same heart twice or take back a reaction that was never given;
 * the footer's own buttons would toggle instead.
 */
function Card({ item, post }: { item: ContentItem; post: SimplifiedPost }) {
  const { reaction, reaction_rollup } = useHasReaction(item);
  const { onLike } = useOnLike(item);
  return (
    <View testID={item.type}>
      <ReactionFooter reaction={reaction} reactionRollup={reaction_rollup} onEmojiPressed={onLike} />
      <Text onPress={() => onLike('red_heart')}>Give a heart</Text>
      <Text onPress={() => onLike()}>Take back</Text>
      <Text>{useOnUpdatePost(post).numReactions} in all</Text>
    </View>
  );
}

const POST_ID = 'p-three-math-problems';

/**
 * Taps the first card only; the others must follow through the cache. The pattern is anchored at
 * the start because a label may go on with its count, as in “Heart, 3”. If no button matches, the
 * label is looked up as text, which finds “Give a heart” and “Take back”.
 */
const press = (type: string, label: string) => {
  const card = within(screen.getAllByTestId(type)[0]!);
  fireEvent.press(card.queryByRole('button', { name: new RegExp(`^${label}`) }) ?? card.getByText(label));
};

/** The reactions that all cards of one item show. They must be the same. */
function shown(type: string) {
  const [first, ...others] = screen.getAllByTestId(type).map((card) => {
    const buttons = within(card).getAllByRole('button');
    // The exclamation mark stands for the selected button, so a wrong selection fails the
    // comparison just as a wrong count does.
    const labels = buttons.map(
      ({ props }) => props.accessibilityLabel + (props.accessibilityState.selected ? '!' : ''),
    );
    // JSX keeps the number and “ in all” as separate children, so the first child is the bare
    // total.
    return [...labels, within(card).getByText(/in all/).props.children[0]].join(' | ');
  });
  others.forEach((other) => expect(other).toBe(first));
  return first;
}

/**
 * The last number is the post's total, not the sum of the buttons.
 */
const before = 'Heart, 3 | Thumbs Up | Hundred Points Symbol | Crying Face, 1 | 15';
const withHeart = 'Heart, 4! | Thumbs Up | Hundred Points Symbol | Crying Face, 1 | 16';
/**
 * Reached by way of the heart: it goes 3, 4, 3, the tear 1, 2, and the total 15, 16, 16, since
 * replacing a reaction adds nothing.
 */
const withTear = 'Heart, 3 | Thumbs Up | Hundred Points Symbol | Crying Face, 2! | 16';
/**
 * The delay outlasts the short `settle(2)` after a tap but ends within `settle(150)`, so `atOnce`
 * is checked before the refusal and `then` after it.
 */
const refuse = (operation: string) => ({ operation, delay: 60, error: 'Not now' });
/**
 * The server answers that it removed nothing. The card must still end without the heart.
 */
const saysNone = { operation: 'RemoveReaction', set: { 'data.removeReaction': false } };
const late = { operation: 'CreateReaction', times: 1, delay: 60 };

// `atOnce` and `then` differ only where the last change is refused: a refused heart falls back to
// `before`, a refused removal to `withHeart`. If only the first of two is refused, the second one
// must survive the undoing.
test.each<[what: string, taps: string[], rules: object[], atOnce: string, then: string]>([
  ['a reaction', ['Heart'], [], withHeart, withHeart],
  ['another one', ['Heart', 'Crying Face'], [], withTear, withTear],
  ['the same one twice', ['Give a heart', 'Give a heart'], [], withHeart, withHeart],
  ['taken back', ['Heart', 'Heart'], [], before, before],
  ['taken back where none was', ['Take back'], [], before, before],
  ['taken back once more', ['Heart', 'Heart'], [saysNone], before, before],
  ['refused', ['Heart'], [refuse('CreateReaction')], withHeart, before],
  ['its removal refused', ['Heart', 'Heart'], [refuse('RemoveReaction')], before, withHeart],
  [
    'the first of two refused',
    ['Heart', 'Crying Face'],
    [{ ...refuse('CreateReaction'), times: 1 }],
    withTear,
    withTear,
  ],
  ['the first of two answered late', ['Heart', 'Crying Face'], [late], withTear, withTear],
])('%s: all cards of the post agree, at once and for good', async (_, taps, rules, atOnce, then) => {
  await control('reset', {});
  const app = await renderAs('maya', async (client) => {
    const post = await loadPost(client, POST_ID);
    // Two cards of one post, so that `shown` has something to compare.
    return [1, 2].map((card) => <Card key={card} item={post} post={post} />);
  });
  expect(shown('post')).toBe(before);
  await control('rules', rules);
  for (const tap of taps) {
    press('post', tap);
    await app.settle(2);
  }
  expect(shown('post')).toBe(atOnce);
  await app.settle(150);
  expect(shown('post')).toBe(then);
  // Skips the cached post, so the numbers checked next come from the server and not from the local
  // edit.
  await loadPost(app.client, POST_ID, 'network-only'); // the server agrees
  await app.settle(2);
  expect(shown('post')).toBe(then);
});

test.each([
  ['comment', 'c-three-math-problems-1', { comment_id: 'c-three-math-problems-1' }],
  [
    'reply',
    'c-three-math-problems-2-1',
    { comment_id: 'c-three-math-problems-2', reply_id: 'c-three-math-problems-2-1' },
  ],
])('a reaction to a %s counts for the post too, and all who follow reactions are told', async (_, id, ids) => {
  await control('reset', {});
  const app = await renderAs('maya', async (client) => {
    // The post must be loaded too, since its total is checked, and for a reply also the comment
    // above it: the path from the item up to the post is read from the cache.
    const [post, comment] = [await loadPost(client, POST_ID), await loadComment(client, id)];
    if (comment.parent_type === 'Comment') await loadComment(client, comment.parentId);
    return <Card item={comment} post={post} />;
  });
  press('comment', 'Heart');
  await app.settle();
  expect(shown('comment')).toMatch(/^Heart, 1! .* 16$/);
  expect(app.recorded).toEqual([expect.objectContaining({ event_type: 'reaction', post_id: POST_ID, ...ids })]);
  const reactionPostLink = `http://localhost/community-app/comments/${id}`;
  expect(app.iterable.trackEvent).toHaveBeenCalledWith(
    'reaction',
    expect.objectContaining({ reactionOn: id, reactionPostLink }),
  );

  // A switch from heart to tear leaves the total at 16. The second press on the tear removes it,
  // which brings the total back to 15.
  press('comment', 'Crying Face');
  await app.settle();
  expect(shown('comment')).toMatch(/ 16$/);
  press('comment', 'Crying Face');
  await app.settle();
  expect(shown('comment')).toMatch(/^Heart \| .* 15$/);
});
