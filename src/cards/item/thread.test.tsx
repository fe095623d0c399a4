/*
 * Checks that `useParent` follows its argument when a mounted component moves on to another
 * comment. The component calls the hook twice, for the comment and for its parent, and prints both
 * ids; a press swaps a reply for a comment directly on a post.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { Text } from 'react-native';
import type { SimplifiedComment } from '@/data/comment/commentMapper';
import { loadComment, renderAs } from '@test/app';
import { useParent } from './thread';

function Parents({ comments }: { comments: SimplifiedComment[] }) {
  const [index, setIndex] = useState(0);
  const parent = useParent(comments[index]);
  return <Text onPress={() => setIndex(index + 1)}>{`under ${parent?.id} under ${useParent(parent)?.id}`}</Text>;
}

test('a card that goes on to another comment finds that one’s parents', async () => {
  const ids = ['c-three-math-problems-1-1', 'c-five-words-1'];
  const app = await renderAs('maya', async (client) => (
    <Parents comments={await Promise.all(ids.map((id) => loadComment(client, id)))} />
  ));
  await app.settle();
  fireEvent.press(screen.getByText('under c-three-math-problems-1 under p-three-math-problems'));
  await app.settle();
  // The parent is now a post, which has no parent itself. An id left over from the reply would
  // show up here.
  screen.getByText('under p-five-words under undefined');
});
