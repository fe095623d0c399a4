/*
 * Checks what useBio makes of different members, seen by others and by themselves. Each row of the
 * table gives the props and the expected name, subtitle, bio and picture.
 */
import { act } from '@testing-library/react-native';
import { renderInApp } from '@test/app';
import type { UserProfile } from '@/data/user/userMapper';
import { appLifecycleActions } from '@/store/appLifecycle/appLifecycle';
import { useBio, type BioProps } from './BioHooks';

const member = { first_name: 'Maya', last_name: 'Castellanos', city: 'Tucson', state: 'AZ', pronouns: 'she/her' };
/**
 * Has both bios, so the rows can show which one is chosen: others see the expert bio, the member
 * their own.
 */
const expert: Partial<UserProfile> = {
  is_expert: true,
  expert_display_name: 'Dr. Osei',
  bio: 'For friends',
  expert_bio: 'For members',
  picture: 'old.jpg',
};

test.each<[BioProps, name: string, subtitle: string, bio: string, picture: string]>([
  [{ user: member }, 'Maya C.', 'Tucson, AZ • she/her', '', ''],
  [{ user: { ...member, city: '', state: '' } }, 'Maya C.', 'she/her', '', ''],
  [{ user: expert }, 'Dr. Osei', '', 'For members', 'old.jpg'],
  [{ user: expert, isCurrentUser: true }, 'Dr. Osei', '', 'For friends', 'new.jpg'],
  [{ isCurrentUser: true }, '', '', '', 'new.jpg'],
])('%j', (props, name, subtitle, bio, picture) => {
  const { store, current } = renderInApp(() => useBio(props));
  // Every case holds a new picture in the store, which proves that it replaces only the current
  // user's.
  act(() => void store.dispatch(appLifecycleActions.setImage({ path: 'new.jpg' })));
  expect(current()).toMatchObject({ name, subtitle, bio, picture });
});
