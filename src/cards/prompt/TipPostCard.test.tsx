import { fireEvent, screen } from '@testing-library/react-native';
import { ActionSheetIOS, Share } from 'react-native';
import { renderAs } from '@test/app';
import { TipPostCardById } from './TipPostCard';

test('a quick tip is loaded by its id, and can be shared', async () => {
  const share = jest.spyOn(Share, 'share').mockResolvedValue({ action: 'sharedAction' });
  jest
    .spyOn(ActionSheetIOS, 'showActionSheetWithOptions')
    .mockImplementation(({ options }, choose) => choose(options.indexOf('Share to...')));
  const app = await renderAs('maya', <TipPostCardById promptId="quick-five-coins" color="alt" />);
  await app.settle();
  screen.getByText('Quick tip');
  fireEvent.press(screen.getByRole('button', { name: 'Options' }));
  await app.settle();
  const { title } = share.mock.lastCall![0];
  expect(screen.getByText(title!)).toBeVisible();
});
