/*
 * Draws a profile picture in the theme's bio size, handing Avatar the source and label together
 * with an icon and a background.
 */
import { StyleSheet } from 'react-native';
import { Avatar } from '@/design/Avatar';
import { Icon } from '@/design/Icon';
import { theme } from '@/design/theme';

export const ProfilePicture = (props: { source: string; 'aria-label'?: string }) => (
  <Avatar
    {...props}
    size={theme.componentBioImageWidth}
    icon={<Icon icon_style="profile_tab" width={20} height={20} tint={theme.colorStaticWhite} style={styles.icon} />}
    style={styles.picture}
  />
);

/**
 * The automatic margins centre the icon in the space around it.
 */
const styles = StyleSheet.create({
  picture: { alignSelf: theme.componentBioImageAlignSelf, backgroundColor: theme.colorStaticScarletTint },
  icon: { margin: 'auto' },
});
