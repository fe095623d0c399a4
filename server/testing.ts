/** For the server's own tests: sends requests as the app does, to the community of a host name. */

export type Reply<T = any> = { data: T; errors?: { message: string }[] };

export const post = (address: string, body: unknown, headers: Record<string, string> = {}) =>
  fetch(address, { method: 'POST', headers, body: typeof body === 'string' ? body : JSON.stringify(body) });

export async function signIn(member: string, site = 'http://localhost', password = 'Joriva-2026!') {
  const username = member.includes('@') ? member : `${member}@example.org`;
  const answer = await post(`${site}/oauth/token`, { username, password });
  return answer.json();
}

/** A signed-in member: `ask` sends GraphQL, `read` and `send` use REST. */
export async function userOf(member: string, site?: string, password?: string) {
  const { access_token } = await signIn(member, site, password);
  const headers = { Authorization: `Bearer ${access_token}`, 'Content-Type': 'application/json' };
  return {
    ask: async (query: string, variables?: object): Promise<Reply> =>
      (await post(`${site ?? 'http://localhost'}/joriva-graphql`, { query, variables }, headers)).json(),
    read: async (path: string) =>
      (await fetch(`${site ?? 'http://localhost'}/community-api-v2/v1${path}`, { headers })).json(),
    /** Calls the exercises' service. */
    send: async (method: string, path: string, body?: object) =>
      (
        await fetch(`${site ?? 'http://localhost'}/behavioral-health/v1${path}`, {
          method,
          headers,
          body: body && JSON.stringify(body),
        })
      ).json(),
  };
}

export const control = async (call: string, body: unknown = {}, world = 'localhost') =>
  (await post(`http://localhost/control/${world}/${call}`, body)).json();
