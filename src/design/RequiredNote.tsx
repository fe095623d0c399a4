import { StyleSheet, View, type ViewProps } from 'react-native';
import { RequiredLabel } from './RequiredLabel';
import { theme } from './theme';

/** Explains the star beside the fields' names. */
export const RequiredNote = (props: ViewProps) => (
  <View {...props}>
    <RequiredLabel isRequiredLeft accessible={false} style={styles.text}>
      denotes a required field
    </RequiredLabel>
  </View>
);

const styles = StyleSheet.create({ text: { fontWeight: theme.componentLabelFontWeightNormal } });
