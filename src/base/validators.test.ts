import { getIsValidPassword, validateEmail, validateZipCode } from './validators';

test.each([
  ['maya@example.org', true],
  ['Maya.R+app@mail.example.ORG', true],
  ['josé@example.org', true],
  ['"maya r"@example.org', true],
  ['maya@[999.1.1.1]', true],
  ['', false],
  ['maya', false],
  ['maya@example', false],
  ['maya@example.o', false],
  ['maya@exämple.org', false],
  ['maya..r@example.org', false],
  ['maya@example.org ', false],
  ['maya@example.org, ben@example.org', false],
])('e-mail address "%s" is accepted: %s', (email, accepted) =>
  expect(validateEmail(email)).toBe(accepted ? null : 'Please enter a valid email address'),
);

test.each([
  ['GraphQL error: Invalid inputs', 'that email address is already in use'],
  ['Something else', 'Unknown error'],
])('an address refused by the server with "%s"', (message, expected) =>
  expect(validateEmail('maya@example.org', { message })).toBe(expected),
);

test.each([
  ['letters1', false],
  ['letters !', false],
  ['letters 1', true],
  ['~9', true],
  ['ß9', false],
])('password "%s" is valid: %s', (password, valid) => expect(getIsValidPassword(password)).toBe(valid));

test.each([
  ['12345', null],
  ['1234', 'Please enter a five digit zip code.'],
  ['12345 ', 'Please enter a valid zip code'],
  ['abcde', 'Please enter a valid zip code'],
  ['', 'Please enter a valid zip code'],
])('zip code "%s": %s', (zipCode, message) =>
  expect(validateZipCode(zipCode)).toEqual({ error: message !== null, message }),
);
