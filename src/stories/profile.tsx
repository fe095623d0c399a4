import { View } from 'react-native';
import { CounterLimit } from '@/design/CounterLimit';
import { Select } from '@/design/Select';
import { ManageAccountScreen } from '@/screens/profile/account/ManageAccountScreen';
import { YourActivityScreen } from '@/screens/profile/activity/YourActivityScreen';
import { YourProfileScreen } from '@/screens/profile/profile/YourProfileScreen';
import { PublicInformationScreen } from '@/screens/profile/publicInformation/PublicInformationScreen';
import { storiesOf } from './registry';

storiesOf('Components').add('Select', () => (
  <View>
    <Select label="Colour" options={{ blue: 'Blue', red: 'Red' }} placeholder="Choose a colour" onChange={() => {}} />
    <CounterLimit text="Blue" maxCharaters={3} />
  </View>
));

const profile = storiesOf('Profile');
const screens = { ManageAccountScreen, PublicInformationScreen, YourActivityScreen, YourProfileScreen };
for (const [name, Screen] of Object.entries(screens)) profile.add(name, () => <Screen />);
