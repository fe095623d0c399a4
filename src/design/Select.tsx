import { useImperativeHandle, useRef, type Ref } from 'react';
import { Platform, StyleSheet, type ViewStyle } from 'react-native';
import PickerSelect, { type PickerSelectProps } from 'react-native-picker-select';
import { Icon } from './Icon';
import { makeLook } from './Text';
import { theme } from './theme';

export type SelectHandle = { open: () => void };

type Props<Value extends string> = {
  ref?: Ref<SelectHandle>;
  /** For screen readers; the choice follows it. */
  label: string;
  /** What each value reads as, in the order in which they are shown. */
  options: { readonly [Each in Value]: string };
  /** Stands first in the list, and in the box while nothing is chosen. */
  placeholder?: string;
  value?: Value;
  /** Gets nothing when the choice is taken back. Without it the choice can only be read. */
  onChange?: (value?: Value) => void;
  /** Of the wheel on iPhones. */
  onDone?: () => void;
};

/** One choice out of a few, in a box that opens the platform's own list. */
export function Select<Value extends string>({
  ref,
  label,
  options,
  placeholder = 'Select',
  value,
  onChange,
  onDone,
}: Props<Value>) {
  const wheel = useRef<PickerSelect>(null);
  const list = useRef<{ focus: () => void }>(null);
  const open = () => (Platform.OS === 'ios' ? wheel.current?.togglePicker(true) : list.current?.focus());
  useImperativeHandle(ref, () => ({ open }));
  return (
    <PickerSelect
      ref={wheel}
      items={Object.entries<string>(options).map(([each, text]) => ({ value: each, label: text }))}
      placeholder={{ label: placeholder, value: '' }}
      value={value ?? ''}
      onValueChange={(next: Value | '') => onChange?.(next || undefined)}
      disabled={!onChange}
      onDonePress={onDone}
      onOpen={Platform.OS === 'android' ? open : undefined}
      useNativeAndroidPickerStyle={false}
      touchableWrapperProps={{
        accessible: true,
        accessibilityRole: 'combobox',
        accessibilityLabel: `${label} ${value ? options[value] : placeholder}`,
        accessibilityHint: 'Double tap to select an option.',
      }}
      textInputProps={{ allowFontScaling: false }}
      pickerProps={{ ref: list, 'aria-label': label } as PickerSelectProps['pickerProps']}
      Icon={Caret}
      style={{ inputIOS: styles.box, inputAndroid: styles.box, inputWeb: styles.webBox, iconContainer: styles.caret }}
    />
  );
}

const Caret = () => <Icon icon_style="caret_down" width={20} height={20} tint={theme.colorForegroundDarkblue} />;

const box: ViewStyle = {
  height: theme.componentIdentificationBottomHeight,
  paddingLeft: theme.componentIdentificationPickerContainerPaddingHorizontal,
  paddingRight: 52,
  borderWidth: theme.componentIdentificationPickerContainerBorderWidth,
  borderRadius: theme.componentIdentificationPickerContainerBorderRadius,
  borderColor: theme.componentIdentificationPickerContainerBorderColor,
  backgroundColor: theme.componentIdentificationPickerContainerBackgroundColor,
};

const styles = StyleSheet.create({
  box: { ...makeLook(4, false, { lineHeight: undefined }), ...box },
  webBox: { ...makeLook(4, false, { lineHeight: undefined }), ...box, appearance: 'none' } as ViewStyle,
  caret: {
    right: 20,
    height: theme.componentIdentificationBottomHeight,
    justifyContent: 'center',
    pointerEvents: 'none',
  },
});
