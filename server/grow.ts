/*
 * Enlarges a community for tests of long lists, writing the new posts and a few comments for each
 * straight into the given world.
 */
import type { Comment } from './records';
import { addComment, type World } from './world';

const COMMENTS_PER_POST = 3;

/** Adds copies of the community's own posts, older than all others, until there are so many. Always the same ones. */
export function grow(world: World, posts: number) {
  // Earlier copies are left out, so a second call copies from the originals again.
  const originals = [...world.posts.values()].filter(
    ({ id, type }) => !id.startsWith('grown-') && type !== 'INTRODUCTION',
  );
  const oldest = Math.min(...[...world.posts.values()].map(({ created_at }) => Date.parse(created_at)));
  const authors = [...world.members.keys()];
  for (let count = world.posts.size, step = 1; count < posts; count++, step++) {
    const original = originals[count % originals.length]!;
    const id = `grown-${count}`;
    // Each copy is 90 minutes older than the one before: the third is 270 minutes older than the
    // oldest post at the start.
    const at = new Date(oldest - step * 90 * 60_000).toISOString();
    const copy = {
      id,
      created_at: at,
      updated_at: at,
      counts: { ...original.counts },
      reactions: new Map(original.reactions),
    };
    world.posts.set(id, { ...original, ...copy });
    (world.replies.get(original.id) ?? []).slice(0, COMMENTS_PER_POST).forEach((comment, place) => {
      const reply: Comment = {
        ...comment,
        ...copy,
        id: `${id}-${place}`,
        parentId: id,
        counts: {},
        reactions: new Map(),
      };
      // With 12 authors, comment 2 of post 40 goes to author 42 % 12 = 6.
      addComment(world, { ...reply, authorId: authors[(count + place) % authors.length]! });
    });
  }
  return world.posts.size;
}
