/*
 * Tests signing in, refreshing, being refused and signing up through HTTP requests to the local
 * site. Settings such as the lifetime of tokens are changed through `control`, and the reset
 * before each test undoes them.
 */
import { control, post, signIn, userOf } from './testing';

beforeEach(() => control('reset'));
const site = 'http://localhost';
/**
 * Gives the HTTP status with the first error message, which is undefined if the request succeeded.
 */
const ask = async (Authorization: string) => {
  const answer = await post(`${site}/joriva-graphql`, { query: '{ currentUser { id } }' }, { Authorization });
  return [answer.status, (await answer.json()).errors?.[0].message];
};

test('a refresh token works once', async () => {
  const { refresh_token } = await signIn('maya');
  // Both calls send the very same token; the first one spends it.
  const refresh = () => post(`${site}/oauth/token`, { grant_type: 'refresh_token', refresh_token });
  const { access_token } = await (await refresh()).json();
  expect(await ask(`Bearer ${access_token}`)).toEqual([200, undefined]);
  const again = await refresh();
  expect([again.status, (await again.json()).error]).toEqual([403, 'invalid_grant']);
});

test('refusals use the words that the app knows', async () => {
  // With a lifetime of -1 second a token has expired when it is issued, so the test need not wait.
  // The expiry is written into the token, so the later change to 60 does not revive it.
  await control('tokens', { seconds: -1 });
  const old = await signIn('maya');
  await control('tokens', { seconds: 60 });
  const { access_token } = await signIn('anjali');
  // The ban comes after sign-in: it is read from the member's record at each request, so a token
  // issued earlier is refused too.
  await control('members/anjali', { banned: true });
  expect(await ask(`Bearer ${old.access_token}`)).toEqual([200, 'Unauthorized']);
  expect(await ask('Bearer nonsense')).toEqual([200, 'Unauthorized']);
  expect(await ask(`Bearer ${access_token}`)).toEqual([200, 'User is banned']);
  const { errors } = await (await userOf('maya')).ask('mutation { changeEmail(input: { email: "ruth@example.org" }) }');
  expect(errors![0]!.message).toBe('Invalid inputs');
});

test('somebody new signs up, answers the questions and finds groups', async () => {
  const account = { email: 'New@example.org', password: 'Correct-1', given_name: 'Noa', family_name: 'Lind' };
  expect((await post(`${site}/dbconnections/signup`, account)).status).toBe(200);
  expect(await (await post(`${site}/dbconnections/signup`, account)).json()).toMatchObject({ code: 'user_exists' });

  // The account was made with a capital N, and this sign-in shows that the case of an address does
  // not matter.
  const noa = await userOf('new@example.org', site, 'Correct-1');
  const { currentUser } = (
    await noa.ask(`{ currentUser { id is_onboarding_complete classification_data {
      parent { is_selected } educator { is_selected } individual { is_selected } other { is_selected } } } }`)
  ).data;
  const unselected = { is_selected: false };
  expect(currentUser).toMatchObject({
    is_onboarding_complete: false,
    classification_data: { parent: unselected, educator: unselected, individual: unselected, other: unselected },
  });

  const user = {
    is_onboarding_complete: true,
    demographic: {
      role: 'PARENT_OR_CAREGIVER',
      interests: ['WINS_AND_SUCCESSES'],
      parent_or_caregiver: { childs_grade: 'GRADE_2', zip_code: '85701', childs_challenges: { diagnoses: ['ADHD'] } },
    },
  };
  await noa.ask('mutation ($id: ID!, $user: UserInput!) { updateUser(id: $id, input: $user) { id } }', {
    id: currentUser.id,
    user,
  });
  // The answers must be saved before this step, and the city and groups are read only after both.
  await noa.ask('mutation { finalizeOnboarding }');
  const { data } = await noa.ask('{ currentUser { city groups { items { id } } } }');
  expect(data.currentUser.city).toBe('Tucson');
  // The diagnosis, the ZIP code and the interest each have their group here; `g-hello` corresponds
  // to none of the answers. Sorting makes the order of joining irrelevant.
  expect(data.currentUser.groups.items.map(({ id }: { id: string }) => id).sort()).toEqual([
    'g-adhd',
    'g-hello',
    'g-tucson',
    'g-wins',
  ]);
});
