import { Diagnosis, HasIEP } from '@/base/enums';
import { SIMPLIFIED_FEED } from '@/data/feed/feedDocuments';
import type { AppServices } from '@/services/appServices';
import { newOnboardingActions, type IntroductionTopicPill } from '@/store/newOnboarding/newOnboarding';
import { createStoreWithMiddleware, rootReducers } from '@/store/root';
import { control, renderAs } from '@test/app';
import { newOnboardingEpics } from './onboarding';

const { finalizeOnboarding, merge, onSelectInterests, setIntroductionTopics } = newOnboardingActions;

const pill = (id: string, fields: Partial<IntroductionTopicPill>): IntroductionTopicPill => ({
  id,
  name: id,
  is_ltd: false,
  is_user_subscribed: true,
  color: '',
  ...fields,
});

async function start() {
  await control('reset', {});
  const { client } = await renderAs('anjali', null);
  const trackEvent = jest.fn(async () => {});
  const analytics = { record: jest.fn(async () => {}) };
  const services = { client, analytics, iterable: { trackEvent }, sharingBaseUrl: 'https://site' };
  const { store } = createStoreWithMiddleware(
    services as unknown as AppServices,
    newOnboardingEpics,
    rootReducers.mock,
  );
  const answer = () => {
    const parent_or_caregiver = {
      childs_grade: 'GRADE_3' as const,
      zip_code: '27605',
      why_joriva: 'DOING_OKAY_AND_WANT_TO_PLAN_AHEAD' as const,
      childs_challenges: { __typename: 'ChallengesDiagnoses' as const, diagnoses: [Diagnosis.ADHD] },
      has_iep: HasIEP.YES,
    };
    store.dispatch(merge({ type: 'parent_or_caregiver', parent_or_caregiver }));
    store.dispatch(onSelectInterests(['LIFE_AT_HOME', 'MANAGING_EMOTIONS', 'TECHNOLOGY']));
  };
  answer();

  /** Finishes the onboarding and returns the state afterwards. */
  const finish = async () => {
    const { isFinalizedCount } = store.getState().newOnboarding;
    store.dispatch(finalizeOnboarding());
    for (;;) {
      await new Promise((resolve) => setTimeout(resolve, 5));
      const { newOnboarding } = store.getState();
      if (newOnboarding.hasFailed || newOnboarding.isFinalizedCount > isFinalizedCount) return newOnboarding;
    }
  };
  const sent = async (name: string) => {
    const requests: { operation?: string; variables: any }[] = await control('requests', undefined);
    return requests.filter(({ operation }) => operation === name);
  };
  return { ...store, client, answer, finish, sent, trackEvent };
}

test('the answers reach the member’s record, and the groups they lead to come back, experts’ first', async () => {
  const { client, finish, trackEvent } = await start();
  await client.query({ query: SIMPLIFIED_FEED });
  const { successfulConnections } = await finish();
  expect(client.readQuery({ query: SIMPLIFIED_FEED })).toBeNull(); // their answers choose another feed
  expect(await control('members/anjali', {})).toMatchObject({
    is_onboarding_complete: true,
    demographic: {
      role: 'PARENT_OR_CAREGIVER',
      parent_or_caregiver: { childs_grade: 'GRADE_3', childs_challenges: { diagnoses: ['ADHD'] }, has_iep: 'YES' },
      interests: ['LIFE_AT_HOME', 'MANAGING_EMOTIONS', 'TECHNOLOGY'],
    },
  });
  const { data, groups, experts, members } = successfulConnections!;
  const shown = data.map(({ name, expert_display_name }) => `${expert_display_name ? 'expert' : 'other'} ${name}`);
  expect(shown).toEqual([...shown].sort());
  expect([groups, experts]).toEqual([shown.length, shown.filter((group) => group.startsWith('expert')).length]);
  expect(Number(members)).toBeGreaterThan(groups);
  expect(trackEvent).toHaveBeenLastCalledWith(
    'onboardingComplete',
    expect.objectContaining({ onboardingUserId: 'auth0|anjali', onboardingUserSelectedDiagnoses: ['ADHD'] }),
  );
});

const someTags = [
  pill('parent', { introType: 'classification' }),
  pill('math', { introType: 'ltd' }),
  pill('at-home', { introType: 'topic' }),
];

test.each([
  ['blanks are none', ' \n ', someTags, []],
  ['every tag was left out', 'Hello', [], [{ body: 'Hello' }]],
  [
    'tags know what they are',
    'Hello',
    someTags,
    [{ body: 'Hello', intro_tags: { classifications: ['parent'], ltds: ['math'], topics: ['at-home'] } }],
  ],
])('an introduction: %s', async (_, introduction, tags, posted) => {
  const { dispatch, finish, sent } = await start();
  dispatch(merge({ type: 'introduction', introduction }));
  dispatch(setIntroductionTopics(tags));
  await finish();
  expect((await sent('SubmitIntroduction')).map(({ variables }) => variables.input)).toEqual(posted);
});

test('a run that fails says so, and the next one posts no second introduction', async () => {
  const { answer, dispatch, finish, sent } = await start();
  dispatch(merge({ type: 'introduction', introduction: 'Hello' }));
  await control('rules', { operation: 'MyGroups', times: 1, error: 'Try later' });
  expect((await finish()).hasFailed).toBe(true);
  const { role, isFinalizedCount } = await finish();
  expect([role, isFinalizedCount]).toEqual([undefined, 1]); // what is sent doesn't wait any more
  answer();
  dispatch(merge({ type: 'introduction', introduction: 'Hello' })); // as if the app had ended right after posting it
  expect(await finish()).toMatchObject({ isFinalizedCount: 2 });
  expect(await sent('SubmitIntroduction')).toHaveLength(1);
});

test('a gap in the answers is never written over the member’s record', async () => {
  const { dispatch, finish, sent } = await start();
  dispatch(merge({ type: 'here_for_self', here_for_self: { zip_code: '27605' } }));
  expect((await finish()).hasFailed).toBe(true);
  expect(await sent('UpdateUser')).toEqual([]);
});
