import { fireEvent, screen } from '@testing-library/react-native';
import { choose, renderAs } from '@test/app';
import { ProfileUpload } from './ProfileUpload';

test('with a screen reader, a press changes the picture and an action removes it', async () => {
  const { sheet } = choose('Cancel');
  const setImage = jest.fn();
  await renderAs('maya', <ProfileUpload title="Your picture" image={{ path: 'me.jpg' }} setImage={setImage} />);
  const chooser = screen.getByRole('button', { name: /change image/ });
  fireEvent(chooser, 'accessibilityTap');
  expect([sheet.mock.calls.length, setImage.mock.calls.length]).toEqual([1, 0]);
  fireEvent(chooser, 'accessibilityAction', { nativeEvent: { actionName: 'remove' } });
  expect(setImage).toHaveBeenCalledWith({ path: 'NONE' });
});
