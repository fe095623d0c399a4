import { memo } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { isDeepEqual } from '@/base/isDeepEqual';
import { nameOfSuggestion, type TagSuggestion } from '@/data/group/tagSearchMapper';
import { Avatar } from '@/design/Avatar';
import { boxShadow } from '@/design/boxShadow';
import { SvgUri } from '@/design/SvgFromUrl';
import { Text } from '@/design/Text';
import { theme } from '@/design/theme';
import { Touchable } from '@/design/Touchable';
import { useSpoken } from '@/design/useSpoken';

type Look = {
  /** "short": less room for the name. */
  variant?: 'long' | 'short';
  /** Pass the same function at each render: the list ignores changes of it. */
  onPress: (suggestion: TagSuggestion) => void;
};
type ListProps = Look & { show: boolean; items: TagSuggestion[]; total: number };

const ROW_HEIGHT = 56;
const MAX_ROWS = 4; // the list scrolls if there are more

const idsOf = ({ show, items }: ListProps) => [show, ...items.map(({ item }) => item.id)];

/** The members and groups that the text can mention. */
export const AutocompleteList = memo(
  function AutocompleteList({ show, items, total, ...look }: ListProps) {
    useSpoken(show && items.length ? `Suggestions: ${items.map(nameOfSuggestion).join(', ')}` : undefined);
    if (!show || !items.length) return null;
    const isLong = total > MAX_ROWS;
    return (
      <View style={styles.card}>
        <ScrollView keyboardShouldPersistTaps="always" nestedScrollEnabled>
          {items.map((suggestion, index) => (
            <AutocompleteItem
              key={suggestion.item.id}
              item={suggestion}
              last={!isLong && index === items.length - 1}
              {...look}
            />
          ))}
          {isLong && <View style={styles.footer} />}
        </ScrollView>
      </View>
    );
  },
  (before, after) => isDeepEqual(idsOf(before), idsOf(after)),
);

function AutocompleteItem({
  item: suggestion,
  last,
  variant = 'long',
  onPress,
}: Look & { item: TagSuggestion; last: boolean }) {
  const { type, item, subscribed } = suggestion;
  return (
    <Touchable role="button" onPress={() => onPress(suggestion)} style={[styles.row, !last && styles.divided]}>
      {type === 'Group' ? (
        <View style={[styles.disc, { backgroundColor: item.color ?? theme.colorStaticWhite }]}>
          <SvgUri uri={item.thumbnail_img} width="100%" height="100%" preserveAspectRatio="xMidYMid slice" />
        </View>
      ) : (
        <Avatar size="small" source={item.picture} />
      )}
      <View style={[styles.words, variant === 'long' && styles.oneLine]}>
        <Text size={2} bold numberOfLines={2} style={variant === 'long' && styles.name}>
          {nameOfSuggestion(suggestion)}
        </Text>
        {type === 'User' && subscribed && (
          <Text size={1} style={styles.member}>
            group member
          </Text>
        )}
      </View>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  card: {
    flexShrink: 1,
    maxHeight: MAX_ROWS * ROW_HEIGHT + 20,
    borderWidth: 1,
    borderRadius: 4,
    borderColor: theme.colorStaticGrey4,
    backgroundColor: theme.colorBackgroundPageCreamLite,
    boxShadow: boxShadow(0, 2, 4, theme.colorStaticBlack, 0.1),
  },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: ROW_HEIGHT,
    paddingVertical: 8,
    paddingHorizontal: 20,
  },
  divided: { borderBottomWidth: 1, borderColor: theme.colorStaticGrey4 },
  disc: { width: 32, height: 32, borderRadius: 16, overflow: 'hidden' },
  words: { flex: 1 },
  oneLine: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  name: { flex: 1 },
  member: { color: theme.colorForegroundSlate },
  footer: { height: 20 },
});
