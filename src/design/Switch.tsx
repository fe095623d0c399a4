import { Switch as PlatformSwitch, type SwitchProps } from 'react-native';
import { theme } from './theme';

// React Native's own doesn't tell phones its `aria-label`.
export const Switch = (props: SwitchProps) => (
  <PlatformSwitch {...colors} accessibilityLabel={props['aria-label']} {...props} />
);

const colors = {
  trackColor: { true: theme.colorStaticMidblueTint, false: theme.colorStaticGrey3 },
  thumbColor: theme.colorStaticWhite,
  activeThumbColor: theme.colorStaticWhite, // react-native-web ignores `thumbColor` while the switch is on
  ios_backgroundColor: theme.colorStaticWhite,
};
