/*
 * Maps the attributes of members' actions to the fields that are sent for them, as a table that
 * serves both the sending code and the type checker. The helpers build functions whose parameter
 * types tell `AttributesOf` what callers may pass; `satisfies` checks the entries without widening
 * them, which would lose those types. `own` keeps a name and `from` can change it: in
 * `group_leave`, `groupId` 'g1' goes out as `group_id` 'g1'. Where objects are spread, a later
 * field replaces an earlier one, so in `search` the location 'header' must follow `inline`.
 */
import { from, inline, isText, kindOfItem, own, type AnalyticsEventHandler, type ItemIds } from './fields';

/**
 * Serves both `notification_set` and `notification_removed`. It sets no `event_type`, so each goes
 * out under its own name, which is what tells them apart. `as const` keeps 'Engagement' a literal
 * type; as a plain string it would fail the `satisfies` check below.
 */
const reminder = {
  schema: 'Engagement',
  needs: { submitted_text: isText },
  data: {
    event_name: 'engagement',
    ...own('click_type', 'button_name', 'button_title', 'submitted_text', 'survey_id', 'category'),
  },
  site: { ...inline(from('unit_name')), ...own('unit_variation', 'page_screenname') },
} as const;

/**
 * `kindOfItem` is passed as a function, not called, so it runs for each event with that event's
 * ids. The most specific id wins: post, comment and reply ids together give 'reply'. An empty
 * `reply_id` counts as absent, so with only a post id beside it the result is 'post'.
 */
const itemMenu = { ...inline('post_menu'), unit_variation: kindOfItem };

