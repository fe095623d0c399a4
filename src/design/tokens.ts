/*
 * Holds the design values as one nested tree, whose paths spell the flat names of the theme:
 * `size.Spacer.N5` is `sizeSpacerN5`, -32. Colours come from the palette mostly by shorthand, so a
 * constant's own name becomes the end of the token's name, and renaming it renames tokens. Groups
 * that occur in several places are built once, before the tree, and a change to one reaches every
 * place that uses it. `as const` keeps the exact values in the types and makes the tree read-only
 * for TypeScript.
 */
import { componentTokens } from './componentTokens';
import {
  Black,
  Cream,
  CreamLite,
  CreamShade,
  Darkblue,
  DarkblueLite,
  DarkblueSemiShade,
  DarkblueShade,
  DarkblueTint,
  Error,
  Grey1,
  Grey2,
  Grey3,
  Grey4,
  Midblue,
  MidblueLite,
  MidblueShade,
  MidblueTint,
  Ochre,
  OchreLite,
  OchreShade,
  OchreTint,
  Peach,
  PeachShade,
  PeachTint,
  Scarlet,
  ScarletLite,
  ScarletShade,
  ScarletTint,
  Slate,
  Success,
  Warning,
  White,
} from './palette';

// prettier-ignore
const hues = {
  DarkblueShade, Darkblue, DarkblueTint, CreamShade, Cream, White, Grey1, Grey2, Grey3, Grey4,
  MidblueShade, Midblue, MidblueTint, ScarletShade, Scarlet, ScarletTint,
  OchreShade, Ochre, OchreTint, PeachShade, Peach, PeachTint,
} as const;
/**
 * Kept apart from `hues` because the foreground colours take only `CreamLite` of these, by name. A
 * colour added here gets four tokens: one under `Background.Lite`, and through `layer` one each
 * under `Background.Low`, `Background.High` and `Static`. The count in the theme's test then rises
 * by four.
 */
const lites = { DarkblueLite, CreamLite, MidblueLite, OchreLite, ScarletLite } as const;
/**
 * The 22 hues and 5 lites share no key, so all 27 are here and the order of the spreads doesn't
 * matter. Used three times, it turns `CreamShade` into `colorBackgroundLowCreamShade`,
 * `colorBackgroundHighCreamShade` and `colorStaticCreamShade`. `Foreground` merges `hues` alone
 * and then gives `CreamShade` a value of its own, which wins: the theme's test expects #000000
 * there, but #ccc0b4 for the low background.
 */
const layer = { ...hues, ...lites } as const;
/**
 * Shared by `Features` and `Alerts`, so `colorFeaturesSuccess` and `colorAlertsSuccess` have the
 * same value. `Error` is the palette's colour: its import hides JavaScript's own `Error` in this
 * module, so `new Error()` would not work here.
 */
const signals = { Success, Error, Warning } as const;
/**
 * Placed at two paths, which gives each value two names: `objectFitCover` and
 * `backgroundObjectFitCover` are both 'cover'.
 */
const fit = { Fill: 'fill', Contain: 'contain', Cover: 'cover', None: 'none' } as const;
/**
 * The values that aligning and justifying have in common. They are merged under the key '' into
 * `align.Items` and `align.Self`, giving names such as `alignItemsCenter`, and they reach the
 * other groups through `spread`.
 */
const ends = { FlexStart: 'flex-start', FlexEnd: 'flex-end', Center: 'center' } as const;
/**
 * `justifyContent` is this group itself, while `align.Content` merges it under '' and adds
 * `Stretch`. There `ends` lies two empty keys deep, and neither adds to the name: 'flex-start' is
 * `alignContentFlexStart`. Whatever flattens the tree must therefore follow '' at more than one
 * level.
 */
const spread = { '': ends, SpaceBetween: 'space-between', SpaceAround: 'space-around' } as const;

/**
 * Every design value, nested by the words of its name: `size: { Spacer: { 4: 20 } }` is `theme.sizeSpacer4`. The key ''
 * adds nothing to the name: it holds a group's plain value, or merges a shared group into it.
 */
