/*
 * Describes, as plain data, what goes to the collector when a member sees or presses something.
 * The entries are merged into AnalyticsEventHandlers, and handleEvent looks them up by key, so an
 * event whose key is renamed here would be sent by legacyRecord instead. In each entry, data
 * becomes the event's body and site its site context; fill calls the values that are functions
 * with the attributes and copies the others. Keys written after a spread replace those from it, as
 * unit_location: 'modal' would in group_error. That entry alone has needs and an account context:
 * unless both its checks hold, nothing is sent.
 */
import { flags, from, inline, isText, own, versionOf, type AnalyticsEventHandler } from './fields';

/** What members saw and what they pressed to get somewhere. */
export const navigationHandlers = {
  article_click: {
    schema: 'Navigation',
    data: {
      event_type: 'click',
      ...own('button_name', 'linked_content_url', 'linked_content_id'),
      ...flags('is_content', 'is_external'),
    },
    site: inline('jumplink'),
  },
  bh_impression: {
    schema: 'Navigation',
    data: {
      event_type: 'impression',
      category: 'impression',
      event_name: 'navigation',
      ...own('question_id', 'result_id', 'survey_id'),
      survey_version_id: versionOf('survey_id'),
      // Written as a function so that fill takes the value from the event and doesn't send a
      // constant. It gets the whole attributes record and returns the object untouched: {
      // impression_object: { id: 7 } } puts { id: 7 } under this key. Without that attribute the
      // key stays in the body with the value undefined. The parameter's type matters to the
      // compiler alone, as fill passes the attributes on unchecked.
      impression_object: (event: { impression_object?: object }) => event.impression_object,
    },
    site: own('page_screenname', 'site_section'),
  },
  click: {
    schema: 'Navigation',
    data: {
      ...own('button_name', 'category', 'survey_key', 'prior_survey_key'),
      survey_version_id: versionOf('survey_key'),
      prior_survey_version_id: versionOf('prior_survey_key'),
    },
    site: own('unit_name', 'unit_location', 'unit_variation', 'page_screenname', 'site_section'),
  },
  curated_click: {
    schema: 'Navigation',
    data: { event_type: 'click', ...own('button_name', 'page_screenname', 'post_id') },
    site: inline(from('unit_name')),
  },
  group_click: {
    schema: 'Navigation',
    data: { event_type: 'click', group_id: from('groupId') },
    site: own('site_section'),
  },
  group_error: {
    schema: 'Navigation',
    needs: { groupId: isText, email: isText },
    data: { event_type: 'impression', button_name: 'ok', group_id: from('groupId'), content_id: from('contentId') },
    site: { ...inline('group_error'), unit_location: 'modal' },
    account: own('email'),
  },
  impression: {
    schema: 'Navigation',
    data: own(
      'page_screenname',
      'search_term',
      'event_name',
      'button_name',
      'post_id',
      'topic_id',
      'group_id',
      'num_results',
      'submitted_list',
    ),
    site: own('unit_name', 'unit_location', 'site_section'),
  },
  onboarding_complete: {
    schema: 'Navigation',
    data: { event_type: 'click', button_name: from('buttonName') },
    site: inline('joriva_onboarding_complete'),
  },
  post_impression: {
    schema: 'Navigation',
    data: {
      event_type: 'impression',
      ...own('group_id', 'post_id', 'prompt_id', 'button_name', 'resource_id'),
      ...flags('is_content', 'is_external'),
    },
    site: { ...inline(from('unit_name')), ...own('unit_variation') },
  },
  saved_impression: {
    schema: 'Navigation',
    data: { event_type: 'impression', ...flags('is_content', 'is_external') },
    site: { ...inline('saved_page'), ...own('unit_variation') },
  },
  search_impression: {
    schema: 'Navigation',
    data: {
      event_type: 'impression',
      ...own('page_screenname', 'search_term', 'event_name', 'button_name', 'post_id', 'num_results'),
    },
    site: inline(from('unit_name')),
  },
  tips_click: {
    schema: 'Navigation',
    data: { event_type: 'click', button_name: 'see_more', ...own('resource_id') },
    site: { ...inline('resource_container'), unit_variation: '101_guide' },
  },
  topic_click: {
    schema: 'Navigation',
    data: {
      event_type: 'click',
      ...own('button_name', 'group_id', 'page_screenname'),
      ...flags('is_content', 'is_external'),
    },
    site: inline(from('unit_name')),
  },
  topic_impression: {
    schema: 'Navigation',
    data: { event_type: 'impression', is_content: false, is_external: false },
    site: inline('topic_related'),
  },
} satisfies Record<string, AnalyticsEventHandler>;
