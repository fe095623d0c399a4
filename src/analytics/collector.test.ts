import * as Application from 'expo-application';
import { AppCloudConfigurations } from '@/services/configuration';
import { MirravelAnalytics } from './collector';
import { MirravelAnalyticsSchemas as schemas } from './handlers/schemas';
import { KivoAnalytics } from './service';

type Entity = { schema: string; data: Record<string, unknown> };
type Payload = { ue_px: string; cx: string };
const open = (text: string) => JSON.parse(Buffer.from(text, 'base64url').toString()).data;

let isOnline = true;
/** What each request brought. */
const batches: { event: Entity; contexts: Entity[] }[][] = [];
const events = () => batches.flat().filter(({ event }) => event.data.event_type);
const names = (batch: (typeof batches)[number]) => batch.map(({ event: { data } }) => data.event_type ?? data.name);

jest.spyOn(Application, 'getIosIdForVendorAsync').mockRejectedValue(new Error('Not on this device'));
jest.spyOn(globalThis, 'fetch').mockImplementation(async (request) => {
  if (!isOnline) throw new TypeError('Network request failed');
  const { data }: { data: Payload[] } = await (request as Request).json();
  batches.push(data.map(({ ue_px, cx }) => ({ event: open(ue_px), contexts: open(cx) })));
  return new Response('ok');
});

AppCloudConfigurations.prod.snowplowUrl = 'http://collector';
const analytics = new KivoAnalytics([new MirravelAnalytics()]);
beforeEach(() => void batches.splice(0));

test('events and screens go in order, each once; a departing member still has an address', async () => {
  analytics.addGlobalAttribute('email', 'ann@x.org');
  const logout = analytics.record('account_logout', { unit_name: 'account_settings' });
  analytics.addGlobalAttribute('email', '');
  await Promise.all([logout, analytics.navigationStateChanged('Welcome'), analytics.record('topic_click')]);

  expect(names(batches.flat()).filter(Boolean)).toEqual(['root', 'account_logout', 'Welcome', 'click']);
  const [{ event, contexts } = { event: undefined, contexts: [] }] = events();
  expect(event).toEqual({ schema: schemas.Account, data: { event_type: 'account_logout', email: 'ann@x.org' } });
  expect(contexts).toContainEqual({
    schema: schemas.SiteContext,
    data: { language: 'en', unit_name: 'account_settings' },
  });
});

test('events recorded offline wait, then go in one batch', async () => {
  isOnline = false;
  await Promise.all([analytics.record('search'), analytics.record('share', { button_name: 'share' })]);
  isOnline = true;
  await analytics.record('agreement', { buttonName: 'agree' });
  expect(batches.map(names).map((batch) => batch.filter(Boolean))).toEqual([['search', 'share', 'agreement']]);
});

test('an event without a handler takes along what the device tells, and no address', async () => {
  analytics.addGlobalAttribute('email', 'ann@x.org');
  analytics.addGlobalAttribute('CALM_DOWN_version_id', 7);
  await analytics.record('user_bucketed', { experiment_name: 'tips', variant: 'control', unit: ' ', shown: false });

  const { event } = events()[0]!;
  expect(event).toMatchObject({
    schema: schemas.AB,
    data: { event_type: 'user_bucketed', variant: 'control', shown: false, CALM_DOWN_version_id: 7 },
  });
  expect(event.data).toHaveProperty('os_version');
  expect(event.data.device_uid).toMatch(/^[0-9a-f-]{36}$/);
  for (const absent of ['email', 'unit', 'device_identifier_for_vendor']) expect(event.data).not.toHaveProperty(absent);
});
