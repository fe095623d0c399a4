import { ServerError } from '@apollo/client/errors';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { useMappedQueryV2 } from '@/data/query/mappedQuery';
import { USER_RATING } from '@/data/user/userDocuments';
import { appLifecycleActions } from '@/store/appLifecycle/appLifecycle';
import { renderInApp } from '@test/app';
import { NoContentScreen } from './NoContentScreen';

const SORRY = 'We’re sorry, something went wrong.  Please try again later.';
const user = { __typename: 'User', id: '1', can_receive_rating_prompt: true, has_submitted_rating: false };
const answer = { data: { currentUser: { ...user, prompted_for_rating_at: [] } } };
const mapId = ({ data }: { data?: { currentUser: { id: string } | null } }) => data?.currentUser?.id;

test('a server that fails and recovers: Reload leads back to the screen, which loads once', async () => {
  let isBroken = true;
  const app = renderInApp(
    () => useMappedQueryV2(mapId, USER_RATING, { name: 'Rating' }),
    () => {
      if (isBroken) throw new ServerError('Broken', { response: new Response(null, { status: 500 }), bodyText: '' });
      return answer;
    },
    { NoContentScreen },
  );
  await app.settle();
  screen.getByText(SORRY);

  isBroken = false;
  await app.settle(() => fireEvent.press(screen.getByRole('button', { name: 'Reload' })));
  expect(app.navigation.getCurrentRoute()?.name).toBe('Home');
  expect(app.current().mappedData).toBe('1');
  expect(app.requests).toHaveLength(2);
});

test('the title follows the connection, but for an error of the server', () => {
  const app = renderInApp(
    () => {},
    () => answer,
    { NoContentScreen },
  );
  const open = (serverError: boolean) =>
    act(() => app.navigation.navigate('NoContentScreen', { screen: 'Home', serverError }));
  const setOnline = (online: boolean) => act(() => void app.store.dispatch(appLifecycleActions.toggleNetwork(online)));

  open(false);
  screen.getByText('We’re having trouble loading this content right now, please try again later.');
  setOnline(false);
  screen.getByText('Your device appears to be offline, please connect to the internet to continue.');
  open(true);
  screen.getByText(SORRY);
});
