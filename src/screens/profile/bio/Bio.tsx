/*
 * Draws a member's card: picture, name with a badge, subtitle and bio. useBio decides which texts
 * and picture apply, and this component decides what to leave out when they are empty. The same
 * card serves the member's own profile and those of others; isCurrentUser makes the difference.
 */
import { StyleSheet, View } from 'react-native';
import { Button } from '@/design/Button';
import { DashedBox } from '@/design/DashedBox';
import { Icon } from '@/design/Icon';
import { HeaderF6, NormalW400S14 } from '@/design/textStyles';
import { theme } from '@/design/theme';
import { useMergeNavigation } from '@/navigation/hooks';
import { ProfilePicture } from '../ProfilePicture';
import { useBio, type BioProps } from './BioHooks';

export function Bio(props: BioProps) {
  const { isExpert, is_moderator, name, subtitle, bio, picture } = useBio(props);
  // Empty strings are turned into booleans before they guard an element, since React Native
  // doesn't accept bare text inside a View. The expert's icon comes first, so an expert who is
  // also a moderator shows only that one. An empty bio brings up the invitation on the member's
  // own card alone; on another's card the text just stays blank.
  return (
    <View style={styles.card}>
      <ProfilePicture source={picture} aria-label="Bio Avatar" />
      <View style={styles.title}>
        {!!name && (
          <HeaderF6 aria-label={isExpert ? `${name} expert` : undefined} style={styles.name}>
            {name}
          </HeaderF6>
        )}
        {isExpert ? (
          <Icon icon_style="verified" width={20} height={20} tint={theme.colorForegroundDarkblue} />
        ) : (
          is_moderator && <Icon icon_style="moderator_badge" width={20} height={20} accessible aria-label="moderator" />
        )}
      </View>
      {!!subtitle && <NormalW400S14 style={styles.byline}>{subtitle}</NormalW400S14>}
      {bio || !props.isCurrentUser ? <NormalW400S14 style={styles.body}>{bio}</NormalW400S14> : <NoBio />}
    </View>
  );
}

/**
 * Invites the member to fill in their profile, and so must not appear on someone else's card.
 */
function NoBio() {
  const { navigate } = useMergeNavigation();
  return (
    <DashedBox style={styles.noBio}>
      <NormalW400S14>Help people get to know you.</NormalW400S14>
      <Button
        buttonText="Add your profile info"
        buttonSize="Small"
        onPress={() => navigate('PublicInformationScreen')}
      />
    </DashedBox>
  );
}

const styles = StyleSheet.create({
  card: { paddingHorizontal: theme.sizeSpacer4 },
  title: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: theme.sizeSpacer2,
    marginTop: theme.componentBioImageMarginBottom,
    paddingBottom: theme.componentBioTitlePaddingBottom,
  },
  name: { flexShrink: 1 },
  byline: {
    textAlign: theme.componentBioByLineTextAlign,
    color: theme.componentBioByLineColor,
    paddingBottom: theme.componentBioByLinePaddingBottom,
  },
  body: { color: theme.componentBioBodyColor },
  noBio: { gap: theme.sizeSpacer3, marginTop: theme.sizeSpacer3 },
});
