import { BadRequest, jsonOf, textOf, type Answer, type Call } from './call';

/** Stands in for the services for experiments, analytics, monitoring and messaging. */

function evaluations({ world }: Call): Answer {
  const records = (values: object) =>
    Object.fromEntries(
      Object.entries(values).map(([name, value]) => [name, { name, value, rule_id: 'local', secondary_exposures: [] }]),
    );
  return {
    body: {
      has_updates: true,
      time: Date.now(),
      feature_gates: records(world.gates),
      dynamic_configs: records(world.experiments),
      layer_configs: {},
    },
  };
}

/** Decodes the base64 parts of a collector event. */
function collectorEvent({ ue_px, cx, ...event }: Record<string, string>) {
  const open = (text?: string) => text && JSON.parse(Buffer.from(text, 'base64url').toString()).data;
  return {
    ...event,
    event: open(ue_px) ?? (event.ue_pr && JSON.parse(event.ue_pr).data),
    contexts: open(cx) ?? (event.co && JSON.parse(event.co).data),
  };
}

/** Keeps what the app sent, for the control call `events`. */
const keep =
  (service: string, entries: (call: Call) => unknown[]) =>
  (call: Call): Answer => {
    try {
      call.world.events.push(...entries(call).map((data) => ({ service, data })));
    } catch {
      throw new BadRequest(`This is nothing that the app sends for ${service}.`);
    }
    return { body: { success: true } };
  };

export const analytics: Record<string, (call: Call) => Answer> = {
  'POST /v1/initialize': evaluations,
  'POST /v1/rgstr': keep('experiments', (call) => jsonOf(call).events),
  'POST /com.snowplowanalytics.snowplow/tp2': keep('collector', (call) => jsonOf(call).data.map(collectorEvent)),
  'POST /api/v2/logs': keep('monitoring', jsonOf),
  'POST /platform-analytics': keep('platform-analytics', (call) => [jsonOf(call)]),
  'POST /local/activities': keep('app-events', (call) =>
    JSON.parse(new URLSearchParams(textOf(call)).get('custom_events') ?? '[]'),
  ),
};

const MESSAGING = /^\/api\/(users|events)\//;

export function messaging(call: Call): Answer | undefined {
  if (call.method !== 'POST' || !MESSAGING.test(call.path)) return;
  const name = call.path.slice(5);
  const { userId, token, device } = jsonOf(call);
  const isComplete = userId && (!/device/i.test(name) || token || device?.token);
  if (!isComplete) return { status: 400, body: { code: 'BadParams', msg: `${name} lacks a member or a token.` } };
  keep('messaging', () => [{ call: name, ...jsonOf(call) }])(call);
  return { body: { code: 'Success', msg: '', params: null } };
}
