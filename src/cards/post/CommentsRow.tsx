/*
 * Shows a pressable line of text about a post's comments, with a mark if an expert took part, or
 * nothing at all.
 */
import { StyleSheet } from 'react-native';
import { Text } from '@/design/Text';
import { theme } from '@/design/theme';
import { Touchable } from '@/design/Touchable';
import { ExpertMark } from '../member/ExpertMark';

export type CommentsRowProps = {
  /**
   * Only checked for being there; a press on the row calls `onCardPress`.
   */
  onReply?: () => void;
  onCardPress?: () => void;
  /**
   * Zero and undefined both hide the row. The ternary gives null then, so no stray 0 is rendered.
   */
  numComments?: number;
  text?: string;
  hasExpertEngagement?: boolean;
};

/** Opens the comments, if there are any and the user may reply. */
export const CommentsRow = ({ onReply, onCardPress, numComments, text, hasExpertEngagement }: CommentsRowProps) =>
  numComments && text && onReply ? (
    <Touchable role="button" hitSlop={11} activeOpacity={0.8} onPress={onCardPress} style={styles.row}>
      <Text size={2} bold style={styles.text}>
        {text}
      </Text>
      {hasExpertEngagement && <ExpertMark />}
    </Touchable>
  ) : null;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: theme.sizeSpacer1, marginTop: theme.sizeSpacer3 },
  text: { color: theme.componentPostCardRepliesColor },
});
