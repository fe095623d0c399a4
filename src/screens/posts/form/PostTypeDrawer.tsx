/*
 * Draws the post types as rows with a radio mark each, in the order that `usePostTypeDrawer`
 * gives. A choice goes up through `change` and returns as `selected`, while the hook separately
 * moves the drawer down and puts the chosen row first. With `noAnimation` the drawer lies in the
 * normal flow of the form and doesn't move; otherwise it floats over the form's lower end.
 */
import { memo, type ReactNode } from 'react';
import { Animated, Pressable, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { textOfType, type ChosenPostType } from '@/cards/write/postTypes';
import { Radio } from '@/design/Radio';
import { Text } from '@/design/Text';
import { theme } from '@/design/theme';
import { Touchable } from '@/design/Touchable';
import { usePostTypeDrawer } from './PostTypeDrawerHooks';

type Props = {
  /**
   * A plain string, since it comes from the draft; if it matches no type, no row is marked.
   */
  selected: string | undefined;
  change: (changes: { postType: ChosenPostType }) => void;
  /** Keeps the drawer open with all types. */
  noAnimation: boolean;
  /** Shown below the types. */
  children?: ReactNode;
};

/** Asks for the type of a post. It slides down after the choice, and up again when pressed. */
export const PostTypeDrawer = memo(function PostTypeDrawer({ selected, change, noAnimation, children }: Props) {
  // The hook reports a bare type, and the form expects a partial draft, so the type is wrapped
  // here.
  const { data, animatedStyles, onAnimate, onSelect } = usePostTypeDrawer((postType) => change({ postType }));
  // Added to the padding below the rows, so that the last one stays clear of the system's own
  // area: an inset of 34 gives 44.
  const { bottom } = useSafeAreaInsets();
  return (
    <Animated.View style={!noAnimation && [styles.floating, animatedStyles]}>
      <Pressable
        accessible={false}
        focusable={false}
        onPress={onAnimate}
        style={[styles.drawer, { paddingBottom: bottom + 10 }]}
      >
        <View style={styles.handle} />
        {data.map((type, index) => (
          <View key={type} style={[styles.row, index < data.length - 1 && styles.divided]}>
            <Text aria-hidden size={2} style={styles.text}>
              {textOfType[type]}
            </Text>
            <Touchable
              role="checkbox"
              aria-label={`Post in category ${textOfType[type]}`}
              aria-checked={type === selected} // browsers know no `selected` on a radio button
              accessibilityState={{ selected: type === selected }}
              hitSlop={10}
              onPress={() => onSelect(type, noAnimation)}
            >
              <Radio selected={type === selected} />
            </Touchable>
          </View>
        ))}
        {children}
      </Pressable>
    </Animated.View>
  );
});

/**
 * The row height of 50 and the slide distance in the hook belong together: 3 × 50 = 150. Changing
 * one without the other would leave a row cut off or too many visible.
 */
const styles = StyleSheet.create({
  drawer: {
    paddingHorizontal: theme.sizeSpacer4,
    borderWidth: 1,
    borderBottomWidth: 0,
    borderColor: theme.colorStaticGrey4,
    borderTopLeftRadius: theme.sizeSpacer5,
    borderTopRightRadius: theme.sizeSpacer5,
    backgroundColor: theme.colorBackgroundPageCreamLite,
  },
  floating: { position: 'absolute', bottom: 0, left: 0, right: 0 },
  handle: {
    alignSelf: 'center',
    width: '15%',
    height: 5,
    marginTop: 10,
    borderRadius: theme.borderRadiusCircle,
    backgroundColor: theme.colorStaticGrey3,
  },
  row: { flexDirection: 'row', alignItems: 'center', height: 50 },
  divided: { borderBottomWidth: 1, borderColor: theme.colorStaticGrey4 },
  text: { flex: 1 },
});
