/*
 * Tests PasswordField through a small form that keeps the typed text in state. One test follows
 * the label that a screen reader gets as the password is shown and hidden, the other checks when
 * an error message appears.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { PasswordField } from './PasswordField';

/**
 * Reports an error whenever the value is empty, so the message is already passed in on the first
 * render.
 */
function Form() {
  const [value, setValue] = useState('');
  return <PasswordField value={value} onChangeText={setValue} errorMessage={value ? '' : 'Too short'} />;
}

test('a phone’s screen reader hears a password only when asked to show it', () => {
  render(<Form />);
  fireEvent.changeText(screen.getByLabelText('password'), 'Joriva-2026!');
  // A function, because each flip changes the label and the element must be looked up again.
  const field = () => screen.getByLabelText(/text field/);
  const flip = () => fireEvent(field(), 'accessibilityAction', { nativeEvent: { actionName: 'secure text' } });
  const state = () => [field().props['aria-label'], screen.getByLabelText('password').props.secureTextEntry];

  const hidden = ['Password, Secured text field.', true];
  expect(state()).toEqual(hidden);
  flip();
  expect(state()).toEqual(['Password, Unsecured text field. Password is Joriva-2026!', false]);
  flip();
  expect(state()).toEqual(hidden);
});

test('a field is faulted only once it has held text', () => {
  render(<Form />);
  const type = (text: string) => fireEvent.changeText(screen.getByLabelText('password'), text);
  expect(screen.queryByText('Too short')).toBeNull();
  type('J');
  expect(screen.queryByText('Too short')).toBeNull();
  type('');
  // Throws if the message is absent, so the lookup is itself the check.
  screen.getByText('Too short');
});
