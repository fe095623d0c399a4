import { Fragment, type ReactNode } from 'react';
import { Platform, StyleSheet, View } from 'react-native';
import { Checkbox } from '@/design/Checkbox';
import { Radio } from '@/design/Radio';
import { Text } from '@/design/Text';
import { theme } from '@/design/theme';
import { Touchable } from '@/design/Touchable';

/** The text of each answer, in the order of the list. */
type Options<Value extends string> = { readonly [Each in Value]: string };

const read = <Value extends string>(options: Options<Value>) => Object.entries(options) as [Value, string][];

/** Adds or removes a value. Does nothing if there are `most` already. */
export const toggle = <Value,>(values: Value[], value: Value, most = Infinity) =>
  values.includes(value) ? values.filter((other) => other !== value) : [...values, value].slice(0, most);

type RowProps = {
  kind: 'radio' | 'checkbox';
  label: string;
  isOn: boolean;
  isBold?: boolean;
  isGreyed?: boolean;
  disabled?: boolean;
  onPress: () => void;
};

const roles = { checkbox: 'checkbox', radio: Platform.OS === 'android' ? 'radiogroup' : 'radio' } as const;

/** An answer. The whole row can be pressed. */
export const Choice = ({ kind, label, isOn, isBold, isGreyed, disabled, onPress }: RowProps) => (
  <Touchable role={roles[kind]} aria-checked={isOn} disabled={disabled} onPress={onPress} style={styles.row}>
    {kind === 'radio' ? <Radio selected={isOn} /> : <Checkbox value={isOn} disabled={disabled} />}
    <Text size={3} bold={isBold} style={[styles.label, isGreyed && styles.greyed]}>
      {label}
    </Text>
  </Touchable>
);

type OneOfProps<Value extends string> = {
  options: Options<Value>;
  value?: Value;
  /** Without it the choice is read-only. */
  onChange?: (value: Value) => void;
  /** Shown below the selected row; the other rows are then greyed. */
  children?: ReactNode;
};

export const OneOf = <Value extends string>({ options, value, onChange, children }: OneOfProps<Value>) =>
  read(options).map(([option, label]) => (
    <Fragment key={option}>
      <Choice
        kind="radio"
        label={label}
        isOn={option === value}
        isBold={children !== undefined}
        isGreyed={children !== undefined && !!value && option !== value}
        disabled={!onChange}
        onPress={() => onChange?.(option)}
      />
      {children !== undefined && option === value && <View style={styles.below}>{children}</View>}
    </Fragment>
  ));

type SomeOfProps<Value extends string> = {
  options: Options<Value>;
  /** In the order of selection. */
  values: Value[];
  onChange: (values: Value[]) => void;
  most?: number;
};

export const SomeOf = <Value extends string>({ options, values, onChange, most = Infinity }: SomeOfProps<Value>) =>
  read(options).map(([option, label]) => (
    <Choice
      key={option}
      kind="checkbox"
      label={label}
      isOn={values.includes(option)}
      disabled={values.length >= most && !values.includes(option)}
      onPress={() => onChange(toggle(values, option, most))}
    />
  ));

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: theme.sizeSpacer3,
    minHeight: 48,
    paddingVertical: theme.sizeSpacer2,
  },
  label: { flex: 1 },
  greyed: { color: theme.colorForegroundSlate },
  below: { paddingLeft: 27 + theme.sizeSpacer3 /* in line with the label */, paddingBottom: theme.sizeSpacer4 },
});
