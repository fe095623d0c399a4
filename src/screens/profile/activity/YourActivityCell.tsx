/*
 * Draws one row of the activity list: an icon, a sentence that says what was done and where, a
 * quotation of the text, and its age. The hook works out the parts and this component joins them,
 * leaving out those that are missing.
 */
import { StyleSheet, View } from 'react-native';
import { runOn } from '@/base/text';
import { isPost } from '@/cards/item/contentItem';
import { HeaderPlaceholder } from '@/cards/post/HeaderPlaceholder';
import { Icon } from '@/design/Icon';
import { Opener } from '@/design/Opener';
import { Text } from '@/design/Text';
import { theme } from '@/design/theme';
import { useYourActivityCell } from './YourActivityCellHooks';
import type { Activity } from './YourActivityHooks';

/** Of three lines and their age. */
const CELL_HEIGHT = 130;

/** One of the user's own posts or comments. */
export function YourActivityCell({ item }: { item: Activity }) {
  const { isLoading, title, group, body, time, onPress } = useYourActivityCell(item);
  // The placeholder takes about the room of a full row, so the list moves little when the text
  // arrives.
  if (isLoading) return <HeaderPlaceholder height={CELL_HEIGHT} style={styles.loading} />;
  // Title and group are optional, and the punctuation follows them. With "Asked a question" and a
  // group the row reads "Asked a question in", the group, a colon and the quotation; with neither,
  // only the quotation is left. Without onPress the row has no button role, so it isn't announced
  // as something to press.
  return (
    <Opener role={onPress && 'button'} onPress={onPress} style={styles.cell}>
      <Icon
        icon_style={isPost(item) ? 'edit' : 'comments'}
        width={20}
        height={20}
        tint={theme.colorForegroundDarkblue}
      />
      <View style={styles.text}>
        <Text size={2} numberOfLines={3} style={styles.slate}>
          {title}
          {title && group && ' in '}
          {group && (
            <Text size={2} bold style={styles.slate}>
              {group}
            </Text>
          )}
          {(title || group) && ': '}“
          <Text size={2} bold>
            {runOn(body)}
          </Text>
          ”
        </Text>
        <Text size={1} style={styles.slate}>
          {time}
        </Text>
      </View>
    </Opener>
  );
}

const styles = StyleSheet.create({
  loading: { marginHorizontal: theme.sizeSpacer4 },
  cell: {
    flexDirection: 'row',
    gap: theme.sizeSpacer4,
    marginHorizontal: theme.sizeSpacer4,
    paddingVertical: theme.sizeSpacer4,
    borderBottomWidth: 1,
    borderBottomColor: theme.componentArrowBlockLinkLineBorderColor,
  },
  text: { flex: 1, gap: theme.sizeSpacer1 },
  slate: { color: theme.colorStaticSlate },
});
