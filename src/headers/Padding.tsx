import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { makeBarStore } from './barStore';

/** The full height of a bar that lies over its screen. */
export const barHeight = makeBarStore({ height: 0 });

export const usePaddingHeight = () => barHeight.useFacts().height;

/** The first child of a screen's list or scroll view: the content then starts below the bar. */
export const Padding = () => <View style={{ height: usePaddingHeight() }} />;

/** The room that a bar over the screen leaves above its content, for the phone's status line. */
export const useBarTop = () => (useSafeAreaInsets().top > 20 ? 25 : 20);
