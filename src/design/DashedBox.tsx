import { StyleSheet, View, type ViewProps } from 'react-native';
import { theme } from './theme';

export const DashedBox = ({ style, ...rest }: ViewProps) => <View {...rest} style={[styles.box, style]} />;

const styles = StyleSheet.create({
  box: {
    display: theme.componentDashedBoxDisplay,
    alignItems: theme.componentDashedBoxAlignItems,
    justifyContent: theme.componentDashedBoxJustifyContent,
    width: theme.componentDashedBoxWidth,
    minHeight: theme.componentDashedBoxMinHeight,
    padding: theme.componentDashedBoxPadding,
    borderWidth: theme.componentDashedBoxBorderWidth,
    borderStyle: theme.componentDashedBoxBorderStyle,
    borderColor: theme.componentDashedBoxBorderColor,
  },
});