/** What members do: write, react, save, share, join, follow, search, agree. */
export const engagementHandlers = {
  agreement: {
    schema: 'Engagement',
    needs: { buttonName: isText },
    data: { button_name: from('buttonName') },
    site: inline('joriva_terms'),
  },
  behavior_tips: {
    schema: 'Engagement',
    data: {
      // Packs two attributes into one text. `JSON.stringify` skips undefined members, so grade 'K'
      // without a challenge gives '{"grade_level":"K"}', and neither of them gives '{}'.
      submitted_object: ({ grade_level, behavior_challenge }: { grade_level?: string; behavior_challenge?: string }) =>
        JSON.stringify({ grade_level, behavior_challenge }),
    },
    site: inline('resources_tab'),
  },
  bookmark: {
    schema: 'Engagement',
    needs: { unit_name: isText },
    data: own(
      'button_name',
      'group_id',
      'post_id',
      'content_id',
      'event_name',
      'category',
      'unit_variation',
      'prompt_id',
    ),
    site: own('unit_name', 'unit_location', 'site_section'),
  },
  comment_reply: {
    schema: 'Engagement',
    data: { ...own('comment_id', 'group_id', 'post_id', 'reply_id'), submitted_text: from('email') },
    site: inline('group_post'),
  },
  delete_post: {
    schema: 'Engagement',
    data: {
      // Replaces the event's own name as the type: with a `comment_id` but no `reply_id`,
      // `delete_post` goes out as 'delete_comment'. Callers can thus use one event for all three
      // kinds, provided they pass every id they have.
      event_type: (ids: ItemIds) => `delete_${kindOfItem(ids)}`,
      ...own('group_id', 'post_id', 'comment_id', 'reply_id'),
    },
    site: itemMenu,
  },
  edit_comment: {
    schema: 'Engagement',
    data: own('group_id', 'post_id', 'comment_id'),
    site: { ...inline('post_menu'), unit_variation: 'comment' },
  },
  edit_post: {
    schema: 'Engagement',
    data: {
      // Works as in `delete_post`: a `reply_id` gives 'edit_reply', and a `post_id` alone gives
      // 'edit_post'. `edit_comment` above has a fixed variation and keeps its own name.
      event_type: (ids: ItemIds) => `edit_${kindOfItem(ids)}`,
      ...own('group_id', 'post_id', 'reply_id', 'comment_id'),
    },
    site: itemMenu,
  },
  follow_topic: { schema: 'Engagement', data: own('submittedList'), site: inline('topic_page') },
  group_join: {
    schema: 'Engagement',
    needs: { group_id: isText },
    data: { button_name: 'group_join', ...own('group_id'), submitted_text: from('email') },
    site: inline('group_banner'),
    account: { submitted_text: from('email') },
  },
  group_leave: {
    schema: 'Engagement',
    needs: { groupId: isText, email: isText },
    data: {
      button_name: 'group_leave',
      linked_content_url: from('linkedContentUrl'),
      group_id: from('groupId'),
      content_id: from('contentId'),
    },
    site: { unit_name: 'group_menu', unit_location: 'modal' },
    account: own('email'),
  },
  group_request: {
    schema: 'Engagement',
    needs: { groupId: isText, email: isText },
    data: {
      button_name: 'group_request',
      linked_content_url: from('linkedContentUrl'),
      group_id: from('groupId'),
      content_id: from('contentId'),
    },
    site: { unit_name: 'group_request', unit_location: 'inline' },
    account: own('email'),
  },
  notification_set: reminder,
  notification_removed: reminder,
  onboarding_share: {
    schema: 'Engagement',
    needs: { submittedText: isText },
    data: { submitted_text: from('submittedText') },
    site: { ...inline('joriva_onboarding'), unit_variation: 'share_intro' },
  },
  onboarding_start: {
    schema: 'Engagement',
    needs: { buttonName: isText },
    data: { button_name: from('buttonName') },
    site: inline('joriva_onboarding_welcome'),
  },
  onboarding_survey: {
    schema: 'Engagement',
    data: { button_name: from('buttonName'), submitted_text: from('submittedText') },
    site: { ...inline('joriva_onboarding'), unit_variation: 'survey' },
  },
  post_comment: {
    schema: 'Engagement',
    data: own('comment_id', 'group_id', 'post_id', 'submitted_text'),
    site: inline('group_post'),
  },
  post_creation: {
    schema: 'Engagement',
    data: own('group_id', 'post_id', 'submitted_text', 'page_screenname'),
    site: inline('group_post'),
  },
  reaction: {
    schema: 'Engagement',
    data: {
      ...own('assessment_id', 'comment_id', 'group_id', 'post_id', 'prompt_id', 'reaction_id', 'reply_id'),
      ...own('reaction_type'),
      submitted_text: from('email'),
    },
    site: inline('group_post'),
  },
  report: {
    schema: 'Engagement',
    data: own('group_id', 'post_id', 'comment_id', 'reply_id'),
    site: itemMenu,
  },
  resource_begin: {
    schema: 'Engagement',
    needs: { resource_id: isText },
    data: own('resource_id', 'button_name'),
    site: inline('resources_tab'),
  },
  search: {
    schema: 'Engagement',
    data: own('button_name', 'submitted_text', 'search_term', 'event_name', 'page_screenname'),
    site: { ...inline('search_bar'), unit_location: 'header' },
  },
  share: {
    schema: 'Engagement',
    needs: { button_name: isText },
    data: own('button_name', 'group_id', 'post_id', 'resource_id'),
    site: inline(from('unit_name')),
  },
  subscribe_guide: {
    schema: 'Engagement',
    needs: { email: isText },
    data: { submitted_text: from('email') },
    site: {
      ...inline('subscribe_guide'),
      // `needs` doesn't test `course_name`, so the check here keeps a missing or non-text value
      // from throwing; the field is then undefined. Every single space becomes an underscore, so
      // 'Big  Feelings' with two spaces gives 'big__feelings'.
      unit_variation: ({ course_name }: { course_name?: string }) =>
        isText(course_name) ? course_name.replaceAll(' ', '_').toLowerCase() : undefined,
    },
  },
  unfollow_topic: { schema: 'Engagement', data: own('submittedList'), site: inline('topic_page') },
} satisfies Record<string, AnalyticsEventHandler>;
