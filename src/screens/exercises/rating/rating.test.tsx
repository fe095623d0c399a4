import { fireEvent, screen } from '@testing-library/react-native';
import { renderInApp } from '@test/app';
import { BHRatingModal } from './BHRatingModal';
import { BHRatingModalAll } from './BHRatingModalAll';

const mockToast = jest.fn();
jest.mock('@/design/ToastProvider', () => ({
  ...jest.requireActual('@/design/ToastProvider'),
  useToast: () => mockToast,
}));
beforeEach(() => mockToast.mockClear());

async function open(Rating: () => React.JSX.Element) {
  const server = { isBroken: false };
  const app = renderInApp(
    () => {},
    ({ response_id }) => {
      if (server.isBroken || !response_id) throw new TypeError('Network request failed');
      return { data: { submitSurveyResponse: { response_id } } };
    },
    { Rating },
  );
  await app.settle(() => app.navigation.navigate('Rating'));
  return {
    server,
    press: (name: string | RegExp, role = 'button') =>
      app.settle(() => fireEvent.press(screen.getByRole(role as 'button', { name }))),
    route: () => app.navigation.getCurrentRoute()?.name,
    sent: () => app.requests.flatMap(({ input }) => (input ? [input.responses.map((one: any) => one.response)] : [])),
  };
}

test('a rating that fails stays as it was; thanks come with the server’s answer', async () => {
  const { server, press, route, sent } = await open(() => <BHRatingModal reviewOf="CALM_DOWN" responseId={7} />);
  const input = () => screen.getByLabelText('Tell us more!');
  fireEvent.changeText(input(), 'It helped');
  await press('Submit');
  expect(sent()).toEqual([]); // nothing chosen yet
  await press(/^4/, 'radio');
  fireEvent.changeText(input(), 'x'.repeat(1001));
  await press('Submit');
  expect(sent()).toEqual([]);

  fireEvent.changeText(input(), 'It helped');
  server.isBroken = true;
  await press('Submit');
  expect([route(), input().props.value]).toEqual(['Rating', 'It helped']);
  expect(mockToast.mock.calls).toEqual([['Could not submit response.', undefined, 'top']]);

  server.isBroken = false;
  await press('Submit');
  expect(route()).toBe('Home');
  expect(mockToast.mock.lastCall).toEqual(['Thanks for sharing!']);
  expect(sent().at(-1)).toEqual(['CALM_DOWN', '4', 'It helped', '', '']);
});

test('"Close" leaves at once and sends what was answered; "Maybe later" sends nothing', async () => {
  const Modal = () => <BHRatingModalAll responseId={7} />;
  const first = await open(Modal);
  await first.press('Maybe later');
  expect([first.route(), first.sent()]).toEqual(['Home', []]);
  screen.unmount();

  const { server, press, route, sent } = await open(Modal);
  await press(/^5/, 'radio');
  await press('Next');
  server.isBroken = true;
  await press('Close');
  const answers = ['ALL_EXERCISES', '', '', '', '5'];
  expect([route(), sent()]).toEqual(['Home', [answers, answers]]); // the app tries twice
  expect(mockToast.mock.calls).toEqual([['Could not submit response.', undefined, 'top']]);
});
