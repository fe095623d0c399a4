import { fireEvent, screen } from '@testing-library/react-native';
import { control, renderAs } from '@test/app';
import { InsightsPage } from './InsightsPage';

beforeEach(() => control('reset', {}));

test('without a summary there are no figures, and another try', async () => {
  await control('logs/maya', { MANAGING_OUTBURSTS: 3 });
  await control('rules', { path: '/behavioral-health/', cut: true });
  const app = await renderAs(
    'maya',
    <InsightsPage
      surveyKey="MANAGING_OUTBURSTS"
      averages={[{ bhkey: 'MO_INTENSITY_OF_OUTBURST', title: 'Outburst intensity' }]}
      hasLikertMini
      history={{ label: 'Outburst history', route: 'OutburstHistory' }}
    />,
  );
  await screen.findByText('We’re having trouble loading this right now.');
  expect(screen.queryByText('0.0')).toBeNull();
  screen.getByText('Outburst history');

  await control('rules', []);
  fireEvent.press(screen.getByText('Try again'));
  await screen.findByText('3.0');
  await app.settle();
  expect(screen.queryByText('Try again')).toBeNull();
});
