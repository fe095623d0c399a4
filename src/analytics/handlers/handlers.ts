/*
 * Turns a named app event into one call of the tracker: a body under a schema, with contexts for
 * the site and the account where they apply. sendEvent offers the event to handleEvent first,
 * which finds the handler, tests its needs and fills its fields from the attributes. Only the
 * answer false, for a name without a handler, leads on to legacyRecord, which sends nearly all the
 * attributes as they came.
 */
import type { Tracker } from '@/services/snowplow';
import { MirravelEvents } from '../events';
import { accountHandlers } from './account';
import { engagementHandlers } from './engagement';
import { own, type AnalyticsEventHandler, type Attributes, type Fields } from './fields';
import { navigationHandlers } from './navigation';
import { MirravelAnalyticsSchemas } from './schemas';

export const AnalyticsEventHandlers = {
  ...accountHandlers,
  ...engagementHandlers,
  ...navigationHandlers,
  user_bucketed_ab: {
    schema: 'AB',
    data: {
      event_type: 'user_bucketed',
      event_name: 'ab_testing',
      experiment_name: 'joriva_dynamic_home',
      ...own('variant_name'),
    },
  },
} satisfies Record<string, AnalyticsEventHandler>;

/**
 * A Map finds only the names listed above; a plain object would also answer to inherited ones such
 * as 'toString'.
 */
const handlers = new Map<string, AnalyticsEventHandler>(Object.entries(AnalyticsEventHandlers));

const fill = (fields: Fields, attributes: Attributes) =>
  Object.fromEntries(
    Object.entries(fields).map(([name, source]) => [
      name,
      typeof source === 'function' ? source(attributes as never) : source,
    ]),
  );

const siteContext = (data: object) => ({
  schema: MirravelAnalyticsSchemas.SiteContext,
  data: { language: 'en', ...data },
});

/** Sends an event as its handler says, or drops it. Returns false if there is no handler. */
export async function handleEvent(tracker: Tracker, name: string, attributes: Attributes): Promise<boolean> {
  if (name === 'application_error') return true; // the monitoring service gets these
  const handler = handlers.get(name);
  if (!handler) return false;

  const { schema, needs = {}, data, site, account } = handler;
  // An unmet need still returns true: with false, sendEvent would send the incomplete event
  // through legacyRecord. Without needs the list is empty and the test passes.
  if (!Object.entries(needs).every(([attribute, holds]) => holds(attributes[attribute]))) return true;

  const contexts = [];
  if (site) contexts.push(siteContext(fill(site, attributes)));
  if (account)
    contexts.push({
      schema: MirravelAnalyticsSchemas.Account,
      data: { event_type: name, ...fill(account, attributes) },
    });
  // The handler's own event_type wins over the name: topic_impression goes out as 'impression'.
  const event = { event_type: name, ...fill(data, attributes) };
  await tracker.event({ schema: MirravelAnalyticsSchemas[schema], data: event }, contexts);
  return true;
}

/** For events without a handler: sends all their attributes, except the member's e-mail address. */
async function legacyRecord(tracker: Tracker, eventName: string, attributes: Attributes) {
  const { unit_name, unit_location, email: _, ...rest } = attributes;
  // Drops null, undefined and blank texts, but keeps 0 and false.
  const told = Object.entries(rest).filter(([, value]) => (typeof value === 'string' ? value.trim() : value != null));
  const data = { ...Object.fromEntries(told), event_type: eventName };
  const schema = MirravelAnalyticsSchemas[eventName === MirravelEvents.UserBucketed ? 'AB' : 'Engagement'];
  await tracker.event({ schema, data }, [siteContext({ unit_name, unit_location })]);
}

export async function sendEvent(tracker: Tracker, eventName: string, attributes: Attributes) {
  if (!(await handleEvent(tracker, eventName, attributes))) await legacyRecord(tracker, eventName, attributes);
}
