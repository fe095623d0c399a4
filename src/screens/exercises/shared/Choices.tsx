import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Checkbox } from '@/design/Checkbox';
import { BodyF3 } from '@/design/textStyles';
import { theme } from '@/design/theme';
import { Touchable } from '@/design/Touchable';
import { MAX_OWN_WORDS, press, SOMETHING_ELSE, type Choice } from './choice';
import { NotesField } from './NotesField';

type Props = {
  options: readonly { text: ReactNode; value: string }[];
  choice: Choice;
  onChange: (choice: Choice) => void;
  /** Shown in the field for the member's own words. */
  placeholderText?: string;
  /** An answer that excludes all others, such as "I’m not sure". */
  disabledValue?: string;
};

/** A question with several answers. */
export function Choices({ options, choice, onChange, placeholderText = '', disabledValue }: Props) {
  const { chosen, text: ownWords } = choice;
  const isExcluded = (value: string) => value !== disabledValue && chosen.includes(disabledValue ?? '');
  return (
    <View style={styles.list}>
      {options.map(({ text, value }) => (
        <View key={value}>
          <Touchable
            role="checkbox"
            aria-checked={chosen.includes(value)}
            aria-disabled={isExcluded(value)}
            onPress={() => onChange(press(choice, value, disabledValue))}
            style={styles.row}
          >
            <Checkbox value={chosen.includes(value)} disabled={isExcluded(value)} marginRight={16} />
            <BodyF3 style={[styles.text, isExcluded(value) && styles.excluded]}>{text}</BodyF3>
          </Touchable>
          {value === SOMETHING_ELSE && chosen.includes(value) && (
            <NotesField
              label="Something else"
              placeholder={placeholderText}
              value={ownWords}
              onChangeText={(words) => onChange({ chosen, text: words })}
              limit={MAX_OWN_WORDS}
              height={118}
              isKept
            />
          )}
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  list: { paddingHorizontal: 32 },
  row: { flexDirection: 'row', alignItems: 'center', minHeight: 52, paddingVertical: theme.sizeSpacer2 },
  text: { flex: 1 },
  excluded: { color: theme.colorForegroundSlate },
});
