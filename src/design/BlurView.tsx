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

/** Set when the app runs on stand-in services, whose pictures must come out alike every time. */
BlurView.isStorybook = false;
