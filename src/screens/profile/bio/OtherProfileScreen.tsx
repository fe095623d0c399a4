import { ScrollView } from 'react-native';
import { Safe } from '@/design/layout';
import { Text } from '@/design/Text';
import { useParams } from '@/navigation/hooks';

/** A placeholder for a member's own page. Nothing opens it yet. */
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
