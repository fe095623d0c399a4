/*
 * Draws a page that stands in for the app and tells the user how to start it again. It keeps no
 * state: its links act directly, one reloading the app through Expo, the other opening a mail to
 * the contact address from the settings. That address is also the link's text, so the two can't
 * differ.
 */
import { reloadAppAsync } from 'expo';
import { Linking, ScrollView, StyleSheet } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { Picture } from '@/platform/Picture';
import { settings } from '@/services/settings';
import { Assets } from '../assets';
import { Text } from '../Text';
import { TextLink } from '../TextLink';
import { theme, type ColorToken } from '../theme';

/**
 * Pairs of a kind of phone and what to do on it. The first text also serves as the React key, so
 * it must differ in each pair.
 */
const steps = [
  ['On an iPhone with Face ID:', 'Swipe up from the bottom edge and pause in the center of the screen.'],
  ['On an iPhone with a Home button:', 'Double-click the Home button.'],
];

type Props = { spinnerBackgroundColor?: ColorToken };

/** Shown if the app can't start. */
export const FullScrenSpinnerDoomed = ({ spinnerBackgroundColor = 'colorStaticPeachTint' }: Props) => (
  <SafeAreaView style={[StyleSheet.absoluteFill, { backgroundColor: theme[spinnerBackgroundColor] }]}>
    <ScrollView contentContainerStyle={styles.page}>
      <Picture source={Assets.jorivaLogo()} resizeMode="contain" style={styles.logo} />
      <Text role="heading" size={3} bold alignment="center" style={styles.heading}>
        Oops! Something’s wrong and we’re working on it now.
      </Text>
      <Text size={3} alignment="center" style={styles.body}>
        Please{' '}
        <TextLink size={3} onPress={() => void reloadAppAsync()}>
          force close
        </TextLink>{' '}
        Joriva and restart it.
      </Text>
      <Text role="heading" size={2} bold style={styles.heading}>
        How to force close:
      </Text>
      {steps.map(([phone, step]) => (
        <Text key={phone} size={2} style={styles.body}>
          •{' '}
          <Text size={2} bold>
            {phone}
          </Text>{' '}
          {step}
        </Text>
      ))}
      <Text size={2} style={styles.body}>
        Questions? Email us at{' '}
        <TextLink size={2} onPress={() => void Linking.openURL(`mailto:${settings.contactEmail}`)}>
          {settings.contactEmail}
        </TextLink>
        .
      </Text>
    </ScrollView>
  </SafeAreaView>
);

/**
 * `flexGrow` makes the content at least as high as the scroll view, and `flex-end` then puts a
 * short page at the bottom. With large text the page grows beyond the screen and scrolls.
 */
const styles = StyleSheet.create({
  page: { flexGrow: 1, justifyContent: 'flex-end', paddingVertical: 20 },
  logo: { alignSelf: 'center', width: 200, height: 68 },
  heading: { marginTop: 32, marginHorizontal: 32 },
  body: { marginTop: 20, marginHorizontal: 32 },
});
