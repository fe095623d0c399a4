import { StyleSheet, View, type ViewProps } from 'react-native';
import { boxShadow } from './boxShadow';
import { theme, type ColorToken } from './theme';

type Props = ViewProps & {
  cardBackgroundColor?: ColorToken | (string & {});
  cardBorderColor?: ColorToken;
  /** A colour value, which wins over `cardBorderColor`. */
  cardBorderColorHex?: string;
  cardBorderWidth?: 'default' | 'none';
  cardIsFullHeight?: boolean;
};

export const Card = ({
  cardBackgroundColor,
  cardBorderColor = 'componentCardWrapperBorderColorDefault',
  cardBorderColorHex = theme[cardBorderColor],
  cardBorderWidth,
  cardIsFullHeight,
  style,
  ...rest
}: Props) => (
  <View
    {...rest}
    style={[
      styles.card,
      { borderColor: cardBorderColorHex },
      cardBackgroundColor && { backgroundColor: colorOf(cardBackgroundColor) },
      cardBorderWidth === 'none' && styles.noBorder,
      cardIsFullHeight && styles.fullHeight,
      style,
    ]}
  />
);

const isToken = (color: string): color is ColorToken => color in theme;
const colorOf = (color: string) => (isToken(color) ? theme[color] : color);

const styles = StyleSheet.create({
  card: {
    position: 'relative',
    flexShrink: 1,
    justifyContent: theme.componentCardWrapperJustifyContent,
    borderWidth: theme.componentCardWrapperBorderWidthDefault,
    borderRadius: theme.componentCardWrapperBorderRadius,
    backgroundColor: theme.componentCardWrapperBackgroundColorDefault,
    boxShadow: boxShadow(
      theme.componentCardWrapperShadowOffsetWidth,
      theme.componentCardWrapperShadowOffsetHeight,
      theme.componentCardWrapperShadowRadius,
      theme.componentCardWrapperShadowColor,
      theme.componentCardWrapperShadowOpacity,
    ),
  },
  noBorder: { borderWidth: theme.componentCardWrapperBorderWidth0 },
  fullHeight: { height: '100%' },
});
