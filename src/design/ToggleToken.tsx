/*
 * Draws a pressable chip with a title and an optional icon, and presents it to assistive
 * technology as a checkbox. It keeps no state: the caller passes `selected` and changes it from
 * its own `onPress`, which reaches Touchable with the rest of the props. Selection changes the
 * background and the title's weight, while disabling stops presses and lays its own colours over
 * those of a selected chip.
 */
import { StyleSheet } from 'react-native';
import type { EIcon } from './assets';
import { Icon } from './Icon';
import { Text } from './Text';
import { theme } from './theme';
import { Touchable, type TouchableProps } from './Touchable';

/**
 * Switch the chip off with `buttonDisabled`, not with the inherited `disabled`: it drives both the
 * press handling and the colours, and is set after the spread props, so it wins.
 */
type Props = TouchableProps & { title: string; selected?: boolean; buttonDisabled?: boolean; icon?: EIcon };

/**
 * The order of the props matters. Role, accessibility state and hit slop stand before `rest`, so a
 * caller may replace them; a passed `accessibilityState` replaces the whole object, `selected`
 * included. `disabled` and `style` stand after it. In the style list later entries win, so a chip
 * both selected and disabled gets the disabled background, and the caller's `style` beats them
 * all.
 */
export const ToggleToken = ({ title, selected = false, buttonDisabled = false, icon, style, ...rest }: Props) => (
  <Touchable
    role="checkbox"
    aria-checked={selected} // browsers know no `selected` on a checkbox
    accessibilityState={{ selected }}
    hitSlop={7}
    {...rest}
    disabled={buttonDisabled}
    style={[styles.chip, selected && styles.selected, buttonDisabled && styles.disabled, style]}
  >
    <Text
      size={2}
      bold={selected}
      style={[styles.title, icon && styles.besideIcon, buttonDisabled && styles.disabledTitle]}
    >
      {title}
    </Text>
    {icon && (
      <Icon
        icon_style={icon}
        tint={buttonDisabled ? theme.componentButtonToggleDisabledColor : theme.componentButtonToggleColor}
        {...iconSizes[icon]}
      />
    )}
  </Touchable>
);

/**
 * An icon without an entry yields undefined, and spreading that adds no props, so Icon then gets
 * no width or height from here.
 */
const iconSizes: { [name in EIcon]?: { width: number; height: number } } = {
  add_no_outline: { width: 13, height: 12 },
  check_no_outline: { width: 12, height: 12 },
};

/**
 * The border width is set only in `chip`, so selecting or disabling changes colours but not the
 * chip's border size. The gap of 10 belongs to the title and is added only with an icon, which
 * keeps a lone title centred.
 */
const styles = StyleSheet.create({
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    paddingVertical: theme.componentButtonTogglePaddingY,
    paddingHorizontal: theme.componentButtonTogglePaddingX,
    borderWidth: theme.componentButtonToggleBorderWidth,
    borderRadius: theme.componentButtonToggleBorderRadius,
    borderColor: theme.componentButtonToggleBorderColor,
    backgroundColor: theme.componentButtonToggleBackgroundColor,
  },
  selected: { backgroundColor: theme.componentButtonToggleActiveBackgroundColor },
  disabled: {
    borderColor: theme.componentButtonToggleDisabledBorderColor,
    backgroundColor: theme.componentButtonToggleDisabledBackgroundColor,
  },
  title: { color: theme.componentButtonToggleColor, letterSpacing: 0 },
  besideIcon: { marginRight: 10 },
  disabledTitle: { color: '#969696' }, // no token has this grey
});
