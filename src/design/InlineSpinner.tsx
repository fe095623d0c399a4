import { StyleSheet, View } from 'react-native';
import { AnimatedSpinner, StorybookOverrides } from './spinner/AnimatedSpinner';
import type { ColorToken } from './theme';

type Props = {
  /** Callers mount the spinner only while they load. "show_animated" plays the launch animation first. */
  show?: boolean | 'show_animated';
  size?: number;
  spinnerBackgroundColor?: ColorToken;
  /** Not shown; it tells the spinners apart in the code. */
  debugName?: string;
};

/** Stands in for what is still loading. */
export const InlineSpinner = ({ show, size = 100, spinnerBackgroundColor }: Props) => (
  <View style={[styles.container, { minHeight: size }]}>
    <AnimatedSpinner
      animated={!StorybookOverrides.isStorybook}
      isInitialAppLaunch={show === 'show_animated'}
      size={size}
      spinnerBackgroundColor={spinnerBackgroundColor}
    />
  </View>
);

const styles = StyleSheet.create({ container: { flex: 1 } });
