import { fireEvent, screen } from '@testing-library/react-native';
import { renderAs } from '@test/app';
import { removeReminderForModule, scheduleBHReminders, timeOfDay } from '@/cards/exercise/reminders';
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
