/*
 * Draws the title field with its label, an example and a counter. The title and the focus both
 * live in the parent: typing and focusing only call back, and the new values return as props.
 */
import { memo } from 'react';
import { StyleSheet } from 'react-native';
import { makeLook, Text } from '@/design/Text';
import { theme } from '@/design/theme';
import { TextInput } from '@/platform/TextInput';

/**
 * Limits the input and is shown in the counter, so the two can't disagree: "Shoes" reads "5 / 90".
 */
const MAX_LENGTH = 90;

type Props = {
  title: string;
  change: (changes: { title: string }) => void;
  isFocused: boolean;
  setIsFocused: (isFocused: boolean) => void;
  readOnly: boolean;
};

/**
 * Without focus the counter holds a single space instead of nothing, which keeps the line's
 * height, so the fields below don't jump when the focus changes.
 */
export const TitleInput = memo(({ title, change, isFocused, setIsFocused, readOnly }: Props) => (
  <>
    <Text size={3} bold>
      Title or question*
    </Text>
    <Text size={2} style={styles.example}>
      Example: Getting a 504 plan for my 8-year-old with ADHD
    </Text>
    <TextInput
      value={title}
      onChangeText={(next) => change({ title: next })}
      onFocus={() => setIsFocused(true)}
      onBlur={() => setIsFocused(false)}
      readOnly={readOnly}
      aria-label="Title or question"
      multiline
      scrollEnabled={false}
      maxLength={MAX_LENGTH}
      allowFontScaling={false}
      style={styles.field}
    />
    <Text size={1} style={styles.count}>
      {isFocused ? `${title.length} / ${MAX_LENGTH}` : ' '}
    </Text>
  </>
));

const styles = StyleSheet.create({
  example: { marginTop: 4, color: theme.colorForegroundSlate },
  field: {
    ...makeLook(3, false, { fontSize: 18, lineHeight: 23 }),
    minHeight: 52,
    marginTop: 12,
    padding: 12,
    borderWidth: 1,
    borderRadius: 5,
    borderColor: theme.colorStaticGrey3,
  },
  count: { marginTop: 4, textAlign: 'right', color: theme.colorForegroundSlate },
});