// prettier-ignore
export const tokens = {
  color: {
    Background: {
      Page: { White, CreamLite, Cream, PeachTint, OchreLite, Peach, ScarletTint },
      Low: layer,
      High: layer,
      Lite: { '': lites, Peach },
    },
    Static: { '': layer, DarkblueSemiShade, Black, Slate },
    Foreground: { '': hues, CreamShade: Black, DarkblueButton: Darkblue, CreamLite, Slate, AccentHi: '#FEC3B4' },
    Features: signals,
    Alerts: signals,
    Font: { Base: Darkblue, Secondary: Midblue, Tertiary: Grey1 },
    Interactive: { Primary: ScarletTint, Hover: ScarletLite, Disabled: Grey2 },
    Social: {
      Facebook: '#1877f2', Linkedin: '#007bb5', Twitter: '#1da1f2', Pinterest: '#bd081c',
      Youtube: '#ff0000', Medium: '#589184', Instagram: '#ed4956', Tiktok: '#69c9d0',
    },
  },
  size: {
    Font: {
      1: 12, 2: 14, 3: 16, 4: 18, 5: 20, 6: 24, 7: 28, 8: 32, 9: 36, 10: 42, 11: 48, 12: 60, 13: 68, 14: 76,
      Body: 16, Small: 12,
    },
    Spacer: {
      0: 0, 1: 4, 2: 8, 3: 12, 4: 20, 5: 32, 6: 52, 65: 72, 7: 84, 8: 136, 9: 220,
      N0: 0, N1: -4, N2: -8, N3: -12, N4: -20, N5: -32, N6: -52, N7: -84, N8: -136, N9: -220,
    },
  },
  lineHeight: {
    Default: {
      '': 25.6, 1: 19, 2: 22, 3: 21, 4: 23, 5: 26, 6: 31, 7: 36, 8: 42, 9: 45, 10: 55, 11: 62, 12: 69,
    },
    Reset: 16, Condensed: 20.8, Body: 25.6, Header: 20.8,
  },
  border: {
    Radius: { 1: 4, 2: 8, 3: 12, 4: 20, 5: 32, 6: 52, 7: 84, 8: 136, Pill: 9999, Circle: 9999 },
    Width: { 0: 0, 1: 1, 2: 2, 3: 3, 4: 4, 5: 5, 6: 6 },
    Style: {
      Dotted: 'dotted', Dashed: 'dashed', Solid: 'solid', Double: 'double', Groove: 'groove', Ridge: 'ridge',
      Inset: 'inset', Outset: 'outset', None: 'none', Hidden: 'hidden',
    },
  },
  scale: {
    98: 98, 138: 138, 160: 160, 168: 168, 180: 180, 190: 190, 200: 200, 240: 240, 268: 268, 300: 300, 355: 355,
    N: { 98: -98, 138: -138, 160: -160, 168: -168, 180: -180, 190: -190, 200: -200, 240: -240, 355: -355 },
  },
  gridGutters: { None: 0, Sm: 20, Md: 32, Lg: 32 },
  arrowSize: 10,
  shadow: {
    Default: { Color: Black, OffsetWidth: 4, OffsetHeight: 4, Opacity: 0.05, Radius: 0 },
    ShyBottom: { Color: Black, OffsetWidth: 0, OffsetHeight: 2, Opacity: 0.1, Radius: 0 },
    ShyTop: { Color: Black, OffsetWidth: 0, OffsetHeight: 0, Opacity: 0.1, Radius: 4 },
    Button: { Color: Darkblue, OffsetWidth: 2, OffsetHeight: 4, Opacity: 1, Radius: 0 },
  },
  opacity: {
    0: 0, 5: 0.05, 10: 0.1, 20: 0.2, 30: 0.3, 40: 0.4, 50: 0.5, 60: 0.6, 70: 0.7, 80: 0.8, 90: 0.9, 100: 1,
  },
  font: {
    Family: { Body: 'arial', Mirravelsans: 'Mirravel Sans', Roobert: 'Roobert' },
    Weight: { Bold: '600', Normal: '400' },
    FontWeight: { Bold: '600', Regular: '400' },
    Style: { Normal: 'normal', Italic: 'italic' },
    Transform: { Uppercase: 'uppercase', Lowercase: 'lowercase', Capitalize: 'capitalize' },
    Decoration: { Underline: 'underline', NoUnderline: 'no-underline' },
    WhiteSpace: { Wrap: 'wrap', Nowrap: 'nowrap' },
    WordBreakBreakAll: 'break-all',
    TextDecoration: { Dotted: 'underline dotted', Strike: 'line-through', Underline: 'underline', None: 'none' },
    TextTruncate: { Overflow: 'hidden', TextOverflow: 'ellipsis', WhiteSpace: 'nowrap' },
    AlignSelf: { Right: 'right', Left: 'left', Center: 'center' },
  },
  textAlign: { Left: 'left', Center: 'center', Right: 'right', Justify: 'justify' },
  gradientBlack: {
    Top: 'linear-gradient(180deg, rgba(0,0,0,0), #000)',
    Bottom: 'linear-gradient(0deg, rgba(0,0,0,0), #000)',
  },
  background: {
    RepeatNoRepeat: 'no-repeat',
    Position: { Center: 'center', Left: 'left', Right: 'right', Top: 'top', Bottom: 'bottom' },
    ObjectFit: fit,
  },
  objectFit: fit,
  display: {
    Block: 'block', Flex: 'flex', Grid: 'grid', None: 'none',
    Inline: { Default: 'inline', Block: 'inline-block', Flex: 'inline-flex' },
  },
  flex: {
    Auto: '1 1 auto',
    Grow: { 0: 0, 1: 1 },
    Shrink: { 0: 0, 1: 1 },
    Wrap: { Wrap: 'wrap', Nowrap: 'nowrap', WrapReverse: 'wrap-reverse' },
    Direction: { Row: 'row', RowReverse: 'row-reverse', Column: 'column', ColumnReverse: 'column-reverse' },
  },
  justifyContent: spread,
  align: {
    Items: { '': ends, Baseline: 'baseline', Stretch: 'stretch' },
    Content: { '': spread, Stretch: 'stretch' },
    Self: { '': ends, Auto: 'auto', Baseline: 'baseline', Stretch: 'stretch' },
  },
  gridAlignSelf: { Center: 'center', Start: 'start', End: 'end', Stretch: 'stretch' },
  order: { 1: 1, N1: -1 },
  float: { Left: 'left', Right: 'right', None: 'none' },
  overflow: {
    Scroll: 'scroll', Hidden: 'hidden', Auto: 'auto',
    X: { Scroll: 'scroll', Hidden: 'hidden' },
    Y: { Scroll: 'scroll', Hidden: 'hidden' },
  },
  pointer: { Event: { Auto: 'auto', None: 'none' }, Pointer: 'pointer', None: 'none' },
  position: { Static: 'static', Relative: 'relative', Absolute: 'absolute', Fixed: 'fixed', Sticky: 'sticky' },
  top: 'auto', right: 'auto', bottom: 'auto', left: 'auto',
  verticalAlign: { Middle: 'middle', Top: 'top', TextTop: 'text-top', TextBottom: 'text-bottom', Bottom: 'bottom' },
  visibility: { Hidden: 'hidden', Visible: 'visible', Transparent: 'transparent' },
  rotate: { 90: 90, 180: 180, 270: 270 },
  transform: {
    X1: 'scaleX(1)', Y1: 'scaleY(1)', Nx1: 'scaleX(-1)', Ny1: 'scaleY(-1)', '3D': 'scale3d(-1, -1, 1)',
  },
  blockShiftTransform: 'scale(1)',
  height: { 50: '50%', 100: '100%', Auto: 'auto' },
  width: { 50: '50%', 100: '100%', Auto: 'auto' },
  max: { Height100: '100%', Width100: '100%' },
  min: { Height0: 0, Width0: 0 },
  zIndex: { 1: 1, 2: 2, 3: 3, 100: 100, N1: -1 },
  list: { StyleNone: 'none', Reset: { Padding: 0, MarginLeft: 0, ListStyle: 'none' } },
  clearfixAfter: { Display: 'block', Clear: 'both' },
  breakpoint: { Sm: 0, Md: 768, Lg: 1024 },
  target: { MinWidth: 44, MinHeight: 44 },
  utilTarget: 44,
  component: componentTokens,
  screen: {
    PostCard: { PaddingX: 25, PaddingY: 25 },
    Report: { BorderRadius: 5, PaddingX: 25, PaddingY: 25 },
  },
  noContentHalf: { TopColor: '#1B485E', BottomColor: '#0C2937' },
  loadMorePillBackgroundColor: '#FE8769',
} as const;
