const text = <Align extends 'left' | 'center'>(
  fontSize: number,
  fontWeight: '400' | '600',
  lineHeight: number,
  textAlign: Align,
) =>
  ({
    fontFamily: 'Mirravel Sans',
    fontSize,
    fontStyle: 'normal',
    fontWeight,
    lineHeight,
    letterSpacing: 0,
    textAlign,
  }) as const;

/** Families by role, and ready-made text styles. */
export const AppFonts = {
  heading: 'Helvetica',
  button: 'Helvetica',
  subheading: 'Helvetica',
  medium: 'Helvetica',
  body: 'Helvetica',
  tableHeader: 'Helvetica',
  tableContent: 'Helvetica',
  boldBody: 'Helvetica',
  italicBody: 'Helvetica',
  boldItalicBody: 'Helvetica',
  primaryButton: 'Helvetica',
  headerF6: text(24, '600', 31, 'center'),
  headerF1: text(12, '400', 19, 'left'),
  headerF2: text(14, '600', 18, 'left'),
  headerF4: text(18, '600', 23, 'left'),
  headerF5: text(20, '600', 26, 'center'),
  bodyF1: text(12, '400', 19, 'left'),
  bodyF2: text(14, '400', 22, 'left'),
  bodyF3: text(16, '400', 26, 'left'),
  normalW400S12: text(12, '400', 16, 'left'),
  normalW400S14: text(14, '400', 18, 'left'),
  boldW600S14: text(14, '600', 18, 'left'),
  bodyUnLabeled: text(14, '400', 22, 'left'),
  avatarText: text(10, '600', 16, 'center'),
} as const;

/** Colours outside of the tokens, for the testers' pages only. */
export const AppColors = {
  primaryDark: '#0725CC',
  primaryLight: '#C8F3CF',
  neutralOnLight70: '#BDBDBD',
  lightMediumGray: '#CCCCCC',
  neutralLightDarker: '#263238',
  statesErrors: '#FF6E6E',
  darkBlue: '#0725CC',
  blue: '#007AFF',
  red: '#FF3B30',
  lightRed: '#FFD7D5',
  lightGray0: '#ECEFF0',
  darkGray0: '#7D7D7D',
  black: '#000000',
  darkTextColor: '#20272B',
  mediumTextColor: '#BDBDBD',
  white: '#FFFFFF',
  backgroundPage: '#FFF4E5',
} as const;
