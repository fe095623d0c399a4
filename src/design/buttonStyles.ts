/*
 * Builds the button styles from theme values once, when the module loads, as separate layers: the
 * common frame and label, the size, and the kind with its states. Each kind offers the same four
 * names, so a component can pick a kind by key and lay the state styles over `rest`. The order of
 * the layers counts, because the states replace the background, border colour or box shadow set at
 * rest. Borders take their width from the box shadow spread tokens, and whatever a state needs
 * beyond that is drawn as a ring outside.
 */
import { StyleSheet, type ViewStyle } from 'react-native';
import { boxShadow } from './boxShadow';
import { theme } from './theme';

/**
 * Shared by the pressed background of the Shadow kind and by `styles.active`, so that both show
 * the same colour.
 */
const dark = theme.componentButton2StyleShadowActiveBackgroundColor;

/** Draws the border, or what is missing of its width, around the button: so it takes no room and moves nothing. */
const ring = (width: number, color: string) => ({ borderColor: color, boxShadow: `0px 0px 0px ${width}px ${color}` });

/** `on`: while pressed or active. `underFinger`: the background while pressed, if it isn't the usual one. */
function makeKind(kind: 'Default' | 'Shadow' | 'Outline' | 'Link', rest?: ViewStyle, underFinger?: string) {
  // The border in use at rest; the negative margin in `rest` gives back the room it takes, and the
  // states add only the difference as a ring. With the Button2 values in componentTokens.ts,
  // Outline has 2 at rest and 4 in focus, so `on` draws a ring of 4 - 2 = 2, and `disabled` one of
  // 2 - 2 = 0. Default has no border at rest, so its rings are 4 and 2 wide. A new kind needs all
  // the tokens read here: without a spread the margin would be NaN.
  const borderWidth = theme[`componentButton2Style${kind}BoxShadowSpread`];
  return StyleSheet.create({
    rest: {
      backgroundColor: theme[`componentButton2Style${kind}BackgroundColorDefault`],
      borderWidth,
      borderColor: theme[`componentButton2Style${kind}BoxShadowColor`],
      margin: -borderWidth,
      ...rest,
    },
    on: ring(
      theme[`componentButton2Style${kind}FocusBoxShadowSpread`] - borderWidth,
      theme[`componentButton2Style${kind}FocusBoxShadowColor`],
    ),
    disabled: {
      backgroundColor: theme.componentButton2DisabledBackgroundColor,
      ...ring(theme.componentButton2DisabledBorderWidth - borderWidth, theme.componentButton2DisabledBorderColor),
    },
    pressed: { backgroundColor: underFinger ?? theme.componentButton2ActiveBackgroundColor },
  });
}

/**
 * With the token values this is 2px to the right, 4px down, no blur and full opacity, which
 * `boxShadow` writes as the two digits `ff` after the colour. The colour token must therefore be a
 * six-digit hex value; a keyword or a colour that already has alpha would give an invalid string.
 */
const hardShadow = boxShadow(
  theme.componentButton2StyleShadowBoxShadowOffsetWidth,
  theme.componentButton2StyleShadowBoxShadowOffsetHeight,
  theme.componentButton2StyleShadowBoxShadowRadius,
  theme.componentButton2StyleShadowBoxShadowColor,
  theme.componentButton2StyleShadowBoxShadowOpacity,
);

/**
 * The second argument is spread last into `rest`, so it overrides the common values. For Shadow,
 * the `boxShadow` in `on` and `disabled` replaces the hard shadow when laid over `rest`, since a
 * style holds one value for that property. For Link, the radius must be laid over `styles.frame`,
 * or the round ends of the frame would stay.
 */
export const kinds = {
  Default: makeKind('Default'),
  Shadow: makeKind('Shadow', { boxShadow: hardShadow }, dark),
  Outline: makeKind('Outline'),
  Link: makeKind('Link', { borderRadius: theme.componentButton2StyleLinkBorderRadius }),
};

/**
 * Padding and font size vary with the size, but the line height is the same for both and comes
 * from `styles.label`. With the token values a default button with one line of text is 25.6 + 2 ×
 * 12 = 49.6 high without its border, a small one 25.6 + 2 × 4 = 33.6.
 */
const makeSize = (size: 'Default' | 'Small') =>
  StyleSheet.create({
    frame: {
      paddingVertical: theme[`componentButton2Size${size}PaddingY`],
      paddingHorizontal: theme[`componentButton2Size${size}PaddingX`],
    },
    label: { fontSize: theme[`componentButton2Size${size}FontSize`] },
  });

/**
 * Has the same keys as `iconSizes`, so one size name picks the padding, the font size and the
 * icon.
 */
export const sizes = { Default: makeSize('Default'), Small: makeSize('Small') };

/**
 * Plain numbers instead of styles, for use as a measure. Only the width is read; the tokens give
 * the same height, 20 or 12, so one number can serve for both sides.
 */
export const iconSizes = {
  Default: theme.componentButton2SizeDefaultIconWidth,
  Small: theme.componentButton2SizeSmallIconWidth,
};

/**
 * `pushedIn` uses the same two offsets as `hardShadow`, so a change of the tokens moves both;
 * being a transform, it leaves the layout around the button alone. The label may shrink, so a long
 * text wraps within the row instead of pushing past it. The two icon styles each set both margins,
 * so laying `iconRight` over `iconDefault` also clears the gap on the other side. They read the
 * tokens of the default size, and there is no variant for small buttons.
 */
export const styles = StyleSheet.create({
  frame: {
    flexDirection: theme.componentButton2FlexDirection,
    alignItems: theme.componentButton2AlignItems,
    justifyContent: theme.componentButton2JustifyContent,
    borderRadius: theme.componentButton2BorderRadius,
    borderStyle: theme.componentButton2StyleShadowBorderStyle,
  },
  active: { backgroundColor: dark },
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
