/*
 * Resolves a member's notices and the records they are about, and marks them as seen when the list
 * is fetched.
 */
import { find, type Context } from '../community';
import { page, type PageArgs } from '../lists';
import { notices } from '../notify';
import type { Notice } from '../records';

/**
 * Maps the type named in a notice to the collection of `world` that holds its subject.
 */
const subjects = { Post: 'posts', Comment: 'comments', Group: 'groups' } as const;

export const notification = {
  Notification: {
    by2: ({ by }: Notice, _: unknown, { world }: Context) => world.members.get(by),
    // One actor is left out of the count: 3 actors and 2 others give 4.
    rollup: ({ actors, others }: Notice) => ({ count: actors.size - 1 + others }),
    subject: ({ subject_type, subjectId }: Notice, _: unknown, { world }: Context) =>
      find<object>(world[subjects[subject_type as keyof typeof subjects]], subjectId, 'subject'),
  },
  Query: {
    /** Asking for the list marks everything as seen: the app sends nothing else for that. */
    userNotifications(_: unknown, args: PageArgs, context: Context) {
      const found = page(notices(context, context.me), args);
      // Goes through the member's whole list, so notices on other pages count as seen too.
      for (const notice of context.me.notifications) notice.unseen = false;
      return found;
    },
  },
};
