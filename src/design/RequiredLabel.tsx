/*
 * Lays out a label in a row, with an optional star on either side and an optional extra text at
 * the end. The stars are drawn by the same `Label` and get the same text props, so their weight
 * follows that of the text.
 */
import { StyleSheet, View } from 'react-native';
import { Text, type TextProps } from './Text';
import { BodyF2 } from './textStyles';
import { theme } from './theme';

type LabelProps = TextProps & { required?: boolean };

/**
 * `size` follows the spread, so a caller's own size has no effect. `style` comes last and can
 * override even the colour of `required`.
 */
export const Label = ({ required, bold = true, style, ...rest }: LabelProps) => (
  <Text {...rest} size={2} bold={bold} style={[styles.label, required && styles.required, style]} />
);

type Props = TextProps & {
  /** A star after the label. */
  isRequired?: boolean;
  /** A star before it. */
  isRequiredLeft?: boolean;
  extraLabel?: string;
};

/** `accessible={false}` hides it from screen readers, for labels that the field itself repeats. */
export const RequiredLabel = ({ isRequired, isRequiredLeft, extraLabel, accessible = true, style, ...rest }: Props) => (
  <View accessible={accessible} aria-hidden={!accessible} style={styles.row}>
    {isRequiredLeft && <Star {...rest} style={[style, styles.left]} />}
    <Label {...rest} style={style} />
    {isRequired && <Star {...rest} style={[style, styles.right]} />}
    {extraLabel && <BodyF2 style={styles.extra}>{extraLabel}</BodyF2>}
  </View>
);

/**
 * The props passed in include the label's own children; the `*` written here replaces them.
 */
const Star = (props: TextProps) => (
  <Label {...props} required accessible={false} aria-label="mandatory">
    *
  </Label>
);

const styles = StyleSheet.create({
  row: { flexDirection: theme.componentLabelContainerFlexDirection },
  label: {
    lineHeight: 18,
    marginBottom: theme.componentLabelRequiredMarginBottomDefault,
  },
  required: { color: theme.componentLabelRequiredTextColor },
  left: { marginRight: theme.componentLabelRequiredMarginRightDefault },
  right: { marginLeft: theme.componentLabelRequiredMarginRightDefault },
  extra: {
    marginLeft: theme.componentLabelExtraLabelMarginLeft,
    lineHeight: theme.componentLabelExtraLabelLineHeightDefault,
  },
});
