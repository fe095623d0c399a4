import AsyncStorage from '@react-native-async-storage/async-storage';
import { Linking, Platform } from 'react-native';
import { filter, map, mergeMap, Observable } from 'rxjs';
import { replacePipeWithUnderscore } from '@/base/text';
import { isDeepLink } from '@/navigation/deepLinks';
import { getInitialURL } from '@/platform/address';
import { getDevicePushTokenAsync } from '@/platform/notifications';
import { cloudMessaging } from '@/services/cloudMessaging';
import type { createIterable } from '@/services/iterable';
import { settings } from '@/services/settings';
import type { NotificationService, ReceivedNotification } from '@/services/types';
import { followPresses } from './presses';

const TEXT = '<Iterable Push Notification>';
const APP_ID = 'org.mirravel.community';
/** The key of the token by which the platform knows this phone. */
const TOKEN = 'messaging_token';

/** Receives the messaging platform's pushes, and the links that open the app. */
export class IterableNotificationService implements NotificationService {
  readonly name = 'Iterable Notification Service';

  constructor(private iterable: ReturnType<typeof createIterable>) {}

  async updateUser(userId: string) {
    const id = replacePipeWithUnderscore(userId);
    if (this.iterable.getUserId() !== id) await this.iterable.setUserId(id);
  }

  async didRegister(userId: string) {
    // Not awaited, since some devices never get a token.
    void this.updateUser(userId)
      .then(() => this.registerToken())
      .catch(() => {});
  }

  private async registerToken() {
    const id = this.iterable.getUserId();
    const isIOS = Platform.OS === 'ios';
    const token = isIOS ? (await getDevicePushTokenAsync()).data : await cloudMessaging.getToken();
    if (!token || this.iterable.getUserId() !== id) return; // the member may have signed out meanwhile
    await AsyncStorage.setItem(TOKEN, token);
    await (this.registering = this.iterable.registerToken(token, isIOS ? 'APNS' : 'GCM', APP_ID));
  }
  private registering = Promise.resolve();

  async unregister(userId: string) {
    await this.registering.catch(() => {}); // it must not arrive later
    const token = await AsyncStorage.getItem(TOKEN);
    if (token) await this.iterable.disableDevice(token, replacePipeWithUnderscore(userId));
  }

  pushNotification() {
    return this.links().pipe(
      mergeMap((link) => this.followLink(link).catch(() => '')),
      filter(isDeepLink), // other links open nothing, and may hold the codes of a sign-in page
      map((link): ReceivedNotification => ({ title: TEXT, body: TEXT, link, type: 'Opened' })),
    );
  }

  /** The link that opened the app, later links, and those of pressed pushes. */
  private links() {
    return new Observable<string>((subscriber) => {
      const tell = (link?: string | null) => link && subscriber.next(link);
      getInitialURL().then(tell, () => {});
      const later = Linking.addEventListener('url', ({ url }) => tell(url));
      const stop = followPresses(
        ({ itbl }) => itbl,
        (itbl) => void this.iterable.openPush({ itbl }).then(tell, () => {}),
      );
      return () => {
        later.remove();
        stop();
      };
    });
  }

  private async followLink(link: string) {
    const { shortLinkRoot } = settings;
    if (!shortLinkRoot || !link.startsWith(shortLinkRoot)) return this.iterable.resolveLink(link);
    return (await fetch(link)).url; // the address after all redirects
  }
}
