import { StyleSheet, View } from 'react-native';
import { ExpertMark } from '@/cards/member/ExpertMark';
import type { SimplifiedUser } from '@/data/user/userMapper';
import { HPill } from '@/design/HPill';
import { Text } from '@/design/Text';
import { theme } from '@/design/theme';

type Props = Pick<SimplifiedUser, 'picture' | 'expert_display_name' | 'expert_group'>;

export function ExpertPill({ picture, expert_display_name, expert_group }: Props) {
  const about = expert_group?.short_description;
  return (
    <View style={styles.row}>
      <View style={styles.words}>
        <Text size={4} bold>
          Ask our expert {expert_display_name} <ExpertMark />
        </Text>
        <Text size={3} numberOfLines={4}>
          your questions{about && ` about ${about}`}
        </Text>
      </View>
      <HPill imageURL={picture} style={styles.photo} />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: theme.sizeSpacer2, marginLeft: theme.sizeSpacer4 },
  words: { flex: 1, gap: theme.sizeSpacer1, paddingTop: theme.sizeSpacer3 },
  photo: { width: '42%', maxWidth: 160, height: 160, marginTop: 0, marginLeft: 0 },
});
