import { fireEvent, screen } from '@testing-library/react-native';
import { Provider } from '@/design/spinner/useSpinner';
import { renderInApp } from '@test/app';
import { FeedbackModal } from './FeedbackModal';

const mockToast = jest.fn();
jest.mock('@/design/ToastProvider', () => ({
  ...jest.requireActual('@/design/ToastProvider'),
  useToast: () => mockToast,
}));

test('feedback goes out as it was typed; when that fails it stays, to be sent again', async () => {
  let isBroken = true;
  const Feedback = () => (
    <Provider snapshotTesting>
      <FeedbackModal />
    </Provider>
  );
  const app = renderInApp(
    () => {},
    () => (isBroken ? { errors: [{ message: 'Later' }] } : { data: { sendAppFeedback: true } }),
    { Feedback },
  );
  await app.settle(() => app.navigation.navigate('Feedback'));
  const input = () => screen.getByLabelText('Your feedback');
  const submit = () => app.settle(() => fireEvent.press(screen.getByRole('button', { name: 'Submit' })));

  fireEvent.changeText(input(), '   ');
  await submit();
  expect(app.requests).toEqual([]);

  fireEvent.changeText(input(), ' Bigger letters ');
  await submit();
  await app.settle(() => app.navigation.goBack());
  await app.settle(() => app.navigation.navigate('Feedback'));
  expect(input().props.value).toBe(' Bigger letters ');
  expect(mockToast).not.toHaveBeenCalled();

  isBroken = false;
  await submit();
  expect(app.requests.at(-1)).toEqual({ feedback: { feedback: ' Bigger letters ' } });
  expect(app.navigation.getCurrentRoute()?.name).toBe('Home');
  expect(mockToast).toHaveBeenCalledWith('Thank you! Your feedback has been submitted!');
});
