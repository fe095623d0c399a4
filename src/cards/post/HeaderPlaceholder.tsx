import { useEffect, useState } from 'react';
import { View, type StyleProp, type ViewStyle } from 'react-native';
import { Animation, Animations } from '@/design/Animation';

const PATIENCE = 400; // ms: for most authors no player needs to be loaded

/** Moves where an author is still to be loaded. */
export function HeaderPlaceholder({ height, style }: { height: number; style?: StyleProp<ViewStyle> }) {
  const [isLong, setIsLong] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setIsLong(true), PATIENCE);
    return () => clearTimeout(timer);
  }, []);
  return (
    <View style={[{ height }, style]}>
      <Animation show={isLong} animation={Animations.postCardHeader} />
    </View>
  );
}
