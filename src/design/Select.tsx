import type { Ref } from 'react';
import { StyleSheet, View } from 'react-native';
import { ChoiceList, type ChoiceListHandle } from '@/platform/ChoiceList';
import { Icon } from './Icon';
import { Text } from './Text';
import { theme } from './theme';

type Props<Value extends string> = {
  ref?: Ref<ChoiceListHandle>;
  label: string;
  /** What screen readers on phones say; by default the label and the choice. */
  spoken?: string;
  /** The text of each value, in the order of the list. */
  options: { readonly [Each in Value]: string };
  /** The first entry of the list, and the text of the box while nothing is chosen. */
  placeholder?: string;
  value?: Value;
  /** Called without a value when the choice is removed. Without `onChange` the select is read-only. */
  onChange?: (value?: Value) => void;
  /** The "Done" button above the wheel on iPhones. */
  onDone?: () => void;
};

/** Opens the platform's own list of choices. */
export function Select<Value extends string>({
  label,
  spoken,
  options,
  placeholder = 'Select',
  value,
  onChange,
  ...rest
}: Props<Value>) {
  const color = theme.colorForegroundDarkblue;
  const choice = value ? options[value] : placeholder;
  const choices = [['', placeholder], ...Object.entries<string>(options)] as [string, string][];
  return (
    <View style={styles.box}>
      <ChoiceList
        label={label}
        choices={choices.map(([each, text]) => ({ value: each, label: text, color }))}
        value={value ?? ''}
        onChange={onChange && ((next) => onChange((next || undefined) as Value | undefined))}
        closed={{
          role: 'combobox',
          'aria-label': spoken ?? `${label} ${choice}`,
          accessibilityHint: 'Double tap to select an option.',
        }}
        {...rest}
      >
        <View style={styles.shown}>
          <Text size={4}>{choice}</Text>
        </View>
      </ChoiceList>
      <View style={styles.caret}>
        <Icon icon_style="caret_down" width={20} height={20} tint={color} />
      </View>
    </View>
  );
}

const side = theme.componentIdentificationPickerContainerPaddingHorizontal;

const styles = StyleSheet.create({
  box: {
    justifyContent: 'center',
    borderWidth: theme.componentIdentificationPickerContainerBorderWidth,
    borderRadius: theme.componentIdentificationPickerContainerBorderRadius,
    borderColor: theme.componentIdentificationPickerContainerBorderColor,
    backgroundColor: theme.componentIdentificationPickerContainerBackgroundColor,
  },
  shown: {
    minHeight: theme.componentIdentificationBottomHeight,
    justifyContent: 'center',
    paddingVertical: theme.sizeSpacer2,
    paddingLeft: side,
    paddingRight: 52,
  },
  caret: { position: 'absolute', right: side, pointerEvents: 'none' },
});
