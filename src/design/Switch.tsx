import { Switch as PlatformSwitch, type SwitchProps } from 'react-native';
import { theme } from './theme';

export const Switch = (props: SwitchProps) => <PlatformSwitch {...colors} {...props} />;

const colors = {
  trackColor: { true: theme.colorStaticMidblueTint, false: theme.colorStaticGrey3 },
  thumbColor: theme.colorStaticWhite,
  activeThumbColor: theme.colorStaticWhite, // what browsers need besides `thumbColor`
  ios_backgroundColor: theme.colorStaticWhite,
};
