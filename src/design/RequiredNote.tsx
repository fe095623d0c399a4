import { StyleSheet, View, type ViewProps } from 'react-native';
import { RequiredLabel } from './RequiredLabel';
import { theme } from './theme';

export const RequiredNote = (props: ViewProps) => (
  <View {...props}>
    <RequiredLabel isRequiredLeft accessible={false} style={styles.text}>
      denotes a required field
    </RequiredLabel>
  </View>
);

const styles = StyleSheet.create({ text: { fontWeight: theme.componentLabelFontWeightNormal } });
