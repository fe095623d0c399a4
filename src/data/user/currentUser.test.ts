/*
 * Checks how the signed-in user's record is cleaned, held and passed on. The mapper tests feed
 * variations of one full server record straight to the cleaning functions, while the hook tests
 * draw a hook in a test app whose server is a function written in the test. The mapper keeps its
 * last user at module level, so what one test loads is still there in the next one.
 */
import type { AuthCredentials } from '@/services/types';
import { authActions } from '@/store/auth/auth';
import { renderInApp } from '@test/app';
import type { AllUserResultFragment } from '../types';
import { useAuthUser, useUpdateUser } from './currentUser';
import { cleanCurrentUserV2 } from './currentUserMapper';
import { cleanDemographic } from './userPartsMapper';

const mockToast = jest.fn();
// Jest lifts this call above the imports and lets the factory name an outer variable only because
// that name starts with `mock`. The inner arrow reads `mockToast` when a component asks for the
// toast, by which time the constant is set; `useToast: mockToast` would read it too early.
jest.mock('@/design/ToastProvider', () => ({
  ...jest.requireActual('@/design/ToastProvider'),
  useToast: () => mockToast,
}));

const role = { age: null, diagnoses: [], diagnoses_description: null, ed_level: null, is_selected: null };
const server: AllUserResultFragment = {
  __typename: 'User',
  id: '1',
  first_name: 'Maya',
  last_name: 'Reyes',
  email: 'maya@example.org',
  title: null,
  pronouns: null,
  picture: null,
  bio: null,
  introduction: null,
  city: null,
  state: null,
  zip_code: '10001',
  classifications: ['PARENT'],
  is_moderator: null,
  is_expert: null,
  expert_author_id: null,
  expert_bio: null,
  expert_display_name: null,
  is_onboarding_complete: true,
  is_profile_visible: null,
  is_child_profile_visible: null,
  agreed_to_terms_at: null,
  agreed_to_group_terms_at: null,
  unseen_notifications_count: 3,
  dismissed_location_group_recommendation_modal: null,
  notification_preferences: null,
  core_action_progress: null,
  demographic: null,
  classification_data: {
    parent: { ...role, diagnoses: ['ADHD', null] },
    educator: { ...role, grade_level: 'PRESCHOOL' },
    individual: role,
    other: role,
  },
};
const { parent } = server.classification_data!;

test('the current user', () =>
  expect(cleanCurrentUserV2(server)).toMatchObject({
    id: '1',
    zip_code: '10001',
    unread: 3,
    is_onboarding_complete: true,
    is_internal_expert: false,
    introduction: '',
    classification_data: {
      parent: { diagnoses: ['ADHD'], is_selected: false },
      educator: { grade_level: 'PRESCHOOL' },
    },
    notification_preferences: { email_frequency: 'WEEKLY', push: false },
    core_action_progress: { post_created: false },
  }));

test.each([
  ['Current User is null', null],
  ['Current User is missing some essential fields', { ...server, id: '' }],
  ['NO classification data for user', { ...server, classification_data: null }],
  [
    'NO classification data for user',
    { ...server, classification_data: { ...server.classification_data!, educator: null } },
  ],
])('no user: %s', (reason, user) => expect(cleanCurrentUserV2(user)).toMatchObject({ __dev__reason: reason }));

// Left out and null differ: a null educator, in the table above, refuses the whole user, while a
// missing one gives a user whose educator is undefined.
test('a role that the server left out is simply not there', () =>
  expect(cleanCurrentUserV2({ ...server, classification_data: { parent } as never })).toMatchObject({
    classification_data: { parent: { diagnoses: ['ADHD'] }, educator: undefined },
  }));

/**
 * The role decides which part counts: EDUCATOR takes COLLEGE from `educator`, while HERE_FOR_ME
 * passes over that same filled part and yields undefined.
 */
const nothing = { here_for_self: null, parent_or_caregiver: null, educator: null };

test.each([
  [
    { ...nothing, role: 'EDUCATOR', educator: { class_grade: 'COLLEGE' } },
    { role: 'EDUCATOR', class_grade: 'COLLEGE' },
  ],
  [{ ...nothing, role: 'HERE_FOR_ME', educator: { class_grade: 'COLLEGE' } }, undefined],
  [null, undefined],
] as const)('%j tells of the user: %j', (sent, demographic) => expect(cleanDemographic(sent)).toEqual(demographic));

