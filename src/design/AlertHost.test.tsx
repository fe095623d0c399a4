import { act, render, screen } from '@testing-library/react-native';
import { Platform } from 'react-native';
import { showAlert } from '@/platform/alert';
import { setFront } from '@/platform/overlay';
import { AlertHost } from './AlertHost';

test('questions go with their screen, also one that waits behind another; a message stays', () => {
  const select = jest.spyOn(Platform, 'select');
  const show = (title: string, ...texts: string[]) => {
    select.mockReturnValueOnce(0); // as in browsers, whose system has no alerts
    showAlert(
      title,
      '',
      texts.map((text) => ({ text })),
    );
  };
  render(<AlertHost />);
  act(() => {
    show('Hide it?', 'Cancel', 'Hide');
    show('Hide it again?', 'Cancel', 'Hide');
    show('Saved', 'OK');
  });
  expect(screen.getByText('Hide it?')).toBeOnTheScreen();
  act(() => setFront('the next screen'));
  expect(screen.getByText('Saved')).toBeOnTheScreen();
});
