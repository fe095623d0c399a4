/*
 * Exercises the hooks behind the exercise cards, the rating request and the paged history inside a
 * test app. The first two tests feed canned answers to `renderInApp` and check the route that
 * results. The last signs in as a prepared member and reads logs page by page through a rendered
 * component.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { Text } from 'react-native';
import { usePagedList } from '@/data/query/usePagedList';
import { surveyHistory } from '@/data/survey/surveyHistory';
import { control, renderAs, renderInApp } from '@test/app';
import { useModuleData } from './useModuleData';
import { useModuleRating } from './useModuleRating';

// Opens the gates, as `useModuleRating` returns early when its gate is off; the module's other
// exports stay real.
jest.mock('@/analytics/gates', () => ({ ...jest.requireActual('@/analytics/gates'), useGate: () => true }));

/**
 * `response_id` 12 is the value that must turn up in the route parameters below.
 */
const details = { survey_key: 'CALM_DOWN', survey_version: 2, response_id: 12 };
/**
 * An empty page: these tests look at the route, not at what it draws.
 */
const Screen = () => null;

test('an exercise’s button starts a log and opens its first page', async () => {
  const app = renderInApp(useModuleData, () => ({ data: { initializeSurvey: details } }), { CalmingDown: Screen });
  await app.settle(() => app.current().moduleData('CALM_DOWN')!.onDoSurveyPress.func());
  expect(app.navigation.getCurrentRoute()).toMatchObject({
    name: 'CalmingDown',
    params: { screen: 'ReactionLogIntro', params: { responseId: 12 } },
  });
  // This survey has no entry in `modules`, so it has no card.
  expect(app.current().moduleData('RATING_AND_REVIEW')).toBeUndefined();
});

test('an exercise that has not been rated asks for it, after a while', async () => {
  // Neither branch returns a ratings summary, so the count of earlier ratings falls back to 0 and
  // the hook asks.
  const answer = ({ survey_version }: { survey_version?: number }) => {
    if (!survey_version) throw new TypeError('Network request failed');
    return { data: { initializeSurvey: details } };
  };
  const app = renderInApp(() => useModuleRating('CALM_DOWN'), answer, { BehavioralHealthModals: Screen });
  await app.settle();
  // Still on the first screen: the hook holds the sheet back for `READING_MS`, even when the
  // survey has already started.
  expect(app.navigation.getCurrentRoute()?.name).toBe('Home');
  await waitFor(() =>
    expect(app.navigation.getCurrentRoute()).toMatchObject({
      name: 'BehavioralHealthModals',
      params: { modal: 'BHRatingModal', reviewOf: 'CALM_DOWN', responseId: 12 },
    }),
  );
});

test('past logs are read on to the first one', async () => {
  // Six logs at a limit of 4 make two pages: 6 to 3, then 2 and 1.
  await control('logs/maya', { CALM_DOWN: 6 });
  const history = surveyHistory({});
  const History = () => {
    const { rows, loadMore } = usePagedList(history, { survey_key: 'CALM_DOWN', limit: 4 });
    // Pressing the text loads the next page, and the ids in it show the order of the rows.
    return <Text onPress={loadMore}>{rows.map(({ id }) => id).join(' ')}</Text>;
  };
  const app = await renderAs('maya', <History />);
  await screen.findByText('6 5 4 3');
  await app.settle();
  fireEvent.press(screen.getByText('6 5 4 3'));
  await screen.findByText('6 5 4 3 2 1');
});
