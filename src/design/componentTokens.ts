/*
 * Holds the design values of single components as one nested constant, with colours taken from the
 * palette and a few shared pieces defined first. The names read from the theme elsewhere follow
 * the path through it: `componentButton2StyleLinkBorderRadius` matches Button2, Style, Link,
 * BorderRadius, so renaming or moving a key changes the name its users need. Where a colour is
 * written in shorthand, as `OchreTint` in Card, the palette's name is itself the key. The shared
 * pieces are the same objects wherever they appear, so one edit reaches all those places. `as
 * const` keeps literal types such as 'row', but does not freeze anything at run time.
 */
import {
  Black,
  Cream,
  CreamLite,
  Darkblue,
  DarkblueTint,
  Error,
  Grey1,
  Grey2,
  Grey3,
  Grey4,
  Midblue,
  MidblueLite,
  MidblueTint,
  Ochre,
  OchreLite,
  OchreTint,
  Peach,
  PeachTint,
  Scarlet,
  ScarletLite,
  ScarletTint,
  Slate,
  Warning,
  White,
} from './palette';

/**
 * The font family for the entries that name one, among them AdminTable, AvatarText, Button2,
 * ButtonSocial and the fields in Identification. It has to match the name under which the font is
 * available to the app. The weight is given apart from it, as a string such as '600', so the
 * family needs no weight in its name. Text and Label list sizes and weights but no family, so a
 * change here does not alter their entries.
 */
const sans = 'Mirravel Sans';
/**
 * Centres children on both axes, so it gives the same result whichever way the container runs. In
 * a row, as in Tag, `JustifyContent` acts across the screen and `AlignItems` up and down; in a
 * column the two swap roles. The object is nested in its component's entry and not spread into it,
 * so these two keys lie one level deeper than neighbours such as `Padding`. Button2 and some other
 * entries spell out their centring themselves, and a change here does not reach them.
 */
const middle = { JustifyContent: 'center', AlignItems: 'center' } as const;
/**
 * An explicit value where a background or border should not show, so that a style laid over
 * another can also take a colour away. The toggle button, for example, is transparent at rest and
 * gets its fill only from the active or disabled values. Use it just for properties that take a
 * colour as it is: it is a keyword, not a hex value, so `boxShadow` in boxShadow.ts could not add
 * its alpha digits to it, and an opacity of 1 would give `transparentff`.
 */
const clear = 'transparent';

/** Soft cards and bars lie on the page with a faint hard shadow. */
const faint = { Color: Black, Offset: { Width: 4, Height: 4 }, Opacity: 0.05, Radius: 0 } as const;
/**
 * With no offset a shadow lies evenly around its box, so without blur its spread shows as an edge
 * of the same width on all four sides. That is what lets `noRing` and `ring` stand for borders.
 * Any other value here would make those edges thicker on one side than on the other for code that
 * reads the offset. In the Shadow style of Button2 the resting shadow has an offset of 2 and 4 and
 * the focus one uses this, so the hard shadow gives way to an even edge.
 */
const still = { Width: 0, Height: 0 } as const;
/** Borders drawn as inset shadows, whose spread is the border's width. */
const noRing = { Color: Darkblue, Offset: still, Blur: 0, Spread: 0, Position: 'inset' } as const;
/**
 * The focus edge of Button2 in general and of its Default and Outline styles, so one change of
 * `Spread` reaches all three. buttonStyles.ts takes only the colour and the spread of the styles
 * and draws the part beyond the resting border outside the button: 4 - 0 = 4 for Default, 4 - 2 =
 * 2 for Outline. Keep the spread at 2 or more, or the difference for Outline turns negative and no
 * ring shows. Link uses `noRing` both at rest and in focus, so its difference is 0 and it gets no
 * ring.
 */
const ring = { Color: Darkblue, Offset: still, Blur: 0, Spread: 4, Position: 'inset' } as const;
/**
 * The gap between icon and label, on the side that faces the label: an icon before the text has 12
 * on its right, one after the text has 12 on its left. The zeros are needed too, because
 * buttonStyles.ts reads both sides as margins, and without them the one style could not cancel the
 * gap of the other. Both sizes of Button2 share this object, so the gap is 12 even beside the
 * small icon, whereas the small size of Button has its own value of 8. Button and ButtonToggle
 * write out their own alignment and don't follow changes made here.
 */
const iconSides = {
  Default: { AlignSelf: 'center', Padding: { Right: 12, Left: 0 } },
  Right: { AlignSelf: 'center', Padding: { Right: 0, Left: 12 } },
} as const;

