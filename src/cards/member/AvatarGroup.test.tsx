/*
 * Renders the avatar row for different numbers of known people and checks how many pictures
 * appear, what the text for the others says and what the button is called. Further cases cover an
 * empty list and a member known only by id, whose picture has to be queried first.
 */
import { MockedProvider } from '@apollo/client/testing/react';
import { act, render, screen } from '@testing-library/react-native';
import { Image } from 'expo-image';
import { USER_PUBLIC_PROFILE } from '@/data/user/userDocuments';
import { AvatarGroup } from './AvatarGroup';

jest.useFakeTimers();

const people = (count: number) => Array.from({ length: count }, (_, index) => ({ url: `http://localhost/${index}` }));

/**
 * An avatar without a picture has no `Image`, which is why the failed query below expects 1 for
 * two people.
 */
const pictures = () => screen.UNSAFE_queryAllByType(Image).map(({ props }) => props.source);

// The columns are the avatars given, `numMembers`, the pictures and text expected, and `max`. With
// 20 given of 280, the default limit of 9 leaves 280 - 9 = 271. The last two rows lie on either
// side of the short format: 1000 - 1 = 999 is written out, 1001 - 1 = 1000 becomes 1k.
test.each([
  [20, 280, 9, '+271', undefined],
  [7, 80, 7, '+73', undefined],
  [9, 9, 9, null, undefined],
  [2, 0, 2, null, undefined],
  [5, 5, 3, '+2', 3],
  [1, 1000, 1, '+999', undefined],
  [1, 1001, 1, '1k', undefined],
])('%i people known of %i: %i shown, then %s', (known, numMembers, shown, others, max) => {
  render(<AvatarGroup avatars={people(known)} numMembers={numMembers} max={max} />);
  expect(pictures()).toHaveLength(shown);
  if (others) expect(screen.getByText(others)).toBeVisible();
  else expect(screen.queryByText(/./)).toBeNull();
  expect(screen.getByRole('button', { name: `${numMembers} group members` })).toBeVisible();
});

test('nobody: nothing', () => {
  render(<AvatarGroup avatars={[]} numMembers={500} />);
  expect(screen.toJSON()).toBeNull();
});

test.each([
  ['loaded', { result: { data: { userPublicProfile: { picture: 'http://localhost/maya' } } } }, 2],
  ['an empty disc when it cannot be loaded', { error: new Error('500') }, 1],
])('the picture of a member known by id: %s', async (_, answer, shown) => {
  // Only maya needs an answer, since sam comes with a url and is not queried.
  const mocks = [{ request: { query: USER_PUBLIC_PROFILE, variables: { id: 'maya' } }, ...answer }];
  render(
    <MockedProvider mocks={mocks} defaultOptions={{ watchQuery: { fetchPolicy: 'no-cache' } }}>
      <AvatarGroup avatars={[{ userId: 'maya' }, { userId: 'sam', url: 'http://localhost/sam' }]} numMembers={2} />
    </MockedProvider>,
  );
  // The mocked answer arrives on a timer, which stands still until the fake timers are run.
  await act(() => jest.runAllTimersAsync());
  expect(pictures()).toHaveLength(shown);
  expect(screen.getByRole('button')).toBeVisible();
});
