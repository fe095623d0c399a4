/*
 * Issues and reads the tokens by which members are known, and handles signing in, signing up and
 * resetting a password. The handlers at the end are keyed by method and path, and keep their state
 * in the World: members, open sign-in codes and spent refresh tokens. Password, refresh and social
 * sign-in all end in `credentials`, whose access token `whoAsks` reads on later requests. A social
 * sign-in takes two steps: the page stores a code with its challenge, then the token request
 * redeems it.
 */
import { createHash, randomUUID } from 'node:crypto';
import { jsonOf, type Answer, type Call } from './call';
import { blankMember, ownId, publicId } from './members';
import type { Member } from './records';
import type { World } from './world';

/** Stands in for the identity provider. Tokens stay valid when the server restarts; a refresh token works once. */

const base64 = (value: unknown) => Buffer.from(JSON.stringify(value)).toString('base64url');
/**
 * A missing part gives an empty object, while unreadable text throws, so callers that take tokens
 * from requests catch that.
 */
const opened = (part = '') => JSON.parse(Buffer.from(part, 'base64url').toString() || '{}');
/**
 * The claims are the second of three parts joined by dots, which is where `whoAsks` looks for
 * them.
 */
const jwt = (claims: object) => [{ alg: 'RS256', typ: 'JWT', kid: 'local' }, claims, 'unsigned'].map(base64).join('.');

/** Turns the fields of a form into texts. */
const formOf = (call: Omit<Call, 'world'>): Record<string, string | undefined> =>
  Object.fromEntries(Object.entries(jsonOf(call)).map(([name, value]) => [name, String(value)]));

const refuse = (status: number, body: object): Answer => ({ status, body });
const invalidGrant = (error_description: string) => refuse(403, { error: 'invalid_grant', error_description });

/**
 * Times are in whole seconds, as JWT claims require: issued at 1000 with a lifetime of 60, a token
 * expires at 1060. The random id makes each refresh token different, even two for one member in
 * the same second; without it, spending one could spend the other.
 */
function credentials({ tokenSeconds }: World, member: Member, scope = 'openid profile email offline_access'): Answer {
  const { id, email, first_name: given_name, last_name: family_name } = member;
  const sub = publicId(id);
  const iat = Math.floor(Date.now() / 1000);
  const claims = { iss: 'local', sub, iat, exp: iat + tokenSeconds };
  return {
    body: {
      access_token: jwt({ ...claims, scope }),
      id_token: jwt({ ...claims, email, given_name, family_name }),
      refresh_token: base64({ sub, id: randomUUID() }),
      expires_in: tokenSeconds,
      token_type: 'Bearer',
      scope,
    },
  };
}

/** The member who sent a request, or the message that refuses it. */
export function whoAsks({ members }: World, authorization?: string): Member | string {
  // Callers tell a refusal from a member by its type, so a refusal must stay a string.
  if (!authorization) return 'JWT token must be sent via Authorization header';
  try {
    const { sub, exp } = opened(authorization.replace(/^Bearer /, '').split('.')[1]);
    // A token without `exp` fails this comparison, because undefined is never greater than a
    // number. Expired tokens and unknown members thus get the same answer.
    const member = exp > Date.now() / 1000 && members.get(ownId(sub));
    return member ? (member.banned ? 'User is banned' : member) : 'Unauthorized';
  } catch {
    return 'Unauthorized';
  }
}

/**
 * Only the given address is normalised here, as `register` stores addresses already trimmed and in
 * lower case.
 */
const byEmail = ({ members }: World, email = '') =>
  [...members.values()].find((member) => member.email === email.trim().toLowerCase());

/**
 * An existing member with this id would be replaced, so callers make sure first that the id is
 * new.
 */
function register(world: World, id: string, first_name: string, last_name: string, email: string, password: string) {
  const created_at = new Date().toISOString();
  const member = blankMember({ id, email: email.trim().toLowerCase(), password, first_name, last_name, created_at });
  world.members.set(id, member);
  return member;
}

function refresh(world: World, token = '') {
  // One answer serves for unreadable tokens, unknown members and spent tokens alike.
  const used = invalidGrant('Unknown or invalid refresh token.');
  try {
    const member = world.members.get(ownId(opened(token).sub));
    if (!member || world.usedRefreshTokens.has(token)) return used;
    // The whole text of the token is remembered, so other refresh tokens of the same member go on
    // working.
    world.usedRefreshTokens.add(token);
    return credentials(world, member);
  } catch {
    return used;
  }
}

