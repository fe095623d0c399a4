/*
 * Passes events to `handleEvent` with a fake tracker and compares everything that it would send.
 * The first table expects exactly one event with exact fields and contexts. The other two expect
 * nothing to be sent, and the returned value tells them apart: true for an event that was
 * recognised but withheld, false for a name without a handler.
 */
import { handleEvent } from './handlers';
import { MirravelAnalyticsSchemas as schemas } from './schemas';

type Sent = { schema: string; data: object; contexts: object[] };

async function send(name: string, attributes: Record<string, unknown>) {
  const sent: Sent[] = [];
  const tracker = {
    // The JSON round trip copies the payload at the moment of the call and drops undefined fields,
    // so absent attributes don't show up in the results.
    event: async ({ schema, data }: { schema: string; data: object }, contexts: object[] = []) =>
      void sent.push(JSON.parse(JSON.stringify({ schema, data, contexts }))),
    screen: async () => {},
  };
  // `os_name` appears in no expected payload, which shows that unread attributes are dropped. The
  // case's own attributes come last and can replace these two.
  const handled = await handleEvent(tracker, name, { site_section: 'community', os_name: 'iOS', ...attributes });
  return { handled, sent };
}
/**
 * `language` is expected in each site context in addition to the fields given by the case.
 */
const site = (data: object) => ({ schema: schemas.SiteContext, data: { language: 'en', ...data } });
const place = { unit_location: 'inline', site_section: 'community' };

// Several cases pass a misleading attribute on purpose. In `group_join` the fixed button name
// beats 'other'; in `account_login` the text 'true' isn't the boolean true, so the flag is false.
// In `bh_impression` the survey id 'CALM_DOWN' leads to `CALM_DOWN_version_id`, so version 7 is
// sent and the 3 passed as `survey_version_id` is ignored.
test.each<[string, Record<string, unknown>, keyof typeof schemas, object, object[]]>([
  [
    'group_join',
    { group_id: 'g1', button_name: 'other', email: 'ann@x.org' },
    'Engagement',
    { event_type: 'group_join', button_name: 'group_join', group_id: 'g1', submitted_text: 'ann@x.org' },
    [
      site({ unit_name: 'group_banner', ...place }),
      { schema: schemas.Account, data: { event_type: 'group_join', submitted_text: 'ann@x.org' } },
    ],
  ],
  [
    'group_request',
    { groupId: 'g1', email: '', access_code: 'sesame', accessCode: 'sesame' },
    'Engagement',
    { event_type: 'group_request', button_name: 'group_request', group_id: 'g1' },
    [
      site({ unit_name: 'group_request', unit_location: 'inline' }),
      { schema: schemas.Account, data: { event_type: 'group_request', email: '' } },
    ],
  ],
  [
    'account_login',
    { email: 'ann@x.org', submit_success: 'true', password: 'secret' },
    'Account',
    { event_type: 'account_login', email: 'ann@x.org', submit_success: false },
    [site({ unit_name: 'account_login', ...place })],
  ],
  [
    'delete_post',
    { post_id: 'p1', comment_id: 'c1', reply_id: 'r1' },
    'Engagement',
    { event_type: 'delete_reply', post_id: 'p1', comment_id: 'c1', reply_id: 'r1' },
    [site({ unit_name: 'post_menu', unit_variation: 'reply', ...place })],
  ],
  [
    'report',
    { post_id: 'p1', reply_id: '', unit_variation: 'reply' },
    'Engagement',
    { event_type: 'report', post_id: 'p1', reply_id: '' },
    [site({ unit_name: 'post_menu', unit_variation: 'post', ...place })],
  ],
  [
    'bh_impression',
    { survey_id: 'CALM_DOWN', CALM_DOWN_version_id: 7, survey_version_id: 3, page_screenname: 'stay_calm_lp' },
    'Navigation',
    {
      event_type: 'impression',
      category: 'impression',
      event_name: 'navigation',
      survey_id: 'CALM_DOWN',
      survey_version_id: 7,
    },
    [site({ page_screenname: 'stay_calm_lp', site_section: 'community' })],
  ],
  [
    'behavior_tips',
    { grade_level: 'K' },
    'Engagement',
    { event_type: 'behavior_tips', submitted_object: '{"grade_level":"K"}' },
    [site({ unit_name: 'resources_tab', ...place })],
  ],
  [
    'subscribe_guide',
    { email: 'ann@x.org', course_name: 'Big  Feelings' },
    'Engagement',
    { event_type: 'subscribe_guide', submitted_text: 'ann@x.org' },
    [site({ unit_name: 'subscribe_guide', unit_variation: 'big__feelings', ...place })],
  ],
  [
    'onboarding_questionaire',
    { email: 'ann@x.org', user_challenges: ['READING'], unit_variation: 'me' },
    'Account',
    { event_type: 'onboarding_questionaire', email: 'ann@x.org', user_challenges: ['READING'] },
    [site({ unit_name: 'joriva_onboarding', unit_variation: 'me', ...place })],
  ],
  [
    'user_bucketed_ab',
    { variant_name: 'new', experiment_name: 'other' },
    'AB',
    {
      event_type: 'user_bucketed',
      event_name: 'ab_testing',
      experiment_name: 'joriva_dynamic_home',
      variant_name: 'new',
    },
    [],
  ],
])('%s sends its own fields only', async (name, attributes, schema, data, contexts) => {
  // Arrays are compared in order, so the site context must come before the account context.
  expect(await send(name, attributes)).toEqual({ handled: true, sent: [{ schema: schemas[schema], data, contexts }] });
});

// An empty address is still a text and passes, as `group_request` shows above; an absent one or a
// value of the wrong kind holds the event back.
test.each([
  ['a needed text is absent', 'group_join', {}],
  ['the address is not known yet', 'change_email', { submit_success: true }],
  ['a text that may be absent is a number', 'introduce_yourself', { user_introduction: 1 }],
  ['a list that may be absent is a text', 'onboarding_questionaire', { email: '', child_challenges: 'READING' }],
  ['the monitoring service gets it', 'application_error', { message: 'logged out' }],
])('an event is withheld when %s', async (_, name, attributes) => {
  expect(await send(name, attributes)).toEqual({ handled: true, sent: [] });
});

// 'constructor' exists on every plain object through its prototype, so a lookup that accepted
// inherited properties would wrongly find a handler.
test.each(['user_bucketed', 'no_op', 'constructor'])('%s has no handler', async (name) => {
  expect(await send(name, {})).toEqual({ handled: false, sent: [] });
});
