import { StyleSheet, View } from 'react-native';
import { formatCount } from '@/base/formatCount';
import { Icon } from '@/design/Icon';
import { Text } from '@/design/Text';
import { theme } from '@/design/theme';
import { ExpertMark } from '../member/ExpertMark';

type Props = { numReactions: number; numComments: number; isExpertComment?: boolean };

/** The numbers of reactions and comments, without buttons. */
export const ReactionsFooterComponent = ({ numReactions, numComments, isExpertComment }: Props) => (
  <View accessible style={styles.row}>
    <Count icon="heart" label="Heart Icon" count={numReactions} />
    <Count icon="comment" label="Comment Icon" count={numComments} />
    {isExpertComment && <ExpertMark large />}
    {isExpertComment && (
      <Text size={2} style={[styles.slate, styles.words]}>
        expert comment
      </Text>
    )}
  </View>
);

const Count = ({ icon, label, count }: { icon: 'heart' | 'comment'; label: string; count: number }) => (
  <View style={styles.count}>
    <Icon icon_style={icon} aria-label={label} width={20} height={20} tint={theme.colorStaticCreamShade} />
    {count > 0 && (
      <Text size={2} style={styles.slate}>
        {formatCount(count)}
      </Text>
    )}
  </View>
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: theme.sizeSpacer2,
    paddingHorizontal: theme.sizeSpacer4,
    paddingBottom: theme.sizeSpacer4,
  },
  count: { flexDirection: 'row', alignItems: 'center', gap: theme.sizeSpacer2, marginRight: theme.sizeSpacer3 },
  slate: { color: theme.colorStaticSlate },
  words: { flexShrink: 1 },
});
