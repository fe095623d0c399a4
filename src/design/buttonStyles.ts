import { StyleSheet, type ViewStyle } from 'react-native';
import { boxShadow } from './boxShadow';
import { theme } from './theme';

/** The negative margin makes up for the border, so that a thicker one doesn't move the neighbours. */
const edge = (borderWidth: number, borderColor: string) => ({ borderWidth, borderColor, margin: -borderWidth });

const dark = theme.componentButton2StyleShadowActiveBackgroundColor;

/** `on`: while pressed or active. `underFinger`: the background while pressed, if it isn't the usual one. */
const makeKind = (kind: 'Default' | 'Shadow' | 'Outline' | 'Link', rest?: ViewStyle, underFinger?: string) =>
  StyleSheet.create({
    rest: {
      backgroundColor: theme[`componentButton2Style${kind}BackgroundColorDefault`],
      ...edge(
        theme[`componentButton2Style${kind}BoxShadowSpread`],
        theme[`componentButton2Style${kind}BoxShadowColor`],
      ),
      ...rest,
    },
    on: {
      ...edge(
        theme[`componentButton2Style${kind}FocusBoxShadowSpread`],
        theme[`componentButton2Style${kind}FocusBoxShadowColor`],
      ),
      boxShadow: 'none',
    },
    pressed: { backgroundColor: underFinger ?? theme.componentButton2ActiveBackgroundColor },
  });

const hardShadow = boxShadow(
  theme.componentButton2StyleShadowBoxShadowOffsetWidth,
  theme.componentButton2StyleShadowBoxShadowOffsetHeight,
  theme.componentButton2StyleShadowBoxShadowRadius,
  theme.componentButton2StyleShadowBoxShadowColor,
  theme.componentButton2StyleShadowBoxShadowOpacity,
);

export const kinds = {
  Default: makeKind('Default'),
  Shadow: makeKind('Shadow', { boxShadow: hardShadow }, dark),
  Outline: makeKind('Outline'),
  Link: makeKind('Link', { borderRadius: theme.componentButton2StyleLinkBorderRadius }),
};

const makeSize = (size: 'Default' | 'Small') =>
  StyleSheet.create({
    frame: {
      paddingVertical: theme[`componentButton2Size${size}PaddingY`],
      paddingHorizontal: theme[`componentButton2Size${size}PaddingX`],
    },
    label: { fontSize: theme[`componentButton2Size${size}FontSize`] },
  });

export const sizes = { Default: makeSize('Default'), Small: makeSize('Small') };

export const iconSizes = {
  Default: theme.componentButton2SizeDefaultIconWidth,
  Small: theme.componentButton2SizeSmallIconWidth,
};

export const styles = StyleSheet.create({
  frame: {
    flexDirection: theme.componentButton2FlexDirection,
    alignItems: theme.componentButton2AlignItems,
    justifyContent: theme.componentButton2JustifyContent,
    borderRadius: theme.componentButton2BorderRadius,
    borderStyle: theme.componentButton2StyleShadowBorderStyle,
  },
  active: { backgroundColor: dark },
  disabled: {
    backgroundColor: theme.componentButton2DisabledBackgroundColor,
    borderColor: theme.componentButton2DisabledBorderColor,
    borderWidth: theme.componentButton2DisabledBorderWidth,
    boxShadow: 'none',
  },
  /** Moved onto its shadow. */
  pushedIn: {
    transform: [
      { translateX: theme.componentButton2StyleShadowBoxShadowOffsetWidth },
      { translateY: theme.componentButton2StyleShadowBoxShadowOffsetHeight },
    ],
  },
  label: { textAlign: theme.componentButton2TextAlign, lineHeight: theme.componentButton2LineHeight, flexShrink: 1 },
  iconDefault: {
    marginRight: theme.componentButton2SizeDefaultIconAlignmentDefaultPaddingRight,
    marginLeft: theme.componentButton2SizeDefaultIconAlignmentDefaultPaddingLeft,
  },
  iconRight: {
    marginRight: theme.componentButton2SizeDefaultIconAlignmentRightPaddingRight,
    marginLeft: theme.componentButton2SizeDefaultIconAlignmentRightPaddingLeft,
  },
  indicator: { marginLeft: theme.sizeSpacer2 },
});
