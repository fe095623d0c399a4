import { handleIntroPostCreatedEvent, handleOnboardingCompleteEvent } from '@/analytics/onboardingEvents';
import { getArrayWithNoDevReasons } from '@/base/devReasons';
import type { DemographicRole } from '@/base/enums';
import { omit } from '@/base/text';
import { mutate } from '@/data/change/changeRecord';
import { MY_GROUPS } from '@/data/group/groupDocuments';
import { cleanMinimalGroupsV2, type MinimalGroup } from '@/data/group/groupMapper';
import { doSubmitIntroductionMutation } from '@/data/post/submitIntroduction';
import { CURRENT_USER_ID, FINALIZE_ONBOARDING, USER_UPDATE_MUTATION } from '@/data/user/userDocuments';
import { createDeepLink } from '@/navigation/deepLinks';
import { forgetFeed } from '@/screens/home/firstFeed';
import type { AppServices } from '@/services/appServices';
import {
  newOnboardingActions,
  type NewOnboardingState,
  type SuccessfulConnections,
} from '@/store/newOnboarding/newOnboarding';
import { onLatest } from '@/store/pipelines';
import type { AppPipeline } from '@/store/root';

type Fields = Record<string, unknown>;

/** Each role's field in the state, its required answers, and the defaults for others. */
const records = {
  PARENT_OR_CAREGIVER: {
    name: 'parent_or_caregiver',
    needed: ['childs_grade', 'zip_code', 'childs_challenges', 'has_iep', 'why_joriva'],
    defaults: { how_can_joriva_help: [] },
  },
  EDUCATOR: { name: 'educator', needed: ['class_grade', 'zip_code'], defaults: { students_challenges: [] } },
  HERE_FOR_ME: {
    name: 'here_for_self',
    needed: ['age', 'challenges', 'zip_code', 'why_joriva', 'how_can_joriva_help'],
    defaults: {},
  },
} as const satisfies Record<DemographicRole, object>;

function readAnswers(state: NewOnboardingState) {
  if (!state.role) throw new Error('Onboarding has no role');
  const { name, needed, defaults } = records[state.role];
  const answers: Fields = { ...defaults, ...state[name] };
  const missing = needed.find((field) => answers[field] === undefined);
  if (missing) throw new Error(`Onboarding has no ${missing}`);
  // `__typename` only tells diagnoses from struggles within the app.
  for (const field of ['challenges', 'childs_challenges'])
    if (field in answers) answers[field] = omit(answers[field] as Fields, '__typename');
  return { role: state.role, [name]: answers, interests: state.interests ?? [] };
}

/** Groups of experts first, then by name. */
const compare = (one: MinimalGroup, other: MinimalGroup) =>
  Number(other.expert) - Number(one.expert) || (one.name < other.name ? -1 : 1);

const summarise = (groups: MinimalGroup[]): SuccessfulConnections => ({
  data: [...groups].sort(compare),
  experts: groups.filter(({ expert }) => expert).length,
  groups: groups.length,
  members: String(groups.reduce((sum, { num_members }) => sum + num_members, 0)),
});

async function introduce(
  id: string,
  { introduction = '', introductionTopics }: NewOnboardingState,
  services: AppServices,
) {
  const { client, analytics, iterable, sharingBaseUrl } = services;
  const post = await doSubmitIntroductionMutation(introduction, introductionTopics, client, id);
  const facts = {
    currentUserId: id,
    groupName: post?.group?.name,
    groupId: post?.group?.id,
    postId: post?.id,
    submittedText: post?.body,
    url: post?.id && createDeepLink(sharingBaseUrl, { type: 'post', postId: post.id }),
  };
  handleIntroPostCreatedEvent(facts, { analytics, trackEvent: iterable.trackEvent });
}

/** Saves the onboarding's answers on the server and loads the groups that the member now belongs to. */
const finalize: AppPipeline = onLatest(newOnboardingActions.finalizeOnboarding, async (_, getState, services) => {
  const { client, iterable } = services;
  let isIntroduced = false;
  try {
    const id = (await client.query({ query: CURRENT_USER_ID })).data?.currentUser?.id;
    if (!id) throw new Error('Nobody is signed in');
    const state = getState().newOnboarding;
    const user = { is_onboarding_complete: true, demographic: readAnswers(state) };
    const { data } = await client.mutate({ mutation: USER_UPDATE_MUTATION, variables: { id, user } });
    await mutate(client, FINALIZE_ONBOARDING, {});

    const introduction = state.introduction?.trim();
    // A run that the end of the app has cut off may have posted it already.
    if (introduction && introduction !== data?.updateUser?.introduction?.trim()) {
      await introduce(id, state, services);
      isIntroduced = true;
    }
    // The cached list lacks the groups that the server has just added.
    const groups = await client.query({
      query: MY_GROUPS,
      variables: { limit: 20, skip: 0 },
      fetchPolicy: 'network-only',
    });
    const successful_connections = summarise(
      getArrayWithNoDevReasons(cleanMinimalGroupsV2(groups.data?.currentUser?.groups?.items)),
    );
    const { name } = records[state.role!];
    handleOnboardingCompleteEvent({ currentUser: data?.updateUser, roleData: { [name]: state[name] } }, iterable);
    return [
      newOnboardingActions.merge({ type: 'successful_connections', successful_connections }),
      newOnboardingActions.incrementFinalizeOnboarding(),
    ];
  } catch {
    return [
      // Posted already: a further try must skip it.
      ...(isIntroduced ? [newOnboardingActions.merge({ type: 'introduction', introduction: '' })] : []),
      newOnboardingActions.failFinalizing(),
    ];
  } finally {
    forgetFeed(client); // also after a failure: the member may leave all the same
  }
});

export const newOnboardingEpics = [finalize];
