/*
 * Builds the avatar stories: single avatars, groups and text avatars, each as a set of named
 * variants of one component. The pressable variants are derived from the plain ones, so a new size
 * or border setting appears in both forms.
 */
import { useState, type ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';
import { AvatarGroup } from '@/cards/member/AvatarGroup';
import { Avatar, AvatarText } from '@/design/Avatar';
import { Text } from '@/design/Text';
import { images } from '../images';
import { storiesIn, variants } from '../storyInfo';

type AvatarProps = Pick<ComponentProps<typeof Avatar>, 'size' | 'bordered'>;

/**
 * Takes counts out of the props so that it does not reach Avatar. With it set, a number beside the
 * avatar goes up by one for each press, starting from 1.
 */
function AvatarStory({ counts, ...props }: AvatarProps & { counts?: boolean }) {
  const [count, setCount] = useState(1);
  // Comes after useState, because a hook may not sit behind an early return.
  if (!counts) return <Avatar {...props} source={images[0]} />;
  return (
    <View style={styles.centred}>
      <Avatar {...props} source={images[0]} aria-label="Count" onPress={() => setCount(count + 1)} />
      <Text style={styles.count}>{count}</Text>
    </View>
  );
}

const avatars: Record<string, AvatarProps> = {
  SmallNoBorder: { size: 'small' },
  SmallBorder: { size: 'small', bordered: true },
  LargeNoBorder: { size: 'large' },
  LargeBorder: { size: 'large', bordered: true },
};
/**
 * SmallBorder, for instance, becomes SmallBorderWithOnPress with the same props plus counts: true.
 */
const counting = Object.entries(avatars).map(([name, props]) => [`${name}WithOnPress`, { ...props, counts: true }]);

/**
 * The remainder starts the pictures over when they run out: with 5 images, place 7 would take
 * index 2.
 */
const people = (length: number) => Array.from({ length }, (_, place) => ({ url: images[place % images.length] }));

/**
 * numMembers is set apart from the number of avatars: 280 members with 20 pictures, 80 with 7, and
 * 9 with 9, where the two agree.
 */
export const avatarStories = storiesIn('Primitives', {
  Avatar: { component: variants(AvatarStory, { ...avatars, ...Object.fromEntries(counting) }) },
  AvatarGroup: {
    component: variants(AvatarGroup, {
      AvatarGroupTest1: { avatars: people(20), numMembers: 280 },
      AvatarGroupTest2: { avatars: people(7), numMembers: 80 },
      AvatarGroupTest3: { avatars: people(9), numMembers: 9 },
    }),
  },
  AvatarText: {
    component: variants(AvatarText, {
      AvatarTextBorderedLarge: { text: '+123', size: 'large', bordered: true },
      AvatarTextBorderedSmall: { text: '+123', size: 'small', bordered: true },
      AvatarTextNotBorderedLarge: { text: '+123', size: 'large' },
      AvatarTextNotBorderedSmall: { text: '+123', size: 'small' },
    }),
  },
});

const styles = StyleSheet.create({
  centred: { alignItems: 'center', justifyContent: 'center' },
  count: { maxWidth: 120, padding: 10 },
});
