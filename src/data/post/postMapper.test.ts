/*
 * Tests the mappers of posts, comments and rich texts together, since posts and comments rest on
 * the same text rules. A valid post and a valid comment serve as the base, and each case overrides
 * a few fields. The tables pair an expected reason with the change that causes it, so they also
 * fix which check comes first when several fail.
 */
import { isDevReason } from '@/base/devReasons';
import { cleanSimplifiedCommentV2 } from '../comment/commentMapper';
import type { FeedPostFragment, SimplifiedCommentFragment, SimplifiedPostFragment } from '../types';
import { cleanSimplifiedFeedPostV2, cleanSimplifiedPostsV2, cleanSimplifiedPostV2 } from './postMapper';
import { cleanRichBody, cleanRichBodyV2 } from './richBodyMapper';

/**
 * Valid, but with null wherever a default or an omission is expected. The featured link has no
 * url, so its preview is refused while the post itself passes.
 */
const post: SimplifiedPostFragment = {
  id: '1',
  title: null,
  body: 'Homework takes hours.',
  type: 'GENERAL',
  status: 'VISIBLE',
  created_at: '2024-03-01T10:00:00Z',
  updated_at: '2024-03-01T10:00:00Z',
  created_by2: { id: '7', headline: null },
  group: { id: '3', name: 'Homework', is_user_subscribed: false, groupType: null, expert: null },
  cached_counts: { comment_count: 2, reaction_count: 5 },
  reaction_rollup: {},
  current_user_reaction: null,
  rich_body: null,
  featured_url: { url: null, title: 'A page', description: null, image: null },
  topics: [],
  isBookmarked: null,
  is_edited: null,
  has_expert_engagement: null,
};
/**
 * The constant type keeps __typename a literal, which the union of mentions needs to tell a group
 * from a member.
 */
const group = { id: '3', name: 'Homework', __typename: 'Group' } as const;

const comment: SimplifiedCommentFragment = {
  id: '9',
  body: 'Same here.',
  status: 'VISIBLE',
  parent_type: 'Post',
  parent: { __typename: 'Post', id: '1' },
  created_at: '2024-03-01T10:00:00Z',
  updated_at: '2024-03-01T10:00:00Z',
  created_by2: { id: '7' },
  comments: null,
  reaction_rollup: { LIKE: 1 },
  current_user_reaction: { type: 'LIKE' },
  rich_body: null,
  is_edited: null,
};

/**
 * Gives undefined for an accepted record, so a case that expects a reason fails if nothing was
 * refused.
 */
const reasonOf = (outcome: unknown) => (isDevReason(outcome) ? outcome.__dev__reason : undefined);

// toEqual ignores properties that are undefined, so this also shows that link_preview,
// current_user_reaction and intro_tags are unset. The tags hold just a null, an empty list and no
// list, which leaves nothing to keep.
test('a post as the cards draw it', () =>
  expect(cleanSimplifiedPostV2({ ...post, intro_tags: { classifications: [null], ltds: [], topics: null } })).toEqual({
    type: 'post',
    id: '1',
    title: '',
    body: 'Homework takes hours.',
    postType: 'GENERAL',
    numComments: 2,
    numReactions: 5,
    reaction_rollup: {},
    status: 'VISIBLE',
    created_at: '2024-03-01T10:00:00Z',
    updated_at: '2024-03-01T10:00:00Z',
    isBookmarked: false,
    is_edited: false,
    has_expert_engagement: false,
    rich_body: [],
    createdById: '7',
    createdByHeadline: 'community member',
    group: { id: '3', name: 'Homework', is_user_subscribed: false, expert: false, type: 'STANDARD' },
  }));

// The parts are joined without a separator, so "See " has to keep its trailing space. The mention
// survives in rich_body but adds nothing to the plain text.
test('the text of a post without a body is that of its parts', () =>
  expect(
    cleanSimplifiedPostV2({
      ...post,
      body: null,
      rich_body: [
        { content: 'See ', tagged_object2: null },
        { content: 'Homework', tagged_object2: group },
      ],
    }),
  ).toMatchObject({
    body: 'See Homework',
    rich_body: [{ text: 'See ' }, { text: 'Homework', tagged: { id: '3', name: 'Homework', type: 'Group' } }],
  }));

