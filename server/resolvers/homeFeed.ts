/*
 * Builds the home feed by weaving cards into the member's readable posts. `journeyOf` turns the
 * member's answers and time since joining into a journey name, and `homeFeed` looks up the order
 * of kinds for that name in `mixes`. Each kind has a function in `kinds` that makes its cards from
 * the request's context. These are dealt out in turn and then spread between the posts.
 */
import { articlesFor } from './article';
import { guideCards } from './guideCard';
import { newPostsIn } from './group';
import { tipsFor } from './tip';
import { postsIn, readablePosts, type Context } from '../community';
import type { Group, Member } from '../records';

const MONTH_MS = 30 * 86_400_000;

/** Parents who struggle now and those who plan ahead get different feeds, which change after their first month. */
export function journeyOf({ demographic, created_at }: Member) {
  // Members without a parent section share one journey, however long they have been here. Any
  // reason other than planning ahead, even a missing one, counts as critical.
  const parent = demographic?.parent_or_caregiver;
  if (!parent) return 'DEFAULT';
  const mood = parent.why_joriva === 'DOING_OKAY_AND_WANT_TO_PLAN_AHEAD' ? 'CRYSTAL_BALL' : 'CRITICAL';
  return `${mood}_${Date.parse(created_at) > Date.now() - MONTH_MS ? 'EARLY' : 'LATE'}`;
}

/** In this order other items are mixed with the posts. */
const mixes: Record<string, Kind[]> = {
  CRITICAL_EARLY: ['advice', 'tip', 'question', 'guide', 'article', 'move', 'expert', 'moveQuestion'],
  CRITICAL_LATE: ['tip', 'expert', 'article', 'question', 'move', 'guide', 'moveQuestion', 'advice'],
  CRYSTAL_BALL_EARLY: ['guide', 'article', 'advice', 'expert', 'moveQuestion', 'tip', 'move', 'question'],
  CRYSTAL_BALL_LATE: ['article', 'move', 'tip', 'expert', 'guide', 'moveQuestion', 'question', 'advice'],
  DEFAULT: ['article', 'tip', 'expert', 'guide', 'advice', 'question', 'move', 'moveQuestion'],
};
/**
 * Taken from the keys of `kinds`, so a misspelt kind in `mixes` does not compile, and a new kind
 * needs its function there first.
 */
type Kind = keyof typeof kinds;

/**
 * Experts are left out of their own prompts: nobody is invited to ask themselves.
 */
const expertGroups = ({ world, me }: Context) =>
  [...world.groups.values()].filter(({ expertId }) => expertId && expertId !== me.id);
/**
 * The assertion holds because callers pass groups from `expertGroups`, which have an `expertId`.
 */
const expertOf = ({ world }: Context, { expertId }: Group) => world.members.get(expertId!);

/** Groups for a change in life, such as the step to middle school. */
const changing = ({ world }: Context) =>
  [...world.groups.values()].filter(({ topicIds }) => topicIds.includes('teens'));

const kinds = {
  guide: guideCards,
  tip: tipsFor,
  article: articlesFor,
  // A single fixed card, in an array because `homeFeed` treats every kind as a queue.
  advice: ({ origin }: Context) => [
    {
      __typename: 'AdviceModule',
      id: 'advice',
      title: 'Someone here has been through it too.',
      cta: 'Ask the community!',
      svgUrl: 'advice_module_icon',
      link: `${origin}/community-app/home/select-your-group`,
    },
  ],
  question: (context: Context) =>
    expertGroups(context).map((group) => ({
      __typename: 'ExpertPromptQuestion',
      id: `question-${group.id}`,
      expert: expertOf(context, group),
    })),
  expert: (context: Context) =>
    expertGroups(context).map((group) => ({
      __typename: 'ExpertPromptCarousel',
      id: `expert-${group.id}`,
      expert: expertOf(context, group),
      expert_posts: postsIn(group, context)
        .filter(({ authorId }) => authorId === group.expertId)
        .slice(0, 5),
    })),
  move: (context: Context) =>
    changing(context).map((group) => ({
      __typename: 'TransitionalPeriodCarouselModule',
      id: `move-${group.id}`,
      subtitle: 'Is middle school or high school coming up?',
      group,
      newPostCount: newPostsIn(group, context).length,
      posts: postsIn(group, context).slice(0, 5),
    })),
  moveQuestion: (context: Context) =>
    changing(context).map((group) => ({
      __typename: 'TransitionalPeriodQuestionModule',
      id: `move-question-${group.id}`,
      title: 'A new school is a big step.',
      subtitle: 'Ask parents who have just been through it.',
      placeholder: 'What would you like to know?',
      group,
    })),
};

/** All readable posts, newest first, with another item after every third one, and the rest of these at the end. */
export function homeFeed(journey: string, context: Context): object[] {
  // The lists are copied, since dealing empties them. An unknown journey falls back to the default
  // mix.
  const queues = (mixes[journey] ?? mixes.DEFAULT!).map((kind): object[] => [...kinds[kind](context)]);
  const others: object[] = [];
  // Each round takes one card from every queue that still has some, in the order of the mix.
  // Queues a1 a2, t1 and e1 e2 e3 give a1 t1 e1 a2 e2 e3.
  while (queues.some((queue) => queue.length)) others.push(...queues.flatMap((queue) => queue.splice(0, 1)));
  const posts = readablePosts(context).filter(({ type }) => type !== 'INTRODUCTION');
  // `splice` takes the cards out of `others`, so what remains for the end has not been shown yet.
  // With 7 posts and 4 cards, one card follows the third post, one the sixth, and two close the
  // feed. Once the cards run out, posts simply follow each other.
  const mixed = posts.flatMap((post, place) => (place % 3 === 2 ? [post, ...others.splice(0, 1)] : [post]));
  return [...mixed, ...others];
}
