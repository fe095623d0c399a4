import { memo } from 'react';
import { ActivityIndicator, type PressableProps, type StyleProp, type ViewStyle } from 'react-native';
import { Pressable } from '@/platform/Pressable';
import type { EIcon } from './assets';
import { iconSizes, kinds, sizes, styles } from './buttonStyles';
import { Icon } from './Icon';
import { Text } from './Text';
import { theme, type ColorToken } from './theme';

type ContentProps = {
  buttonText?: string;
  buttonSize?: keyof typeof sizes;
  fontSize?: number;
  iconName?: EIcon;
  /** "Right": after the label. */
  iconPosition?: 'Default' | 'Right';
  /** Shows a spinner and ignores presses. */
  loading?: boolean;
};

export type ButtonProps = Omit<PressableProps, 'style' | 'children'> &
  ContentProps & {
    buttonType?: keyof typeof kinds;
    buttonDisabled?: boolean;
    /** An "on" state, such as that of a joined group. */
    isActive?: boolean;
    buttonBackgroundColor?: ColorToken;
    /** For colours that the server sends; `buttonBackgroundColor` wins. */
    buttonBackgroundHex?: string;
    style?: StyleProp<ViewStyle>;
  };

export const Button = memo(function Button({
  buttonText,
  buttonType = 'Default',
  buttonSize = 'Default',
  buttonDisabled,
  loading,
  isActive,
  buttonBackgroundColor,
  buttonBackgroundHex,
  fontSize,
  iconName,
  iconPosition,
  style,
  ...rest
}: ButtonProps) {
  const kind = kinds[buttonType];
  const disabled = buttonDisabled || loading;
  const backgroundColor = buttonBackgroundColor ? theme[buttonBackgroundColor] : buttonBackgroundHex;
  /** Moved onto its shadow, and dark. */
  const isPushedIn = (pressed: boolean) => isActive || (pressed && buttonType === 'Shadow');
  const colorWhile = (pressed: boolean) => {
    if (disabled) return theme.componentButton2DisabledColor;
    return isPushedIn(pressed) ? theme.componentButton2StyleShadowActiveColor : theme.componentButton2Color;
  };
  return (
    <Pressable
      role="button"
      aria-label={buttonText}
      aria-busy={loading}
      disabled={disabled}
      hitSlop={buttonSize === 'Small' ? 6 : undefined}
      {...rest}
      style={({ pressed }) => [
        styles.frame,
        sizes[buttonSize].frame,
        kind.rest,
        backgroundColor ? { backgroundColor } : undefined,
        (pressed || isActive) && kind.on,
        isActive && styles.active,
        disabled && kind.disabled,
        pressed && kind.pressed,
        isPushedIn(pressed) && styles.pushedIn,
        style,
      ]}
    >
      {({ pressed }) => (
        <Content
          {...{ buttonText, buttonSize, fontSize, iconName, iconPosition, loading }}
          color={colorWhile(pressed)}
        />
      )}
    </Pressable>
  );
});

function Content({
  buttonText,
  buttonSize = 'Default',
  fontSize,
  iconName,
  iconPosition = 'Default',
  loading,
  color,
}: ContentProps & { color: string }) {
  const side = iconSizes[buttonSize];
  const icon = iconName && (
    <Icon icon_style={iconName} tint={color} width={side} height={side} style={styles[`icon${iconPosition}`]} />
  );
  return (
    <>
      {iconPosition === 'Default' && icon}
      <Text bold style={[styles.label, sizes[buttonSize].label, { color }, fontSize ? { fontSize } : undefined]}>
        {buttonText}
      </Text>
      {loading && (
        <ActivityIndicator aria-hidden size="small" color={theme.colorForegroundDarkblue} style={styles.indicator} />
      )}
      {iconPosition === 'Right' && icon}
    </>
  );
}