const credentials = { accessToken: 'a' } as AuthCredentials;
const signIn = authActions.credentials({ credentials, type: 'email' });

function renderUser(answer: () => object) {
  const app = renderInApp(useAuthUser, answer);
  return { ...app, status: () => app.store.getState().auth.state.type };
}

test('the last loaded user counts until sign-out, whatever becomes of later requests', async () => {
  // One entry is used up per request: the first by the sign-in, the next four by the loop, the
  // last by the second sign-in. A further request would put the rest out of step. The second entry
  // copies the record, so the mapper meets a new object with the same content.
  const answers: (() => object)[] = [
    () => ({ data: { currentUser: server } }),
    () => ({ data: { currentUser: { ...server } } }),
    () => ({ data: { currentUser: null } }),
    () => ({ errors: [{ message: 'Try again' }] }),
    () => {
      throw new TypeError('Network request failed');
    },
    () => ({ data: { currentUser: { ...server, id: '2' } } }),
  ];
  const app = renderUser(() => answers.shift()!());
  await app.settle();
  expect([app.current().user, app.requests.length]).toEqual([undefined, 0]); // nobody is signed in

  await app.settle(() => app.store.dispatch(signIn));
  const { user } = app.current();
  expect([user?.id, app.status()]).toEqual(['1', 'auth_state_signed_in']);
  // `toBe` compares the object itself, so an equal copy made from the second answer would not
  // pass.
  for (const _ of [1, 2, 3, 4]) {
    await app.settle(() =>
      app
        .current()
        .refetch()
        .catch(() => {}),
    );
    expect(app.current().user).toBe(user);
  }

  await app.settle(() => app.store.dispatch(authActions.logout('user-initiated')));
  expect(app.current().user).toBeUndefined();
  // Empties Apollo's cache without asking again, so that the next sign-in can't draw user '1' from
  // it.
  await app.settle(() => app.client.clearStore());
  // Keeps only what is drawn from here on. The set below then fails if user '1' shows up even
  // once, though the mapper still holds that user.
  app.results.length = 0;
  await app.settle(() => app.store.dispatch(signIn));
  expect(new Set(app.results.map((result) => result.user?.id))).toEqual(new Set([undefined, '2']));
});

test('after a change the user is asked for again, so that every screen learns of it', async () => {
  // One answer serves both the mutation and the repeated query, as it carries the fields of each.
  // The `{}` expected below is that query, sent without variables.
  const app = renderInApp(useUpdateUser, () => ({ data: { updateUser: server, currentUser: server } }));
  await app.settle(() => app.current()({ variables: { id: '1', user: { bio: 'Two boys' } } }));
  expect(app.requests).toEqual([{ id: '1', user: { bio: 'Two boys' } }, {}]);
});

test('the other services learn who is signed in', async () => {
  const app = renderUser(() => ({
    data: { currentUser: { ...server, email: 'ben@example.org', is_moderator: true } },
  }));
  const known: unknown[] = [];
  // Notes the id in the store at the moment of the call, not at the end of the test. It must
  // return a promise, because `useIdentity` calls `catch` on the result.
  app.iterable.updateUser.mockImplementation(async () => void known.push(app.store.getState().auth.signedInUserId));
  await app.settle(() => app.store.dispatch(signIn));
  expect(app.iterable.updateUser).toHaveBeenLastCalledWith({ email: 'ben@example.org' }, true);
  expect(known.at(-1)).toBe('1'); // the messaging platform ignores calls without an id
  expect(app.datadog.setUser).toHaveBeenLastCalledWith({
    id: '1',
    name: 'Maya R.',
    email: 'ben@example.org',
    type: 'moderator',
    isTester: true, // this copy doesn't come from a store
  });
});

test.each([
  ['Insufficient permissions', authActions.logout('access-token-expired-refresh-failed-insufficient-permissions')],
  ['User is banned', undefined],
])('"%s" is told, even when the request has signed the user out', async (message, action) => {
  // The mock is shared by both rows, so a toast from the first would satisfy the second.
  mockToast.mockClear();
  const app = renderUser(() => {
    // In the first row the sign-out comes before the error is handed back, so the toast appears
    // only if the query outlives the sign-out.
    if (action) app.store.dispatch(action);
    return { errors: [{ message }] };
  });
  await app.settle(() => app.store.dispatch(signIn));
  expect(mockToast).toHaveBeenCalledWith('Your account has been suspended. Please contact us to learn more.');
});