/** Values of single components, nested like the other tokens. */
// prettier-ignore
export const componentTokens = {
  ActionButton: {
    BackgroundColor: White, BorderColor: Grey4, Color: Darkblue, Display: 'flex', FontSize: 14, Padding: 8,
    SpanMarginLeft: 8, SvgAlignSelf: 'center', FocusBackgroundColor: Peach,
    Hover: { BackgroundColor: PeachTint, Cursor: 'pointer' },
  },
  AdminHeader: {
    Display: 'flex', Flex: '1 1 auto', AlignItems: 'center', Font: { Size: 16, Weight: '600' },
    BackgroundColor: Darkblue, Color: White, Hover: 'underline', LoginButtonDisplay: 'flex',
  },
  AdminTable: {
    Font: { Family: sans, Size: 14, Color: Darkblue, Weight: { Normal: '400', Bold: '600' } },
    BackgroundColor: White, BorderColor: Grey3, Width: '100%', MarginRight: 20,
    Header: { BorderColor: Grey4, Width: '100%' },
    Footer: { BorderColor: Grey4, Width: '100%' },
    OverRide: { Padding: 0, BorderColor: clear, SvgDisplay: 'none' },
  },
  Announcement: {
    Container: { Overflow: 'hidden', Height: '100%', AspectRatio: 0.935, Position: 'relative', PaddingTop: 20 },
    HPill: {
      Background: { Color: Peach, Pattern: 'waves' }, PatternColor: ScarletTint, Position: 'absolute', AspectRatio: 2,
      Top: 0, Left: 0, Bottom: 0,
    },
    Touchable: { AlignSelf: 'flex-end', MarginRight: 20 },
    CloseIconTint: Darkblue,
    Image: { Width: '75%', AspectRatio: 1.5965909, Margin: { Top: 12, Right: 20 }, AlignSelf: 'flex-end' },
    HeaderMargin: { Left: 20, Right: 20, Top: 20 },
    Body: { Margin: { Left: 20, Right: 20, Top: 4 }, LineHeight: 22 },
    Spacer: { Flex: 1, MinHeight: 12 },
    ArrowLinkMarginLeft: 20,
  },
  ArrowBlockLink: {
    Container: { Padding: { Left: 12, Right: 12 }, Width: '100%' },
    Line: { Border: { WidthBottom: 1, Color: Grey3 }, PaddingBottom: 0 },
    TouchableOpacity: { FlexDirection: 'row', JustifyContent: 'space-between', AlignItems: 'center', PaddingTop: 20 },
    Body: { F3FontWeight: '600', F2: { MarginTop: -16, Color: Slate } },
    Icon: { Text: { FlexDirection: 'row', AlignItems: 'center' }, View: 12 },
    Badge: { Position: 'absolute', Top: -8, Right: 0 },
  },
  ArrowLink: {
    Size: { DefaultFontSize: 18, SmallFontSize: 14, LargeFontSize: 24 },
    FlexDirection: 'row', Color: Darkblue, Cursor: 'pointer', TextDecoration: 'none', FocusBackgroundColor: Peach,
    Svg: {
      Color: ScarletTint, VerticalAlign: 'middle', Margin: { Left: 8, Right: 4 }, FocusMargin: { Left: 12, Right: 0 },
    },
  },
  AuthTop: {
    // Reaches far above the screen, to keep its colour there when the page is pulled down.
    Container: { BackgroundColor: CreamLite, MarginTop: -200, PaddingTop: 220 },
    Title: { Color: Darkblue, LineHeight: 36, PaddingHorizontal: 32 },
    Text: { MarginTop: 12, Color: Darkblue, PaddingHorizontal: 32, LineHeight: 21 },
    Padding: 20,
  },
  Avatar: {
    Border: { Width: 2, Color: PeachTint, Radius: 9999 },
    Width: { Default: 32, Md: 52, Lg: 72, Xl: 136 },
    Height: { Default: 32, Md: 52, Lg: 72, Xl: 136 },
  },
  AvatarGroup: { MarginLeft: 12, AvatarMarginLeft: -12 },
  AvatarText: {
    BorderRadius: 9999, Font: { Weight: '600', Family: sans, Size: { Small: 12, Large: 24 } }, TextAlign: 'center',
    Color: Darkblue, BackgroundColor: ScarletTint, Width: { Small: 32, Large: 72 }, Height: { Small: 32, Large: 72 },
  },
  Bio: {
    ContainerPadding: { Right: 32, Left: 32 },
    Image: { Width: 138, Height: 138, AlignSelf: 'center', BorderRadius: 9999, MarginBottom: 20 },
    Title: { TextAlign: 'center', PaddingBottom: 4 },
    ByLine: { TextAlign: 'center', PaddingBottom: 12, FontWeight: '400', Color: Slate },
    Body: { Color: Darkblue, FontWeight: '400' },
  },
  Button: {
    Size: {
      Default: {
        FontSizeDefault: 18, Padding: { X: 32, Top: 13, Bottom: 15 },
        Icon: {
          Width: 20, Height: 20,
          Alignment: {
            Default: { AlignSelf: 'center', PaddingRight: 12 }, Right: { AlignSelf: 'center', PaddingLeft: 12 },
          },
        },
      },
      Small: {
        FontSizeDefault: 14, Padding: { X: 20, Y: 4 },
        Icon: {
          Width: 12, Height: 12,
          Alignment: {
            Default: { AlignSelf: 'center', PaddingRight: 8 }, Right: { AlignSelf: 'center', PaddingLeft: 8 },
          },
        },
      },
    },
    Border: { Radius: 9999, Width: 2, Color: Darkblue },
    LineHeight: 25.6, Color: Darkblue, AlignItems: 'center', TextAlign: 'center', VerticalAlign: 'middle',
    WhiteSpace: 'nowrap', FontWeight: { Default: '600', Normal: '400' },
    Style: {
      Default: {
        BackgroundColor: { Default: White, Page: CreamLite },
        Shadow: { Color: Darkblue, Offset: { Width: 2, Height: 4 }, Opacity: 1, Radius: 0 },
        Active: { Color: White, BackgroundColor: Darkblue, BoxShador: 'none', MarginTop: 4 },
        Focus: { BoxShadow: 'none', Border: { Width: 4, Color: Darkblue } },
        Disabled: { Color: Grey4, Border: { Width: 2, Color: Grey4 }, BoxShadow: 'none' },
      },
      Cta: {
        BackgroundColor: ScarletTint, Width: { 100: '100%', Default: 'auto' }, Color: Darkblue,
        Font: { Family: sans, Weight: '600', Size: 20, Style: 'normal' },
        LineHeight: 25.6, LetterSpacing: 0, TextAlign: 'center',
        Active: { BackgroundColor: ScarletTint, Opacity: 0.8 },
        Focus: { Border: { Width: 4, Color: Darkblue }, BackgroundColor: ScarletTint },
        Disabled: { Color: Grey4, BackgroundColor: Grey2 },
      },
    },
  },
  Button2: {
    Size: {
      Default: { FontSize: 20, Padding: { X: 32, Y: 12 }, Icon: { Width: 20, Height: 20, Alignment: iconSides } },
      Small: { FontSize: 14, Padding: { X: 20, Y: 4 }, Icon: { Width: 12, Height: 12, Alignment: iconSides } },
    },
    Align: { Content: 'center', Items: 'center' }, JustifyContent: 'center', FlexDirection: 'row',
    Border: { Radius: 9999, Width: 0, Color: Darkblue }, LineHeight: 25.6, Color: Darkblue,
    Font: { Family: sans, Style: 'normal', Weight: { Default: '600', Normal: '400' } },
    LetterSpacing: 0, TextAlign: 'center', VerticalAlign: 'middle', WhiteSpace: 'nowrap',
    Width: { 100: '100%', Default: 'auto' }, Margin: { Top: 0, Right: 0, Bottom: 0, Left: 0 },
    ActiveBackgroundColor: ScarletTint,
    Focus: {
      TextDecoration: 'none', Border: { Width: 0, Color: Darkblue }, BackgroundColor: ScarletTint, BoxShadow: ring,
    },
    Disabled: { Color: Grey4, Border: { Color: Grey4, Width: 2 }, BoxShadow: 'none', BackgroundColor: Grey2 },
    Style: {
      Default: {
        BackgroundColorDefault: ScarletTint, BoxShadow: { Color: Darkblue, Offset: still, Radius: 0, Blur: 0, Spread: 0 },
        Focus: { BoxShadow: ring, TextDecoration: 'none' },
      },
      Link: {
        TextDecoration: 'none', BackgroundColorDefault: clear, BorderRadius: 0, BoxShadow: noRing,
        Padding: { X: 0, Y: 0 }, Focus: { BoxShadow: noRing, TextDecoration: 'none' },
      },
      Outline: { BackgroundColorDefault: clear, BoxShadow: { Color: ScarletTint, Offset: still, Blur: 0, Spread: 2, Position: 'inset' },
        Focus: { BoxShadow: ring, TextDecoration: 'none' } },
      Shadow: {
        BackgroundColor: { Default: CreamLite, Transparent: clear },
        Border: { Color: Darkblue, Width: 2, Style: 'solid' },
        BoxShadow: { Color: Darkblue, Offset: { Width: 2, Height: 4 }, Radius: 0, Blur: 0, Spread: 2, Opacity: 1 },
        Color: Darkblue, Margin: { Bottom: 4, Right: 2 },
        Active: {
          BackgroundColor: Darkblue, Color: White, BorderWidth: 2, BoxShadow: 'none',
          Margin: { Top: 4, Right: 0, Bottom: 0, Left: 2 },
        },
        Focus: {
          TextDecoration: 'none', Border: { Width: 2, Color: Darkblue }, BackgroundColor: Darkblue,
          Margin: { Bottom: 4, Right: 2 }, BoxShadow: { Color: Darkblue, Offset: still, Radius: 0, Blur: 0, Spread: 2, Opacity: 1 },
        },
      },
    },
  },
  ButtonSocial: {
    TouchableHighlightUnderlayColor: Darkblue,
    Text: {
      Color: { IsPressed: White, Default: Black }, Font: { Size: 18, Weight: '600', Family: sans }, MarginLeft: 12,
      LineHeight: 23,
    },
    Icon: { Tint: { IsPressed: White, Default: Darkblue }, Width: 44, Height: 44 },
    Span: { MinWidth: 200, FlexDirection: 'row' },
    Touch: {
      Width: '100%', PaddingVertical: 4, Border: { Style: 'solid', Radius: 9999, Color: Black, Width: 1 },
      BackgroundColor: White, AlignItems: 'center',
      Shadow: { Offset: { 2: 2, 4: 4, IsPressed: 0 }, Color: Darkblue, Radius: 0, Opacity: 1 },
      Margin: 8, Left: { IsPressed: 2, Default: 0 }, Top: { IsPressed: 4, Default: 0 },
    },
  },
  ButtonToggle: {
    Font: { Size: 14, Weight: { Default: '600', Normal: '400' } }, Padding: { X: 20, Y: 4 },
    Border: { Radius: 9999, Width: 2, Color: ScarletLite }, LineHeight: 22, Color: Darkblue, AlignItems: 'center',
    TextAlign: 'center', BackgroundColor: clear, VerticalAlign: 'middle', WhiteSpace: 'nowrap',
    Icon: {
      Width: 12, Height: 12,
      Alignment: {
        Default: { AlignSelf: 'center', PaddingLeft: 12 }, Right: { AlignSelf: 'center', PaddingRight: 12 },
      },
    },
    Width: { 100: '100%', Default: 'auto' }, Display: 'flex', Position: 'relative',
    Active: { BackgroundColor: ScarletLite, FontWeight: '600' },
    Focus: { Border: { Width: 2, Color: Darkblue }, BackgroundColor: PeachTint },
    Disabled: { Color: Grey1, BackgroundColor: Grey3, BorderColor: Grey3, BoxShadow: 'none' },
  },
  ButtonToggleLink: {
    Display: 'flex', Width: '100%', FontSize: 16, PaddingY: 12, AlignItems: 'center', JustifyContent: 'space-between',
    Border: { WidthBottom: 1, Color: Grey3 },
    Icon: {
      Width: 20, Height: 20, Border: { Width: 2, Color: ScarletLite, Radius: 9999 },
      BackgroundColor: { Default: clear, Active: ScarletLite },
    },
  },
  Card: {
    ContentContainerPadding: { Horizontal: 20, Vertical: 12 },
    FooterContainerMargin: { Horizontal: 20, Bottom: 20 },
    HeaderBackground: {
      Border: { Top: 4, Width: 0 },
      BackgroundColor: {
        OchreTint, Peach, CalloutHi: ScarletLite, PageAlt: PeachTint, Grey9: Slate, DarkblueGray: Grey3,
      },
      Overflow: 'hidden', Padding: { Horizontal: 20, Top: { Default: 20, Small: 12 }, Bottom: 12 }, MarginBottom: 12,
    },
    Wrapper: {
      Shadow: faint,
      Width: { 240: 240, 268: 268, 300: 300, Default: '100%' }, Height: { 100: '100%', 240: 240, Default: 'auto' },
      Position: 'relative',
      BackgroundColor: { Default: White, White, Ochre, OchreTint, MidblueLite, ScarletLite },
      Border: { Color: { Default: ScarletLite, Alt: Darkblue }, Radius: 4, Width: { 0: 0, Default: 1 } },
      JustifyContent: 'space-between',
    },
    Feature: {
      Position: 'relative', BorderRadiusTop: 4,
      Svg: { Width: '100%', Bottom: 0, Position: 'absolute', Height: { Small: 12, Default: 20 } },
      Image: { Height: 'auto', AspectRatio: 1.66, BorderRadiusTop: 4, MarginBottom: 12 },
    },
    BackgroundImage: {
      Wrapper: { Position: 'absolute', Bottom: 0, Right: 0, Left: 0, AspectRatio: 2, Height: 'auto' },
      PreserveAspectRatio: 'none', Width: '100%', Height: '100%',
    },
    TextureWrapper: {
      Position: 'absolute', Overflow: 'hidden', Bottom: 2, Left: 0, AspectRatio: 4, Height: '41%',
    },
  },
  Card2: {
    Wrapper: {
      Width: { 240: 240, Default: '100%' }, Height: { 240: 240, Default: 'auto' },
      Shadow: faint, BorderRadius: 4,
    },
    Container: {
      BackgroundColor: { Default: White, Ochre, OchreTint, MidblueLite, ScarletLite },
      Border: { Radius: 4, Width: { 0: 0, Default: 1 }, Color: { Default: ScarletLite, Alt: Darkblue } },
    },
    Feature: {
      Position: 'relative', BorderRadiusTop: 4, Image: { Height: 'auto', BorderRadiusTop: 4 },
      Svg: { ZIndex: 1, Width: '100%', Bottom: 0, Position: 'absolute', MarginTop: -20 },
    },
    Content: {
      Width: { 240: 240, Default: '100%' }, Height: { 240: 240, Default: 'auto' }, Padding: 20, ZIndex: 1,
      Position: 'relative',
    },
    IconBackground: { Width: '100%', Height: 'auto', Right: 0, Bottom: 0, Position: 'absolute' },
  },
  Checkbox: {
    Box: {
      PaddingRight: 12, Border: { Radius: 4, Width: 1, Color: Grey3 }, BackgroundColor: White, Width: 24, Height: 24,
      Focus: { Margin: -1, Border: { Width: 2, Color: Darkblue }, BackgroundColor: White },
      Hover: { BackgroundColor: PeachTint, Border: { Color: Darkblue, Width: 1 } },
      Error: { BackgroundColor: White, Border: { Color: Scarlet, Width: 1 } },
      Disabled: { BackgroundColor: Grey2, Border: { Color: Grey3, Width: 1 } },
    },
  },
  DashedBox: {
    Border: { Width: 2, Color: ScarletTint, Style: 'dashed' }, Width: '100%', Padding: 20,
    Min: { Height: 136, HeightTablet: 220 }, Display: 'flex', '': middle,
  },
  Dot: {
    Small: { Width: 4, Height: 4 }, Large: { Width: 8, Height: 8 },
    BackgroundColor: { Filled: ScarletTint, Unfilled: Grey3, Transparent: clear }, BorderRadius: 9999,
  },
  Emoji: {
    Font: { Weight: '400', Size: 18 }, LineHeight: 18, Small: { FontSize: 14, LineHeight: 18 },
    Medium: { FontSize: 20, LineHeight: 26 }, Large: { FontSize: 32, LineHeight: 36 },
  },
  FullPost: {
    ContainerBackgroundColor: White, CommentSection: { BackgroundColor: CreamLite, Flex: 1 }, BodyColor: Darkblue,
  },
  GroupCard: {
    Title: { PaddingBottom: 4, TextAlign: 'left' }, Container: { JustifyContent: 'space-between', Height: '100%' },
    CtaButtonAlignSelf: 'flex-start', CardSizer: { Height: '100%', AspectRatio: 1 },
  },
  GroupTeaser: { Alignment: 'center', BackgroundColor: White, Image: { Width: 84, Height: 84, MarginRight: 12 } },
  HalfPill: {
    Background: {
      Color: { SearchModule: '#e9d7ab', ResourceCenterModule: DarkblueTint, CtaModule: Peach },
      Repeat: 'no-repeat', Size: 'cover', Position: 'center',
    },
    Width: { Default: 'auto', Sm: 168 }, Height: { Default: 200, Sm: 160 }, BorderRadiusSize: { Circle: 9999, Flat: 0 },
    Pattern: {
      Width: { Default: 190, Sm: 138 }, Height: { Default: 138, Sm: 98 }, Position: 'absolute', Opacity: 0.6, Top: -20,
      HorizontalPosition: -20, MarginSize: -20,
      Color: { SearchModule: Ochre, ResourceCenterModule: MidblueTint, ExpertModule: Peach },
    },
    '': middle, PaddingX: 32, Margin: { Default: 20, Auto: 'auto' },
  },
  Highlight: { Height: 22, BorderRadius: 4, BackgroundColor: OchreTint, FontSize: 14, Padding: { X: 4, Y: 0 } },
  HubModules: {
    RecommendedEmptyHeight: { Sm: 824, Md: 1069 }, PreferencesEmptyHeight: { Sm: 229, Md: 275 },
    TipsEmptyHeight: { Sm: 640, Md: 726 }, DeepDiveEmptyHeight: { Sm: 843, Md: 1110 },
    StoriesEmptyHeight: { Sm: 888, Md: 857 }, SavedEmptyHeight: { Sm: 310, Md: 522 },
    TrendingEmptyHeight: { Sm: 3328, Md: 2858 }, TopicsEmptyHeight: { Sm: 2077, Md: 1416 },
  },
  Icon: {
    Color: { Default: Darkblue, White }, Width: { Xs: 12, Sm: 16, Default: 20, Lg: 32 },
    Height: { Xs: 12, Sm: 16, Default: 20, Lg: 32 },
  },
  Identification: {
    AvoidFlex: 1,
    Scroll: { Flex: 1, Padding: { Horizontal: 32, Bottom: 32, Top: 20 }, BackgroundColor: PeachTint },
    Safe: { Flex: 1, BackgroundColor: PeachTint },
    Label: { FontSize: 14, MarginBottom: 12 },
    BottomHeight: 52,
    FooterContainer: { BackgroundColor: PeachTint, Padding: { Horizontal: 32, Bottom: 20 }, MarginBottom: 0 },
    PickerContainer: {
      BackgroundColor: White, Padding: { Vertical: 12, Horizontal: 20 }, Border: { Radius: 4, Width: 1, Color: Grey4 },
      Font: { Family: sans, Size: 18 },
    },
    Input: { Font: { Family: sans, Size: 18 }, Color: Darkblue },
    RequiredLabel: { Font: { Size: 14, Weight: '600' }, MarginTop: 20 },
    Line: { Height: 1, BackgroundColor: Grey3 },
  },
  Image: { BorderRadius: 4 },
  Indicator: { BackgroundColor: { Active: ScarletTint, Default: Grey3 }, Margin: 8 },
  Input: {
    BackgroundColor: White, Border: { Width: 1, Color: Grey2, Radius: { Default: 4, Pill: 9999 } },
    Padding: { X: 20, Y: 12 },
    Invalid: {
      Border: { Width: 3, Color: Error, Radius: 4 },
      Icon: { Width: 20, Height: 20, AlignSelf: 'center', PaddingRight: 12 },
    },
  },
  JoinGroup: {
    Container: { Padding: { Horizontal: 20, Vertical: 20 }, BackgroundColor: PeachTint },
    Title: { Color: Darkblue, LineHeight: 26, Flex: 1 }, Count: { Color: Slate, LineHeight: 19 },
    Interest: { Color: Slate, LineHeight: 22 }, Row: { FlexDirection: 'row', AlignItems: 'center' },
    ButtonBackgroundColor: CreamLite,
    Caret: {
      Container: { JustifyContent: 'center', Align: { Items: 'center', Self: 'center' }, MarginLeft: 8 }, Tint: Darkblue,
    },
  },
  Label: {
    ContainerFlexDirection: 'row',
    Font: { Size: { Default: 14, Md: 16, Lg: 18, Xlg: 20 }, Weight: { Default: '600', Normal: '400' } },
    Required: { TextColor: Scarlet, Margin: { Bottom: { Default: 12, Md: 12, Lg: 20 }, LeftDefault: 4, RightDefault: 4 } },
    ExtraLabel: { MarginLeft: 4, LineHeightDefault: 18 },
  },
  MainTab: {
    TabStyle: { BackgroundColor: CreamLite, Height: 84 },
    Style: {
      BackgroundColor: CreamLite, Height: 98,
      Shadow: { Color: Black, Offset: { Width: 0, Height: 0 }, Opacity: 0.1, Radius: 4 },
    },
    Icon: {
      Container: { AspectRatio: 1, '': middle }, ImageTint: Darkblue, IconView: { Position: 'absolute', Left: 20, Top: 0 },
    },
    Label: { Container: { '': middle, Top: -12 }, TextMarginBottom: 4 },
  },
  Modal: {
    Position: 'relative', Width: '100%', Height: 'auto', BorderRadius: 4, BackgroundColor: White,
    Padding: { X: 20, Y: 32 }, Margin: 20,
    Curtain: { BackgroundColor: Darkblue, Width: '100%', Height: '100%', Opacity: 0.7 },
  },
  ModuleCta: {
    Text: { MarginBottom: 12, PaddingHorizontal: 20 },
    CtaButton: { Display: 'flex', AlignItems: 'center', Top: -20, PaddingHorizontal: 20 },
  },
  ModuleExpert: {
    Container: { PaddingLeft: 20, FlexDirection: 'row', AlignItems: 'flex-end', JustifyContent: 'space-between' },
    TextAlignment: { Flex: 1, MarginRight: 12, ZIndex: 1 },
    Callout: { Text: { Color: Darkblue, MarginBottom: 4 }, BoldColor: Midblue },
  },
  ModuleResourceCenter: {
    Image: {
      Width: { Default: 138, Sm: 98 }, Height: { Default: 138, Sm: 98 },
      Margin: { Top: 20, Left: 20, Right: 20, Bottom: 20 },
      Shadow: faint,
    },
  },
  ModuleSearch: { ContainerMarginLeft: 20, Text: { TextAlign: 'left', MarginBottom: 20, PaddingRight: 52 } },
  NavigationTab: {
    BackgroundColor: CreamLite,
    NavText: {
      FontWeight: '600', FocusedMarginRight: 4,
      IndicatorStyle: { Width: '100%', NumberOfTabs: 3, Border: { Color: ScarletTint, Width: 2 } },
    },
  },
  PostAction: { Padding: 12, Height: 44, FontSize: 14, Margin: 8 },
  PostCard: {
    Replies: { Color: Slate, MarginTop: 8 },
    Carousel: {
      Container: { Position: 'relative', MinWidth: '100%', Height: 230, PaddingLeft: 0 },
      Flatlist: { Height: '100%', Flex: 1 },
      Item: { '': middle, Height: '100%', AspectRatio: 1.46728, Margin: 12 },
      Seperator: { Height: 12, Width: 12 },
      IconContainer: { Position: 'absolute', Top: -20, Left: 0, AspectRatio: 4, Height: '100%', FlexDirection: 'row', '': middle },
      SquigglyLineTint: ScarletLite,
      Title: { Color: Slate, LineHeight: 22, Margin: { Left: 20, Bottom: 12 } },
    },
  },
  PostContent: { MarginY: 12 },
  PostFooter: { JustifyContent: 'space-between', AlignItems: 'center', FontSize: 12, Height: 44 },
  PostHeader: { JustifyContent: 'space-between', AlignItems: 'center' },
  PostReplies: { MarginTop: 12, Font: { Size: 14, Weight: '600' } },
  ReactionBar: {
    Position: 'absolute', Padding: { X: 12, Y: 8 },
    Shadow: faint,
    EmojiPadding: 12, Border: { Radius: 9999, Width: 1, Color: Grey3 },
  },
  StickyCta: {
    Position: 'absolute', Width: '100%', Bottom: 0, Left: 0, JustifyContent: 'center', Background: CreamLite,
    Padding: { Y: 12, X: 20 },
  },
  StickyFooter: {
    Position: 'absolute', Width: '100%', Bottom: 0, Left: 0, JustifyContent: 'center',
    Background: { Default: White, Transparent: clear }, Padding: { Y: 12, X: 20 }, BorderTop: { Width: 1, Color: Grey3 },
  },
  StickyHeader: {
    Position: 'absolute', Width: '100%', Top: 0, Left: 0,
    Shadow: { Color: Black, Offset: { Width: 0, Height: 2 }, Opacity: 0.1, Radius: 0 },
    JustifyContent: 'space-between', AlignItems: 'center',
    Background: { Default: CreamLite, Callout: OchreLite, Transparent: clear }, Padding: { X: 20, Y: 12 },
  },
  Tag: {
    Container: { Width: '100%', Flex: { Wrap: 'wrap', Direction: 'row' } },
    Tag: {
      FlexDirection: 'row', '': middle, Padding: { Horizontal: 20, Vertical: 4 },
      Border: { Width: 2, Radius: 9999, Color: ScarletLite }, Margin: { Right: 8, Bottom: 12 },
      BackgroundColor: { Default: clear, Selected: ScarletLite },
    },
    TextColor: Darkblue, Icon: { Container: { Height: 22, '': middle, MarginLeft: 8 }, Tint: Darkblue },
  },
  TeaserCard: { FontWeight: '600' },
  TertiaryLink: {
    Font: { Size: 14, Weight: '600' },
    Icon: { Width: 12, Height: 12, AlignSelf: 'center', PaddingLeft: 8, ActiveMarginLeft: 4 },
  },
  Text: {
    Font: {
      Weight: { Bold: '600', Default: '400' },
      Size: { 1: 12, 2: 14, 3: 16, 4: 18, 5: 20, 6: 24, 7: 28, 8: 32, 9: 36, 10: 42, 11: 48, 12: 60 }, Style: 'normal',
    },
    TextAlignment: { Default: 'left', Center: 'center' },
  },
  TextCheck: {
    Text: { FontSize: 16, LineHeight: 25.6 },
    Container: {
      Display: 'flex', JustifyContent: 'space-between', FlexDirection: 'row', Padding: { Left: 8, Bottom: 12, Top: 12 },
      Margin: { Bottom: 4, Top: 4 },
    },
  },
  TextToggle: {
    Text: { Font: { Size: 16, Weight: '600' }, LineHeight: 25.6 },
    Container: {
      Display: 'flex', JustifyContent: 'space-between', AlignItems: 'center', FlexDirection: 'row',
      Padding: { Bottom: 12, Top: 12 }, Margin: { Bottom: 4, Top: 4 },
    },
    Switch: {
      Border: { Radius: 9999, Width: 1 }, Width: 50, Height: 32,
      On: { ThumbColor: White, TrackColor: MidblueTint, BackgroundColor: MidblueTint, BorderColor: MidblueTint },
      IosBackground: Grey3, Off: { TrackColor: Grey3, BackgroundColor: Grey3, BorderColor: Grey3 },
    },
  },
  TipCard: {
    HeaderF5TextAlign: 'left', ArrowLink: { MarginTop: 12, AlignSelf: 'flex-start' },
    TouchableOpacity: { Width: '100%', Overflow: 'hidden' }, CardBorderWidth: 'none',
    BorderContainer: { Width: 670, Height: 4, MarginBottom: 20 },
  },
  Toast: {
    TouchableOpacity: { Width: '100%', Height: 72 },
    Container: {
      FlexDirection: 'row', AlignItems: 'center', JustifyContent: 'space-between', Padding: 20,
      BackgroundColor: Darkblue, BorderRadius: 4, Margin: { Left: 12, Right: 12 },
      Shadow: faint,
    },
    TextColor: Cream, Icon: { IconStyle: 'close', Tint: Cream }, Animated: { Position: 'absolute', Width: '100%' },
  },
  TopicGroupCell: {
    Container: { FlexDirection: 'row', AlignItems: 'center', MarginBottom: 20, PaddingHorizontal: 20 },
    Svg: {
      Container: { Height: 84, MarginRight: 12, '': middle, BorderRadius: 4, Overflow: 'hidden' },
      Width: 84, Height: 84, PreserveAspectRatio: 'xMaxYMax slice',
    },
    RightFlex: 1, Title: { LineHeight: 21, Color: Darkblue, MarginBottom: 4 }, Count: { LineHeight: 22, Color: Slate },
  },
  TopicScreenHeaderStyles: {
    ContainerMarginHorizontal: 20, Header: { FlexDirection: 'row', AlignItems: 'center', MarginBottom: 20 },
    FillFlex: 1, SearchIcon: { IconStyle: 'search', Tint: Darkblue }, Back: { IconStyle: 'back_arrow', Tint: Darkblue },
  },
  TypeOfPost: {
    Container: { Padding: { X: 20, Y: 20 }, BackgroundColor: White, Width: '100%' },
    Title: { Color: Darkblue, MarginBottom: 12 }, RowFlexDirection: 'row',
    Bubble: {
      Border: { Radius: 9999, Color: { Selected: ScarletLite, Default: ScarletLite }, Width: 2 }, PaddingVertical: 8,
      Flex: 1, '': middle, BackgroundColor: { Selected: ScarletLite, Default: clear },
    },
    TextColor: Darkblue,
  },
  ValidationMessages: {
    FontSize: 14, MarginTop: 8, Alignment: 'center',
    Icon: { MarginRight: 8, Size: 20, Color: { Default: Darkblue, Error, Warning } },
  },
} as const;
