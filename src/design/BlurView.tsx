import { BlurView as PlatformBlurView, type BlurTint } from 'expo-blur';
import { Platform, View, type ViewProps } from 'react-native';

type Props = ViewProps & {
  blurType?: BlurTint;
  /** From 1 to 100. */
  blurAmount?: number;
  overlayColor?: string;
  reducedTransparencyFallbackColor?: string;
};

export function BlurView({
  blurType,
  blurAmount,
  overlayColor,
  reducedTransparencyFallbackColor: fallbackColor,
  style,
  ...rest
}: Props) {
  if (Platform.OS === 'android') return <View style={style} {...rest} />;
  if (BlurView.isStorybook)
    return <View style={[style, { backgroundColor: fallbackColor ?? overlayColor ?? 'white' }]} {...rest} />;
  return <PlatformBlurView tint={blurType} intensity={blurAmount} style={style} {...rest} />;
}

/** Set in the mock scenarios, where screenshots must not vary. */
BlurView.isStorybook = false;
