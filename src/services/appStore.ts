import { requestReview } from 'expo-store-review';
import { Linking, Platform } from 'react-native';
import { settings } from './settings';

const { storePages } = settings;

/** The app's own page in the store, for updates. */
export const openStorePage = () =>
  Linking.openURL(Platform.OS === 'ios' ? storePages.ios.replace(/^https/, 'itms-apps') : storePages.android);

/** The system's own question on iOS, the store's page on Android; browsers have neither. */
export const askForReview = async () => {
  if (Platform.OS === 'ios') await requestReview();
  if (Platform.OS === 'android') await Linking.openURL('market://details?id=org.mirravel.community');
};
