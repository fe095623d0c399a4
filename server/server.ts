import { setTimeout as wait } from 'node:timers/promises';
import { analytics, messaging } from './analytics';
import { BadRequest, jsonOf, textOf, type Answer, type Call } from './call';
import type { Context } from './community';
import { control, CONTROL } from './control';
import { exercisesAt, EXERCISES } from './exercises/routes';
import { change, ruleFor, type Rule } from './faults';
import { feedAt, FEEDS } from './feeds';
import { graphql } from './graphql';
import { identity, whoAsks } from './identity';
import { pageAt } from './pages';
import { pictureAt } from './pictures';
import { printableAt } from './printables';
import { worldOf } from './world';

const GRAPHQL = '/joriva-graphql';
const KEPT = 5000;
const MAX_BYTES = { upload: 20_000_000, text: 1_000_000 };

/** Thrown to cut the connection in the middle of an answer. */
export class Cut extends Error {}

const isUpload = ({ headers }: Pick<Call, 'headers'>) => headers['content-type']?.startsWith('multipart/');

/** The name and variables of a GraphQL operation, which a file upload holds in one of its parts. */
function operationOf(call: Call): { operation?: string; variables?: unknown } {
  if (call.path !== GRAPHQL) return {};
  const text = textOf(call);
  const json = isUpload(call) ? /name="operations"\r\n\r\n(.*?)\r\n--/s.exec(text)?.[1] : text;
  try {
    const { operationName, query, variables } = JSON.parse(json ?? '{}');
    return { operation: operationName ?? /^\s*(?:query|mutation)\s+(\w+)/.exec(query)?.[1], variables };
  } catch {
    return {};
  }
}

/** Query and body of a REST call to the exercises' service. */
function restOf(call: Call) {
  if (!call.path.startsWith(EXERCISES)) return {};
  return { query: Object.fromEntries(call.query), body: readBody(call) };
}

function readBody(call: Call): unknown {
  if (!call.body.length) return undefined;
  try {
    return jsonOf(call);
  } catch {
    return textOf(call); // the service refuses it
  }
}

/** The app signs out on these messages. GraphQL errors have status 200. */
function refusal(path: string, message: string): Answer {
  return path === GRAPHQL ? { body: { data: null, errors: [{ message }] } } : { status: 401, body: { message } };
}

async function communityAnswer(call: Call): Promise<Answer | undefined> {
  const { path, query, headers, body, world, origin } = call;
  const isGraphql = path === GRAPHQL;
  const isExercise = path.startsWith(EXERCISES);
  if (!isGraphql && !isExercise && !path.startsWith(FEEDS)) return;
  const me = whoAsks(world, headers.authorization);
  if (typeof me === 'string') return refusal(path, me);
  const context: Context = { world, me, origin };
  if (isExercise) return exercisesAt(call, context);
  const type = isUpload(call) ? headers['content-type']! : 'application/json';
  return isGraphql ? graphql({ type, body }, context) : feedAt(path, query, context);
}

async function trueAnswer(call: Call): Promise<Answer | undefined> {
  const { method, path, world } = call;
  if (call.body.length > (isUpload(call) ? MAX_BYTES.upload : MAX_BYTES.text))
    return { status: 413, body: { message: 'The request is too large.' } };
  const service = identity[`${method} ${path}`] ?? analytics[`${method} ${path}`];
  if (path === '/generate_204') return { status: 204, body: '' };
  return (
    service?.(call) ??
    messaging(call) ??
    (await communityAnswer(call)) ??
    pageAt(path) ??
    printableAt(path) ??
    pictureAt(path, world)
  );
}

const text = (body: unknown) => (typeof body === 'string' ? body : JSON.stringify(body));

async function faultyAnswer(rule: Rule, call: Call): Promise<Answer | undefined> {
  if (rule.delay) await wait(rule.delay);
  if (rule.status) return { status: rule.status, body: { message: `Status ${rule.status}, as asked for` } };
  if (rule.error) return { body: { data: null, errors: [{ message: rule.error }] } };
  if (rule.answer) return { body: rule.answer };
  const answer = await trueAnswer(call);
  return rule.set && answer ? { ...answer, body: change(text(answer.body), rule.set) } : answer;
}

function refuse(error: unknown): Answer {
  if (error instanceof BadRequest || error instanceof URIError)
    return { status: 400, body: { message: error.message } };
  console.error(error);
  return { status: 500, body: { message: 'The server failed.' } };
}

async function worldAnswer(given: Omit<Call, 'world'>): Promise<Answer | undefined> {
  const call: Call = { ...given, world: worldOf(new URL(given.origin).hostname) };
  const { world, method, path } = call;

  const { authorization } = call.headers;
  const caller = whoAsks(world, authorization);
  const member = typeof caller === 'string' ? undefined : caller.id;
  const request = { at: new Date().toISOString(), method, path, ...operationOf(call), ...restOf(call), member };
  const rule = ruleFor(world.rules, { ...request, authorization });
  const answer = await (rule ? faultyAnswer(rule, call) : trueAnswer(call)).catch(refuse);
  if (answer) world.requests.push({ ...request, status: answer.status ?? 200 });
  world.requests.splice(0, world.requests.length - KEPT);
  if (rule?.cut) throw new Cut('The connection was cut.'); // after the work: the app can't know whether it was done
  return answer;
}

/** Answers calls to the organisation's servers and the outside services; nothing for other paths. */
export async function answerTo(call: Omit<Call, 'world'>): Promise<Answer | undefined> {
  if (!call.path.startsWith(CONTROL)) return worldAnswer(call);
  try {
    return control(call);
  } catch (error) {
    return refuse(error);
  }
}
