/*
 * Serves the articles from the JSON content, which is loaded once and shared by all requests.
 * Lists keep the order of that content, except for saved articles, which follow the time of
 * saving. Bookmarks live in the member's `savedArticles`, which maps an article's id to that time;
 * the mutation changes it and the `bookmark` field reads it.
 */
import articles from '../content/articles.json';
import { refuse, type Context } from '../community';
import { page, type PageArgs } from '../lists';

export type Article = (typeof all)[number];

/** Newest first. */
const all = articles.map((article) => ({ __typename: 'Article' as const, ...article }));
const known = new Map(all.map((article) => [article.id, article]));

export const findArticle = (id: string) => known.get(id);
export const articleAt = (path: string) => all.find((article) => article.path === path);
/**
 * Filters the full list instead of looking up each topic, so an article with several matching
 * topics appears once and the order is kept.
 */
export const articlesAbout = (topicIds: Iterable<string>) => {
  const ids = new Set(topicIds);
  return all.filter(({ topics }) => topics.some((id) => ids.has(id)));
};
/** Articles on the member's topics come first. */
export const articlesFor = ({ me }: Context) => [...new Set([...articlesAbout(me.topics), ...all])];

const one = (id: string) => findArticle(id) ?? refuse(`There is no article with the id "${id}".`);

export const article = {
  Article: {
    slug: ({ id }: Article) => id,
    url: ({ path }: Article, _: unknown, { origin }: Context) => origin + path,
    headerImage: ({ picture }: Article, _: unknown, { origin }: Context) => ({
      url: `${origin}/pictures/${picture}_wide.png`,
    }),
    // Without a bookmark the time is undefined, and so is the answer.
    bookmark({ id }: Article, _: unknown, { me }: Context) {
      const created_at = me.savedArticles.get(id);
      return created_at && { created_at };
    },
  },
  Query: {
    article: (_: unknown, { id }: { id: string }) => one(id),
    newAtMirravel: (_: unknown, args: PageArgs) => page(all, args),
    savedArticles(_: unknown, args: PageArgs, { me }: Context) {
      // The times are ISO strings in UTC, so comparing them as text puts the latest first.
      const saved = [...me.savedArticles].sort(([, a], [, b]) => (a < b ? 1 : -1));
      return page(
        saved.map(([id]) => one(id)),
        args,
      );
    },
  },
  Mutation: {
    bookmarkArticle(_: unknown, { articleId }: { articleId: string }, { me }: Context) {
      const found = one(articleId);
      // `delete` returns false if there was nothing to remove, so one mutation serves as a switch:
      // the first call saves the article, the next one removes it.
      if (!me.savedArticles.delete(articleId)) me.savedArticles.set(articleId, new Date().toISOString());
      return found;
    },
  },
};
