import type { Ref } from 'react';
import { Platform, Pressable as Basic, type PressableProps, type View } from 'react-native';

type Props = PressableProps & { ref?: Ref<View> };

const ignore = () => {};

/** VoiceOver would tap the middle of what it reads as one element, where another button may lie. */
const Heard = (props: Props) => (
  <Basic {...props} onAccessibilityTap={props.disabled ? ignore : ((props.onPress ?? undefined) as () => void)} />
);

export const Pressable = Platform.OS === 'ios' ? Heard : Basic;
