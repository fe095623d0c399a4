import { useImperativeHandle, useRef, type Ref } from 'react';
import { Platform, StyleSheet, View, type ViewStyle } from 'react-native';
import PickerSelect, { type PickerSelectProps } from 'react-native-picker-select';
import { Icon } from './Icon';
import { Text } from './Text';
import { theme } from './theme';
import { useIsReducedMotionEnabled } from './useIsReducedMotionEnabled';

export type SelectHandle = { open: () => void };

type Props<Value extends string> = {
  ref?: Ref<SelectHandle>;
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

const isWeb = Platform.OS === 'web';

/** Opens the platform's own list of choices. */
export function Select<Value extends string>({
  ref,
  label,
  options,
  placeholder = 'Select',
  value,
  onChange,
  onDone,
  ...rest
}: Props<Value>) {
  const isStill = useIsReducedMotionEnabled();
  const wheel = useRef<PickerSelect>(null);
  const list = useRef<{ focus: () => void }>(null);
  const open = () => (Platform.OS === 'ios' ? wheel.current?.togglePicker(true) : list.current?.focus());
  useImperativeHandle(ref, () => ({ open }));

  const color = theme.colorForegroundDarkblue;
  const choice = value ? options[value] : placeholder;
  const shown = (
    <View aria-hidden={isWeb} style={styles.shown}>
      <Text size={4}>{choice}</Text>
    </View>
  );
  return (
    <View style={styles.box}>
      {isWeb && shown}
      <PickerSelect
        ref={wheel}
        items={Object.entries<string>(options).map(([each, text]) => ({ value: each, label: text, color }))}
        placeholder={{ label: placeholder, value: '', color }}
        value={value ?? ''}
        onValueChange={(next: Value | '') => onChange?.(next || undefined)}
        disabled={!onChange}
        onDonePress={onDone}
        onOpen={Platform.OS === 'android' ? open : undefined}
        useNativeAndroidPickerStyle={false}
        modalProps={isStill ? ({ animationType: 'fade' } as object) : undefined}
        touchableWrapperProps={{
          accessible: true,
          accessibilityRole: 'combobox',
          accessibilityLabel: rest.spoken ?? `${label} ${choice}`,
          accessibilityHint: 'Double tap to select an option.',
        }}
        pickerProps={{ ref: list, 'aria-label': label } as PickerSelectProps['pickerProps']}
        style={isWeb ? { viewContainer: StyleSheet.absoluteFill, inputWeb: styles.inBrowsers } : {}}
      >
        {shown}
      </PickerSelect>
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
  /** Lies invisibly over the text, since a browser's own <select> would cut a long choice instead of wrapping it. */
  inBrowsers: {
    appearance: 'none',
    width: '100%',
    height: '100%',
    borderWidth: 0,
    backgroundColor: 'transparent',
    color: 'transparent',
    opacity: 1, // browsers fade a disabled one
    fontSize: theme.componentTextFontSize4,
  } as ViewStyle,
});
