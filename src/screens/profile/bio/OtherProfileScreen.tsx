import { ScrollView } from 'react-native';
import { Safe } from '@/design/layout';
import { Text } from '@/design/Text';
import { useParams } from '@/navigation/hooks';

/** Holds the place of a member's own page: so far nothing leads here. */
export function OtherProfileScreen() {
  const { username } = useParams<'OtherProfile'>();
  return (
    <Safe>
      <ScrollView>
        <Text>OtherProfile {username}</Text>
      </ScrollView>
    </Safe>
  );
}
