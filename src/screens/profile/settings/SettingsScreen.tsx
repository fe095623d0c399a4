import { StyleSheet, View } from 'react-native';
import { Text } from '@/design/Text';
import { TextLink } from '@/design/TextLink';
import { theme } from '@/design/theme';
import { DebugTapTarget } from '@/devtools/unlock/DebugTapTarget';
import { useTextLinkNavigate } from '@/navigation/deepLinksContainer';
import { MenuRows } from '../menu/Menu';
import { MenuScreen } from '../menu/MenuScreen';
import { SETTINGS_ITEMS, useFooter } from './SettingsHooks';

export const SettingsScreen = () => (
  <MenuScreen title="Settings" items={SETTINGS_ITEMS}>
    <Footer />
  </MenuScreen>
);

function Footer() {
  const { logOut, version } = useFooter();
  const open = useTextLinkNavigate();
  return (
    <>
      <MenuRows items={[logOut]} />
      <View style={styles.notes}>
        <DebugTapTarget>
          <Text size={2}>version {version}</Text>
        </DebugTapTarget>
        <Text size={2}>
          <TextLink size={2} onPress={() => open('https://github.com/twitter/twemoji')}>
            Twemoji
          </TextLink>{' '}
          By Twitter, Licensed Under{' '}
          <TextLink size={2} onPress={() => open('https://creativecommons.org/licenses/by/4.0/')}>
            CC-BY 4.0
          </TextLink>
        </Text>
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  notes: { gap: theme.sizeSpacer4, paddingVertical: theme.sizeSpacer5, paddingHorizontal: theme.sizeSpacer4 },
});
