import { act, screen } from '@testing-library/react-native';
import { useSubscribeGroup } from '@/cards/group/useSubscribeGroup';
import { SharedFeedList } from '@/feed/SharedFeedList';
import { control, renderAs } from '@test/app';
import { useYourGroupsFeedOnHome } from './useYourGroupsFeedOnHome';

beforeEach(() => control('reset', {}));

test('shows all groups until the member has joined one', async () => {
  await control('members/anjali', { groups: [] });
  let join: () => Promise<unknown>;
  function Page() {
    const { onSubscribe } = useSubscribeGroup();
    join = () => onSubscribe({ id: 'g-adhd', expert: false, groupType: 'STANDARD' });
    return <SharedFeedList {...useYourGroupsFeedOnHome()} />;
  }
  const app = await renderAs('anjali', <Page />);
  await app.settle(150);
  screen.getByText('Browse groups');
  expect(screen.queryByText('All groups')).toBeNull();
  screen.getByRole('button', { name: 'Dyslexia at our house' });

  await act(() => join());
  await app.settle(150);
  screen.getByText('Your groups');
  screen.getByRole('button', { name: 'Raising kids with ADHD' });
  expect(screen.queryByRole('button', { name: 'Dyslexia at our house' })).toBeNull();
});
