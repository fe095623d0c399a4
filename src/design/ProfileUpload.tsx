/*
 * Shows a member's picture as a round thumbnail, with controls to replace or remove it. The hook
 * holds no state: it derives the path and a display name from the caller's `image` and reports
 * changes through `setImage`, so the screen changes only when the caller passes a new `image`. The
 * component puts the hook's results on an outer pressable and on the buttons inside it; a press on
 * the row and one on "Upload" run the same `onTake`.
 */
import type { Ref } from 'react';
import { Platform, StyleSheet, View } from 'react-native';
import { pickImage } from '@/platform/pickImage';
import { Pressable } from '@/platform/Pressable';
import type { ProfileImage } from '@/store/appLifecycle/appLifecycle';
import { Button } from './Button';
import { Icon } from './Icon';
import { MemoizedFastImage } from './MemoizedFastImage';
import { Text } from './Text';
import { theme } from './theme';
import { Touchable } from './Touchable';
import { makeMenuAction, useSimpleActionSheet } from './useSimpleActionSheet';

type Choice = { image: ProfileImage; setImage: (image: ProfileImage) => void };

const actions = [
  makeMenuAction('Camera', 'camera' as const),
  makeMenuAction('Choose from library', 'library' as const),
  makeMenuAction('Cancel', undefined, false, true),
];

/** Lets the member pick a picture for the caller to keep, or ask for the removal of the current one. */
export function useProfileUpload({ image, setImage }: Choice) {
  const { showSimpleActionSheet } = useSimpleActionSheet();
  // A missing path and the marker 'NONE' both become null, so later code tests one value.
  // `onRemove` writes that same marker, so the two must stay alike.
  const path = image.path && image.path !== 'NONE' ? image.path : null;
  // The name takes only the ending of the path: '/tmp/a1.png' gives 'image.png', while
  // 'a1.jpg?x=1' has no match and gives 'image'. Without a path the name is null too.
  return {
    path,
    name: path && `image${/\.\w+$/.exec(path)?.[0] ?? ''}`,
    onRemove: () => setImage({ path: 'NONE' }),
    onTake: async () => {
      const from = await showSimpleActionSheet({ actions });
      // A sheet that yields nothing skips the picker, and a pick that rejects counts as no pick.
      // Either way `setImage` isn't called and the current picture stays.
      const picked = from && (await pickImage(from).catch(() => null));
      if (picked) setImage(picked);
    },
  };
}

/**
 * The name must equal the one that `onAccessibilityAction` compares with, or the action does
 * nothing.
 */
const remove = [{ name: 'remove', label: 'Remove' }];

/** Screen readers on phones see one button with an action; browsers reach the buttons inside. */
export function ProfileUpload({ ref, title, ...choice }: Choice & { ref?: Ref<View>; title: string }) {
  const { path, name, onRemove, onTake } = useProfileUpload(choice);
  const label = path ? `${title} current image is ${name} change image ` : title;
  return (
    <Pressable
      ref={ref}
      {...(Platform.OS === 'web' ? { tabIndex: -1 } : { role: 'button', 'aria-label': label })}
      accessibilityActions={path ? remove : undefined}
      onAccessibilityAction={({ nativeEvent }) => nativeEvent.actionName === 'remove' && onRemove()}
      onPress={onTake}
    >
      <Text size={2} bold>
        {title}
      </Text>
      <View style={styles.row}>
        <View style={styles.thumbnail}>
          {path ? (
            <MemoizedFastImage source={path} contentFit="cover" style={styles.picture} />
          ) : (
            <Icon icon_style="profile_tab" width={20} height={20} />
          )}
        </View>
        <View style={styles.middle}>
          {path && (
            <>
              <Text size={2} numberOfLines={1}>
                {name}
              </Text>
              <Touchable role="button" hitSlop={6} onPress={onRemove} style={styles.remove}>
                <Text size={2} underline>
                  Remove
                </Text>
              </Touchable>
            </>
          )}
        </View>
        <Button buttonText="Upload" buttonSize="Small" buttonType="Outline" onPress={onTake} />
      </View>
    </Pressable>
  );
}

/**
 * Half of it is the corner radius, 16, which makes the square thumbnail a circle.
 */
const side = 32;

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: theme.sizeSpacer3,
    minHeight: 40,
    marginTop: theme.sizeSpacer2,
  },
  thumbnail: {
    width: side,
    height: side,
    borderRadius: side / 2,
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    backgroundColor: theme.colorStaticWhite,
  },
  picture: { width: side, height: side },
  middle: { flex: 1 },
  remove: { alignSelf: 'flex-start', paddingVertical: 2 },
});