/** Exchanges the code from a social sign-in for tokens. */
function redeem(world: World, code = '', verifier = '') {
  const login = world.codes.get(code);
  // The code is removed before anything is checked, so a failed attempt uses it up as well.
  world.codes.delete(code);
  // This is the S256 method of PKCE: the hash of the verifier must equal the challenge that came
  // with the sign-in page's address.
  if (!login || createHash('sha256').update(verifier).digest('base64url') !== login.challenge)
    return invalidGrant('Invalid authorization code');
  // If the code leads to no existing member, one is registered. The `|` in its id makes `publicId`
  // leave it without a prefix.
  const member =
    world.members.get(login.member) ??
    register(world, `google-oauth2|${code}`, 'Robin', 'Sample', `${code}@example.org`, code);
  return credentials(world, member);
}

function token({ world, ...call }: Call): Answer {
  const { grant_type, ...body } = formOf(call);
  if (grant_type === 'refresh_token') return refresh(world, body.refresh_token);
  if (grant_type === 'authorization_code') return redeem(world, body.code, body.code_verifier);
  const member = byEmail(world, body.username);
  // An unknown address and a wrong password get the same message. Any grant type not handled above
  // ends up here too.
  if (!member || member.password !== body.password) return invalidGrant('Wrong email or password.');
  return credentials(world, member, body.scope);
}

function signUp({ world, ...call }: Call): Answer {
  const { email = '', password = '', given_name = '', family_name = '' } = formOf(call);
  // This comes before the check of the form, so a known address yields `user_exists` even with a
  // short password.
  if (byEmail(world, email))
    return refuse(400, { name: 'BadRequestError', code: 'user_exists', description: 'The user already exists.' });
  // The address needs only an @ between characters that are not spaces, so "noa@home" passes; a
  // password of 7 characters does not.
  if (!/^\S+@\S+$/.test(email) || password.length < 8)
    return refuse(400, { name: 'BadRequestError', code: 'invalid_signup', description: 'Invalid sign up' });
  register(world, randomUUID(), given_name, family_name, email, password);
  return { body: { email, email_verified: false } };
}

/** The sign-in page of a social account: signs in as maya or as somebody new, or cancels. */
function socialPage({ query, world }: Call): Answer {
  // The result goes into an href attribute, hence the escapes; the browser turns `&amp;` back into
  // `&`. The app's `state` is returned unchanged, also on cancelling.
  const back = (answer: Record<string, string>) =>
    `${query.get('redirect_uri')}?${new URLSearchParams({ ...answer, state: query.get('state') ?? '' })}`
      .replaceAll('&', '&amp;')
      .replaceAll('"', '&quot;');
  // This runs while the page is being built, so each view stores a code for both sign-in links,
  // followed or not.
  const signIn = (member: string) => {
    const code = randomUUID();
    world.codes.set(code, { member, challenge: query.get('code_challenge') ?? '' });
    return back({ code });
  };
  return {
    type: 'text/html',
    body: `<!doctype html><meta name="viewport" content="width=device-width"><title>Local sign-in page</title>
<body style="font: 18px/2 sans-serif; margin: 10vh auto; max-width: 20em; padding: 1em">
<h1>Local sign-in page</h1>
<p><a href="${signIn('maya')}">Continue</a>
<p><a href="${signIn('')}">Sign up as somebody new</a>
<p><a href="${back({ error: 'access_denied', error_description: 'Cancelled on the page' })}">Cancel</a>`,
  };
}

function userInfo({ world, headers }: Call): Answer {
  const member = whoAsks(world, headers.authorization);
  // Here a refusal has status 401, unlike GraphQL requests, which report it with status 200.
  if (typeof member === 'string') return refuse(401, { error: member });
  const { id, email, first_name: given_name, last_name: family_name } = member;
  return { body: { sub: publicId(id), email, given_name, family_name } };
}

function resetPassword({ world, ...call }: Call): Answer {
  // The request is only recorded: no member is looked up and no password changes, so each address
  // gets the same reply.
  world.events.push({ service: 'password-reset', data: jsonOf(call) });
  return { type: 'text/html', body: 'We have sent you an e-mail.' };
}

export const identity: Record<string, (call: Call) => Answer> = {
  'GET /authorize': socialPage,
  'GET /userinfo': userInfo,
  'POST /oauth/token': token,
  'POST /dbconnections/signup': signUp,
  'POST /dbconnections/change_password': resetPassword,
};
