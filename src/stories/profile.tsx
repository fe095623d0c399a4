import { View } from 'react-native';
import { TEST_INTERNAL_EXPERT_USER, TEST_USER } from '@/devtools/records/people';
import { CounterLimit } from '@/design/CounterLimit';
import { Select } from '@/design/Select';
import { DeleteAccountScreen } from '@/screens/profile/account/DeleteAccountScreen';
import { ManageAccountScreen } from '@/screens/profile/account/ManageAccountScreen';
import { MissYouModal } from '@/screens/profile/account/MissYouModal';
import { YourActivityScreen } from '@/screens/profile/activity/YourActivityScreen';
import { Bio } from '@/screens/profile/bio/Bio';
import { MemberProfileScreen } from '@/screens/profile/bio/MemberProfileScreen';
import { ProfileScreen } from '@/screens/profile/profile/ProfileScreen';
import { YourProfileScreen } from '@/screens/profile/profile/YourProfileScreen';
import { PublicInformationScreen } from '@/screens/profile/publicInformation/PublicInformationScreen';
import { SettingsScreen } from '@/screens/profile/settings/SettingsScreen';
import { storiesOf } from './registry';
import { Scroll } from './storyInfo';

storiesOf('Components')
  .add('Bio', () => (
    <Scroll>
      <Bio user={TEST_USER} />
      <Bio user={TEST_INTERNAL_EXPERT_USER} />
      <Bio isCurrentUser />
    </Scroll>
  ))
  .add('Select', () => (
    <View>
      <Select label="Colour" options={{ blue: 'Blue', red: 'Red' }} placeholder="Choose a colour" onChange={() => {}} />
      <CounterLimit text="Blue" maxCharaters={3} />
    </View>
  ));

const profile = storiesOf('Profile').add('MemberProfileScreen', () => <MemberProfileScreen />, {
  initialParams: { user: TEST_USER },
});
const screens = {
  DeleteAccountScreen,
  ManageAccountScreen,
  MissYouModal,
  ProfileScreen,
  PublicInformationScreen,
  SettingsScreen,
  YourActivityScreen,
  YourProfileScreen,
};
for (const [name, Screen] of Object.entries(screens)) profile.add(name, () => <Screen />);
