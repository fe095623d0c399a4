import { StyleSheet, View } from 'react-native';
import { Button } from '@/design/Button';
import { Icon } from '@/design/Icon';
import { Safe } from '@/design/layout';
import { MemoizedFastImage } from '@/design/MemoizedFastImage';
import { Text } from '@/design/Text';
import { theme } from '@/design/theme';
import { WelcomeBackground } from '@/design/WelcomeBackground';
import { Picture } from '@/platform/Picture';
import { useOnboardingWelcome } from './OnboardingWelcomeHooks';

export function OnboardingWelcomeScreen() {
  const { title, initials, noName, picture, disabled, onNext } = useOnboardingWelcome();
  return (
    <Safe style={styles.page}>
      <WelcomeBackground />
      <Picture
        source={require('@assets/images/onboarding_lockup_logo.png')}
        accessible
        role="img"
        aria-label="Joriva"
      />
      <View aria-hidden style={styles.avatar}>
        {picture ? (
          <MemoizedFastImage source={picture} contentFit="cover" style={styles.picture} />
        ) : noName ? (
          <Icon icon_style="profile_tab" width={80} height={80} tint={theme.colorForegroundDarkblue} />
        ) : (
          <Text size={12}>{initials}</Text>
        )}
      </View>
      <Text role="heading" size={7} bold alignment="center">
        {title}
      </Text>
      <Text size={4} alignment="center">
        Let’s start by personalizing your Joriva experience.
      </Text>
      <Button
        buttonText="OK"
        buttonType="Shadow"
        buttonBackgroundColor="colorBackgroundPageCreamLite"
        buttonDisabled={disabled}
        onPress={onNext}
      />
    </Safe>
  );
}

const styles = StyleSheet.create({
  page: {
    alignItems: 'center',
    justifyContent: 'center',
    gap: theme.sizeSpacer5,
    paddingHorizontal: theme.sizeSpacer5,
    backgroundColor: theme.colorBackgroundPageCreamLite,
  },
  avatar: {
    height: theme.scale180,
    minHeight: 110,
    flexShrink: 1, // so that the button stays in sight on low screens
    aspectRatio: 1,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: theme.borderRadiusCircle,
    overflow: 'hidden',
    backgroundColor: theme.colorStaticScarletTint,
  },
  picture: { width: '100%', height: '100%' },
});
