import { screen } from '@testing-library/react-native';
import { renderInApp } from '@test/app';
import { useSurveySteps } from './useSurveySteps';

const page = (question_key: string) => ({
  __typename: 'BHSurveyDetails',
  response_id: 7,
  current_page: { __typename: 'BHSurveyPage', questions: [{ __typename: 'BHSurveyQuestion', question_key }] },
});

test('a lost reply is asked for again, and shown once the member is back', async () => {
  const follow = jest.fn();
  let losses = 1;
  const app = renderInApp(
    () => useSurveySteps('BEHAVIOR_TRACKER', 7),
    ({ input }) => {
      if (!input || losses-- > 0) throw new TypeError('Network request failed');
      return { data: { submitSurveyResponse: page('WHERE_WHERE_YOU') } };
    },
    { Elsewhere: () => null },
  );
  await app.settle(() => {
    void app.current().send({ WHAT_WAS_THE_BEHAVIOR: 'MISPLACED' }, follow);
    app.navigation.navigate('Elsewhere');
  });
  expect(app.requests.filter(({ response_id }) => response_id)).toHaveLength(2);
  expect(follow).not.toHaveBeenCalled();
  await app.settle(() => app.navigation.goBack());
  expect(follow).toHaveBeenCalledTimes(1);
  expect(screen.queryByText('Something went wrong. Please try again.')).toBeNull();
});

test('answers and steps back go one at a time; a failure says so and lets the member try again', async () => {
  const follow = jest.fn();
  let isBroken = false;
  const app = renderInApp(
    () => useSurveySteps('BEHAVIOR_TRACKER', 7),
    ({ input, skip }) => {
      if (isBroken || !input || skip !== undefined) throw new TypeError('Network request failed');
      return { data: { submitSurveyResponse: page('WHERE_WHERE_YOU') } };
    },
  );
  const answer = () => app.current().send({ WHAT_WAS_THE_BEHAVIOR: 'MISPLACED' }, follow);
  await app.settle(() => [answer(), answer(), app.current().revert('WHAT_WAS_THE_BEHAVIOR', follow)]);
  expect(follow).toHaveBeenCalledTimes(1);
  expect(app.requests.filter(({ response_id }) => response_id)).toHaveLength(1);

  isBroken = true;
  await app.settle(answer);
  await screen.findByText('Something went wrong. Please try again.');
  isBroken = false;
  await app.settle(answer);
  expect(follow).toHaveBeenCalledTimes(2);
});

test.each([1, 2])('a step back whose reply gets lost %i times goes back one page', async (lost) => {
  const questions = ['BT_DATE', 'WHAT_WAS_THE_BEHAVIOR', 'WHERE_WHERE_YOU', 'WHEN_BEHAVIOR', 'WHO_WAS_THERE'];
  let [at, losses] = [0, 0];
  const app = renderInApp(
    () => useSurveySteps('BEHAVIOR_TRACKER', 7),
    ({ input, response_id }) => {
      if (!response_id) throw new TypeError('Network request failed');
      if (input) at = 1 + questions.indexOf(input.responses.at(-1).key);
      else at--;
      if (losses-- > 0) throw new TypeError('Network request failed');
      return { data: { [input ? 'submitSurveyResponse' : 'removePrevResponse']: page(questions[at]!) } };
    },
  );
  const follow = jest.fn();
  for (const question of questions.slice(0, -1))
    await app.settle(() => app.current().send({ [question]: 'x' }, follow));
  losses = lost;
  follow.mockClear();
  const back = () => app.settle(() => app.current().revert('WHO_WAS_THERE', follow));
  await back();
  if (!follow.mock.calls.length) await back();
  expect(follow.mock.calls).toEqual([[expect.objectContaining(page('WHEN_BEHAVIOR'))]]);
});
