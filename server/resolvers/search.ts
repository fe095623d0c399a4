import { readablePosts, type Context, type Statuses } from '../community';
import { page, type PageArgs } from '../lists';

type SearchArgs = PageArgs & { q: string; status?: Statuses };

/** Phones write apostrophes in two ways. */
const plain = (text: string) => text.toLowerCase().replaceAll('’', "'");

/** Tests whether the texts contain all words of the search, in any order. */
function matches(q: string) {
  const words = plain(q).split(/\s+/).filter(Boolean);
  return (...texts: (string | undefined)[]) => {
    const text = plain(texts.join(' '));
    return words.length > 0 && words.every((word) => text.includes(word));
  };
}

export const search = {
  Query: {
    searchPosts(_: unknown, { q, status, ...args }: SearchArgs, context: Context) {
      const fits = matches(q);
      return page(
        readablePosts(context, status).filter(({ title, body }) => fits(title, body)),
        args,
      );
    },
    searchGroups(_: unknown, { q, ...args }: SearchArgs, { world }: Context) {
      const fits = matches(q);
      return page(
        [...world.groups.values()].filter((group) => fits(group.name, group.short_description, group.description)),
        args,
      );
    },
    searchTopics(_: unknown, { q, ...args }: SearchArgs, { world }: Context) {
      const fits = matches(q);
      return page(
        [...world.topics.values()].filter(({ name }) => fits(name)),
        args,
      );
    },
  },
};