// Two rows break two fields at once to fix the order of the checks: the type comes before the
// rollup, and the creation date before the author. In the last row the body is blank but not null,
// so the text in rich_body does not replace it. The refusal also has to carry the refused data.
test.each<[string, Partial<SimplifiedPostFragment>]>([
  ['no id', { id: '' }],
  ['no postType', { type: null, reaction_rollup: null }],
  ['no reaction_rollup', { reaction_rollup: null }],
  ['no status or status === Status.REMOVED', { status: 'REMOVED' }],
  ['no created_at', { created_at: null, created_by2: null }],
  ['no createdById', { created_by2: null }],
  ['group isDevReason', { group: { ...post.group!, is_user_subscribed: null } }],
  ['minimal post missing body', { body: ' ', rich_body: [{ content: 'Text', tagged_object2: null }] }],
])('a post is refused: %s', (reason, change) =>
  expect(cleanSimplifiedPostV2({ ...post, ...change })).toMatchObject({
    __dev__reason: reason,
    __dev__cleaner: 'cleanSimplifiedPostV2',
    __dev__data: change,
  }),
);

test('one bad post hides no other', () => {
  // A hidden post is accepted, unlike a removed one. The null yields a reason in its own place, so
  // the outcomes keep the length and order of the input.
  const outcomes = cleanSimplifiedPostsV2([{ ...post, status: 'HIDDEN' }, null, post]);
  expect(outcomes).toEqual([
    expect.objectContaining({ status: 'HIDDEN' }),
    expect.objectContaining({ __dev__reason: 'null' }),
    expect.objectContaining({ status: 'VISIBLE' }),
  ]);
});

test('a feed post brings its author, and tells by its bookmark whether it is saved', () => {
  // Feeds deliver these two under other names, so they are taken out here and put back below as
  // maybeId and maybeTitle.
  const { id, title, ...common } = post;
  const expert = { ...post.created_by2, id: '8', first_name: 'Ben', is_expert: true } as NonNullable<
    FeedPostFragment['created_by2']
  >;
  // isBookmarked and bookmark contradict each other on purpose, to show which of them counts.
  const feedPost = {
    ...common,
    maybeId: id,
    maybeTitle: title,
    isBookmarked: true,
    bookmark: null,
    created_by2: expert,
    experts_commented: [null, expert],
  } as FeedPostFragment;
  // The flag said true, but without a bookmark the post is not saved. toMatchObject compares the
  // length of arrays, so the null expert must be gone.
  expect(cleanSimplifiedFeedPostV2(feedPost)).toMatchObject({
    id: '1',
    isBookmarked: false,
    created_by: { id: '8', first_name: 'Ben' },
    experts_commented: [{ id: '8' }],
  });
  expect(cleanSimplifiedFeedPostV2({ ...feedPost, bookmark: { created_at: '2024-03-02' } })).toMatchObject({
    isBookmarked: true,
  });
});

// The parent is reduced to its id and the reaction to its type, and missing answers count as 0.
test('a comment', () =>
  expect(cleanSimplifiedCommentV2(comment)).toMatchObject({
    type: 'comment',
    parentId: '1',
    parent_type: 'Post',
    numComments: 0,
    current_user_reaction: 'LIKE',
  }));

// The base comment has no rich_body, so an empty body leaves it without any text.
test.each<[string, Partial<SimplifiedCommentFragment>]>([
  ['invalid comment: !id', { id: '' }],
  ['invalid comment', { updated_at: null }],
  ['invalid comment parent', { parent: { __typename: 'Group', id: '1' } as never }],
  ['comment missing body', { body: '' }],
  ['comment missing createdById', { created_by2: null }],
  ['no status or status = removed', { status: 'REMOVED' }],
])('a comment is refused: %s', (reason, change) =>
  expect(reasonOf(cleanSimplifiedCommentV2({ ...comment, ...change }))).toBe(reason),
);

/**
 * With both names null, formatName has nothing to show, which makes the mention invalid.
 */
const member = { __typename: 'UserPublicProfile', id: '7', first_name: null, last_name: null } as const;

// When several parts are invalid, the last fault is reported: in the third row the null part at
// the end wins over the null content before it. The lenient mapper gets the same input; it returns
// an empty list for the first two rows and the fourth, and the bare text for the others.
test.each([
  ['null field rich_body', null],
  ['field rich_body empty array', []],
  ['null rich_body', [{ content: 'Text', tagged_object2: null }, { content: null, tagged_object2: null }, null]],
  ['null rich_body content', [{ content: null, tagged_object2: null }]],
  ['null object name, invalid tagged group', [{ content: 'A', tagged_object2: { ...group, name: null } }]],
  ['invalid object name, invalid tagged user', [{ content: 'A', tagged_object2: member }]],
  ['Unexpected value in __typename', [{ content: 'A', tagged_object2: { __typename: 'Topic', id: '1' } as never }]],
])('a strict text is refused: %s', (reason, rich_body) => {
  expect(reasonOf(cleanRichBodyV2({ rich_body }))).toBe(reason);
  // `cleanRichBody` keeps what it can.
  expect(cleanRichBody({ rich_body }).every((part) => part.text && !part.tagged)).toBe(true);
});
