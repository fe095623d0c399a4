import { fireEvent, render, screen } from '@testing-library/react-native';
import { Button } from './Button';
import { AssetPNG } from './Icon';

test('a button that works takes no presses', () => {
  const onPress = jest.fn();
  const { rerender } = render(<Button buttonText="Post" onPress={onPress} />);
  fireEvent.press(screen.getByRole('button', { name: 'Post' }));
  rerender(<Button buttonText="Post" onPress={onPress} loading />);
  fireEvent.press(screen.getByRole('button', { name: 'Post', busy: true, disabled: true }));
  expect(onPress).toHaveBeenCalledTimes(1);
});

test('a picture is hidden from screen readers unless it has a label', () => {
  render(
    <>
      <AssetPNG name="verified" />
      <AssetPNG name="moderator_badge" aria-label="Moderator" />
      <AssetPNG name="of another version" />
    </>,
  );
  expect(screen.getAllByTestId(/^png-/)).toHaveLength(1);
  expect(screen.getByLabelText('Moderator')).toBeOnTheScreen();
  expect(screen.getAllByTestId(/^png-/, { includeHiddenElements: true })).toHaveLength(2);
});
