import { fireEvent, screen } from '@testing-library/react-native';
import { control, renderAs } from '@test/app';
import { removeReminderForModule, scheduleBHReminders, timeOfDay } from '@/cards/exercise/reminders';
import { BH_HOME_FEED } from '@/data/tip/tipDocuments';
import { CalmingDownStack } from '../calming/CalmingDownStack';
import { ExerciseHome } from './ExerciseHome';

afterEach(() => removeReminderForModule('CALM_DOWN'));

test.each([
  ['Reminder not set', [], {}],
  ['Mondays at 9:00 am', [1], { initialTime: timeOfDay(9, 0).getTime(), initialDayOfWeek: [1] }],
])('“%s” leads to the modal that changes it', async (text, days, held) => {
  if (days.length) await scheduleBHReminders('CALM_DOWN', days, 0, 9);
  const app = await renderAs(
    'maya',
    <ExerciseHome surveyKey="CALM_DOWN" image="stay_calm_main" description="">
      {null}
    </ExerciseHome>,
    { BehavioralHealthModals: () => null },
  );
  fireEvent.press(await screen.findByText(text));
  expect(app.opened).toMatchObject([
    {
      name: 'BehavioralHealthModals',
      params: { modal: 'ReminderModal', surveyKey: 'CALM_DOWN', arrivedFromLog: false, ...held },
    },
  ]);
  expect(app.recorded).toMatchObject([{ page_screenname: 'stay_calm_lp', survey_id: 'CALM_DOWN' }]);
});

test('the cards of a member who has logged before don’t change places when the summary arrives', async () => {
  await control('logs/maya', { CALM_DOWN: 1 });
  const app = await renderAs('maya', null, { CalmingDown: CalmingDownStack });
  await app.settle(() => app.client.query({ query: BH_HOME_FEED }));
  await control('rules', { path: '/behavioral-health/v1/surveys/CALM_DOWN/home', delay: 200 });
  await app.settle(() => app.navigation.navigate('CalmingDown'));
  expect(screen.queryByText('See more')).toBeNull();
  expect(screen.getAllByRole('link')[0]).toHaveTextContent(/^Reaction log/);
  await screen.findByText('See more');
  expect(screen.getAllByRole('link')[0]).toHaveTextContent(/^Reaction log/);
});
