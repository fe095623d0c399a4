/*
 * Puts together the home screen's lists: top conversations, the journey feed and the sections of
 * the simplified feed. Posts start from `readablePosts`, so the sections hold only what the member
 * may read. The overview of sections and the queries for a single section share the same helpers,
 * so further pages continue the list that the overview began.
 */
import { articlesFor } from './article';
import { guideCards } from './guideCard';
import { homeFeed, journeyOf } from './homeFeed';
import { commentTotal } from './text';
import { tipsFor } from './tip';
import { expertsIn } from './post';
import { readablePosts, type Context } from '../community';
import { mostEngaging, page, type PageArgs } from '../lists';
import type { Post } from '../records';

/** The three kinds of posts on the home feed. */
const postsOf: Record<string, (post: Post, isByExpert: boolean) => boolean> = {
  // The three tests exclude each other: introductions have their own section whoever wrote them,
  // and other posts are split by whether the author is an expert.
  EXPERT: ({ type }, isByExpert) => isByExpert && type !== 'INTRODUCTION',
  COMMUNITY: ({ type }, isByExpert) => !isByExpert && type !== 'INTRODUCTION',
  INTRODUCTION: ({ type }) => type === 'INTRODUCTION',
};

/**
 * An unknown section gives an empty list, not an error. The author of each post must still be
 * among the members.
 */
function sectionPosts(section: string, context: Context) {
  const { members } = context.world;
  return readablePosts(context).filter((post) => postsOf[section]?.(post, members.get(post.authorId)!.is_expert));
}

/** A guide after each two articles. */
function resources(context: Context) {
  // `splice` takes guides off this list as they are placed, and those left over follow at the end.
  // Five articles and four guides give A1 A2 G1 A3 A4 G2 A5 G3 G4; once the guides run out,
  // articles simply follow each other.
  const guides = guideCards(context);
  const mixed = articlesFor(context).flatMap((article, place) =>
    place % 2 ? [article, ...guides.splice(0, 1)] : [article],
  );
  return [...mixed, ...guides];
}

const FIRST_PAGE = { limit: 5 };

export const feed = {
  TopConversations: {
    // A conversation is the post itself under another type; the prefix keeps its id apart from the
    // post's.
    id: ({ id }: Post) => `conversation-${id}`,
    top_conversation_title: ({ title }: Post) => title,
    num_comments: (post: Post, _: unknown, context: Context) => commentTotal(post, context),
    has_expert_engagement: (post: Post, _: unknown, { world }: Context) => expertsIn(post, world).length > 0,
    deleted: () => false,
    post: (post: Post) => post,
  },
  Query: {
    topConversations(_: unknown, args: PageArgs, context: Context) {
      // Posts without a title are left out, because the title is what a conversation shows.
      const titled = readablePosts(context).filter(({ title, type }) => title && type !== 'INTRODUCTION');
      return page(mostEngaging(context, titled, 30), args);
    },
    homeFeedApi(_: unknown, { feed: asked, ...args }: PageArgs & { feed?: string | null }, context: Context) {
      // Without a feed in the request, the member's own journey decides, and `meta` reports which
      // one was used.
      const journey = asked ?? journeyOf(context.me);
      return { meta: { feed: journey }, ...page(homeFeed(journey, context), args, 15) };
    },
    // The sections come in a fixed order: the kinds of posts as listed in `postsOf`, then
    // resources and tips, each with its first five entries.
    simplifiedFeed: (_: unknown, __: unknown, context: Context) => ({
      sections: [
        ...Object.keys(postsOf).map((section) => ({ section, ...page(sectionPosts(section, context), FIRST_PAGE) })),
        { section: 'RESOURCES', ...page(resources(context), FIRST_PAGE) },
        { section: 'TIPS', ...page(tipsFor(context), FIRST_PAGE) },
      ],
    }),
    homeFeedPosts: (_: unknown, { filter, ...args }: PageArgs & { filter: string }, context: Context) => ({
      filter,
      ...page(sectionPosts(filter, context), args),
    }),
    homeFeedResources: (_: unknown, args: PageArgs, context: Context) => ({
      section: 'RESOURCES',
      ...page(resources(context), args),
    }),
  },
};
