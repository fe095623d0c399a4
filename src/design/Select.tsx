import { useImperativeHandle, useRef, type Ref } from 'react';
import { Platform, StyleSheet, type ViewStyle } from 'react-native';
import PickerSelect, { type PickerSelectProps } from 'react-native-picker-select';
import { Icon } from './Icon';
import { makeLook } from './Text';
import { theme } from './theme';

export type SelectHandle = { open: () => void };

type Props = {
  ref?: Ref<SelectHandle>;
  /** For screen readers; the choice follows it. */
  label: string;
  choices: readonly string[];
  /** Stands first in the list, and in the box while nothing is chosen. */
  placeholder: string;
  /** Empty: nothing is chosen. */
  value: string;
  onChange: (value: string) => void;
  /** Of the wheel on iPhones. */
  onDone?: () => void;
};

/** One choice out of a few, in a box that opens the platform's own list. */
export function Select({ ref, label, choices, placeholder, value, onChange, onDone }: Props) {
  const wheel = useRef<PickerSelect>(null);
  const list = useRef<{ focus: () => void }>(null);
  const open = () => (Platform.OS === 'ios' ? wheel.current?.togglePicker(true) : list.current?.focus());
  useImperativeHandle(ref, () => ({ open }));
  return (
    <PickerSelect
      ref={wheel}
      items={choices.map((choice) => ({ label: choice, value: choice }))}
      placeholder={{ label: placeholder, value: '' }}
      value={value}
      onValueChange={onChange}
      onDonePress={onDone}
      onOpen={Platform.OS === 'android' ? open : undefined}
      useNativeAndroidPickerStyle={false}
      touchableWrapperProps={{
        accessible: true,
        accessibilityRole: 'combobox',
        accessibilityLabel: `${label} ${value || placeholder}`,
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
