/**
 * Makes requests of one community fail. `operation` or `path` picks them; a rule with neither applies to all but those
 * for pages and pictures, so that the app itself still loads.
 */
export type Rule = {
  operation?: string;
  /** The start of a path. */
  path?: string;
  /** The number of requests it applies to; without it, all until the rules are cleared. */
  times?: number;
  /** Milliseconds before anything else happens. */
  delay?: number;
  /** Does what is asked, and cuts the connection in the middle of the answer. */
  cut?: boolean;
  /** Answers with this HTTP status. */
  status?: number;
  /** Answers with a GraphQL error of this message. */
  error?: string;
  /** Answers with this instead. */
  answer?: unknown;
  /** Changes the true answer: new values by path, such as "data.post.title"; `*` stands for each entry of a list. */
  set?: Record<string, unknown>;
};

export const FIELDS = ['operation', 'path', 'times', 'delay', 'cut', 'status', 'error', 'answer', 'set'];

type Asked = { method: string; path: string; operation?: string; authorization?: string };

/** The first rule that applies to a request; each use lowers its `times`. */
export function ruleFor(rules: Rule[], { method, path, operation, authorization }: Asked) {
  const isPage = method === 'GET' && !authorization;
  const rule = rules.find(
    (one) =>
      one.times !== 0 &&
      (!one.operation || one.operation === operation) &&
      (one.path ? path.startsWith(one.path) : !isPage),
  );
  if (rule?.times) rule.times--;
  return rule;
}

type Json = { [key: string]: unknown };
const isObject = (value: unknown): value is Json => typeof value === 'object' && value !== null;

function put(target: unknown, [key, ...rest]: string[], value: unknown) {
  if (!isObject(target) || key === undefined) return;
  for (const name of key === '*' ? Object.keys(target) : [key])
    if (rest.length) put(target[name], rest, value);
    else target[name] = value;
}

export function change(body: string, set: Record<string, unknown>) {
  const answer: unknown = JSON.parse(body);
  for (const [place, value] of Object.entries(set)) put(answer, place.split('.'), value);
  return JSON.stringify(answer);
}
