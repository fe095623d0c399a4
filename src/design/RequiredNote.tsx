/*
 * Shows the legend for the star, in normal weight and hidden from screen readers.
 */
import { View, type ViewProps } from 'react-native';
import { RequiredLabel } from './RequiredLabel';

export const RequiredNote = (props: ViewProps) => (
  <View {...props}>
    <RequiredLabel isRequiredLeft bold={false} accessible={false}>
      denotes a required field
    </RequiredLabel>
  </View>
);
