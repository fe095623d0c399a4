/*
 * Builds sample posts, a comment and a poll. One set of common fields feeds both the server's
 * shape of the post and the mapped shapes, so they agree on group and reactions. The server's
 * shape nests the author as a record, while the mapped ones hold only the author's id. makePost
 * and makeComment give unfrozen copies, and the later post samples are made with makePost.
 */
import type { SimplifiedComment } from '@/data/comment/commentMapper';
import type { SimplifiedGroup } from '@/data/group/groupMapper';
import type { AssessmentPoll } from '@/data/poll/pollMapper';
import type { SimplifiedPost } from '@/data/post/postMapper';
import { GROUP_ID } from './groups';
import { maker } from './maker';
import { TEST_SIMPLIFIED_USER } from './people';

/**
 * Shares its id with TEST_GROUP, but not its name.
 */
const group: SimplifiedGroup = {
  id: GROUP_ID,
  is_user_subscribed: true,
  name: 'Q&A on ADHD, Dyslexia, and the Brain with Ines Okafor',
  expert: false,
  type: 'STANDARD',
};

const before =
  'My daughter loves Halloween and dreads it too. The mask itches, the doorbells ring, and everybody wants to look at her. This year we’re going ';
const tagged = 'trick-or-treating';
const after =
  ' early, in her softest pajamas as a costume and headphones on. What has helped your child when it all gets to be too much?';
/**
 * The plain body and the parts of rich_body come from the same three pieces, so they match. The
 * spaces around the tag belong to the outer pieces, which keeps them out of the tagged text.
 */
const body = before + tagged + after;

/**
 * Spread first in the records below, so that each can replace fields. The spread is shallow: they
 * share one group and one reaction_rollup object.
 */
const common = {
  id: '602d668acb994ae9604f7445',
  body,
  rich_body: [
    { text: before },
    { text: tagged, tagged: { id: GROUP_ID, type: 'Group' as const, name: group.name } },
    { text: after },
  ],
  postType: 'GENERAL' as const,
  status: 'VISIBLE' as const,
  is_edited: false,
  has_expert_engagement: true,
  reaction_rollup: { LIKE: 42, LOVE: 42, CELEBRATE: 42 },
  numComments: 12,
  created_at: '1800-01-01T01:01:01.010101+00:01',
  updated_at: '2021-02-17T18:55:06.045000+00:00',
  group,
};

/** As the server answers it. */
export const TEST_POST = Object.freeze({ ...common, created_by: { ...TEST_SIMPLIFIED_USER }, reaction_count: 44 });

/**
 * numReactions is the sum of the reaction_rollup in common: 42 + 42 + 42 = 126.
 */
const TEST_SIMPLIFIED_POST: Readonly<SimplifiedPost> = Object.freeze({
  ...common,
  type: 'post',
  title: '',
  isBookmarked: false,
  createdById: TEST_SIMPLIFIED_USER.id,
  createdByHeadline: 'parent',
  numReactions: 126,
});

/**
 * A comment on TEST_POST, so its own id has to replace the post's id that comes with common. Its
 * rich body is a single piece without a tag.
 */
export const TEST_SIMPLIFIED_COMMENT: Readonly<SimplifiedComment> = Object.freeze({
  ...common,
  type: 'comment',
  id: '602d668acb994ae9604f7446',
  rich_body: [{ text: body }],
  createdById: TEST_SIMPLIFIED_USER.id,
  parentId: TEST_POST.id,
  parent_type: 'Post',
});

/**
 * Only the given fields change: makePost({ body: 'Hi' }) keeps the old rich_body, so a new text
 * has to be set in both.
 */
export const makePost = maker(TEST_SIMPLIFIED_POST);
export const makeComment = maker(TEST_SIMPLIFIED_COMMENT);

/**
 * makePost returns an unfrozen copy, so this shared sample is frozen again.
 */
export const TEST_SIMPLIFIED_TOPICS_POST = Object.freeze(
  makePost({
    postType: 'INTRODUCTION',
    intro_tags: {
      classifications: ['parent', 'educator'],
      ltds: ['ADHD', 'dyscalculia', 'dyslexia'],
      topics: ['confidence', 'depression', 'relationships', 'learning at home', 'managing time'],
    },
  }),
);

/**
 * The second post gets an id of its own, as both would otherwise carry the sample's.
 */
export const TEST_EXPERT_ACTIVITY = [
  makePost({ reaction_rollup: {} }),
  makePost({ reaction_rollup: {}, id: 'b', rich_body: [{ text: 'short post' }] }),
].map((post) => ({ type: 'Post' as const, post }));

/**
 * A choice counts as selected as soon as it has a recent voter, whoever that is.
 */
const choice = (text: string, votes: number, recentVoters: string[] = []) => ({
  body: text,
  votes,
  recentVoters,
  selected: recentVoters.length > 0,
});

/**
 * totalVotes is written by hand and has to equal the sum of the choices: 10 + 5 + 6 + 20 + 0 = 41.
 * votedByCurrentUser goes with the first choice, the only one with a recent voter and so the only
 * one selected.
 */
export const TEST_ASSESSMENT: AssessmentPoll = {
  id: '1',
  type: 'poll',
  reaction_rollup: {},
  votedByCurrentUser: true,
  totalVotes: 41,
  question: {
    prompt: 'What do you wish you’d known sooner about learning differences?',
    choices: [
      choice('How common they are', 10, [TEST_SIMPLIFIED_USER.id]),
      choice('People with learning differences are just as smart as their peers and can thrive in life.', 5),
      choice('School supports', 6),
      choice('What my legal rights are', 20),
      choice('I’m not sure', 0),
    ],
  },
};
