/*
 * Checks what handleReactionEvent passes to each of its three sinks, and how the onboarding
 * answers of several roles are merged. The sinks are mocks, so nothing is sent.
 */
import { createSelectedDiagnoses, getWhyJorivaReason } from './onboardingEvents';
import { handleReactionEvent } from './sharedEvents';

const reaction: Parameters<typeof handleReactionEvent>[0] = {
  currentUserId: 'ann',
  postDimension: 'post',
  reactionId: undefined,
  reactionOn: 'p1',
  reactionOnUserId: 'bob',
  reactionType: 'SUPPORT',
  snowplowData: { post_id: 'p1' },
  statsigData: { post_id: 'p1', group_type: 'user_group' },
  url: 'https://x.org/community-app/posts/p1',
};

// The last column is the number of calls to the messaging platform: 1 for a post, 0 for a tip or
// poll.
test.each([
  ['post', false, 1],
  ['tip or poll', true, 0],
])('a reaction on a %s reaches those whom it concerns', (_, isOnTipOrPoll, messages) => {
  // trackEvent rejects on purpose: the handler doesn't await it, so it has to catch the failure
  // itself.
  const sinks = {
    record: jest.fn(),
    logEvent: jest.fn(),
    trackEvent: jest.fn().mockRejectedValue(new Error('offline')),
  };
  handleReactionEvent(reaction, sinks, isOnTipOrPoll);
  // The fixture's reactionId is undefined, and both services get '' in its place.
  const told = { post_id: 'p1', reaction_type: 'SUPPORT', reaction_id: '' };
  expect(sinks.record).toHaveBeenCalledWith({ event_type: 'reaction', ...told });
  expect(sinks.logEvent).toHaveBeenCalledWith('create-reaction', 'post', { group_type: 'user_group', ...told });
  expect(sinks.trackEvent).toHaveBeenCalledTimes(messages);
});

// The last case names here_for_self first, yet expects 'ADHD' before 'MATH': the order comes from
// the function and not from the answers.
test.each<[string, Parameters<typeof createSelectedDiagnoses>[0], string[], string | undefined]>([
  ['nobody', {}, [], undefined],
  ['an educator', { educator: { students_challenges: ['READING'] } }, ['READING'], undefined],
  [
    'a parent before an adult for themselves',
    {
      here_for_self: {
        challenges: { __typename: 'ChallengesStruggles', struggles: ['MATH'] },
        why_joriva: 'DOING_OKAY_AND_WANT_TO_PLAN_AHEAD',
      },
      parent_or_caregiver: {
        childs_challenges: { __typename: 'ChallengesDiagnoses', diagnoses: ['ADHD'] },
        why_joriva: 'STRUGGLING_AND_NEED_HELP_NOW',
      },
    },
    ['ADHD', 'MATH'],
    'STRUGGLING_AND_NEED_HELP_NOW',
  ],
])('the answers of %s', (_, answers, diagnoses, reason) => {
  expect(createSelectedDiagnoses(answers)).toEqual(diagnoses);
  expect(getWhyJorivaReason(answers)).toBe(reason);
});
