/*
 * Replaces storage, sign-in, messaging and notifications with versions that work in memory, and
 * gives a configuration to go with them. The storage starts with credentials already in it, so
 * code that reads them finds a signed-in member. The sign-in client hands out other credentials,
 * whose access token has the same claims and so the same expiry.
 */
import { filter, from, map, NEVER, type Observable } from 'rxjs';
import { isDeepLink } from '@/navigation/deepLinks';
import { getInitialURL } from '@/platform/address';
import { AppCloudConfigurations } from '@/services/configuration';
import { ACCESS_TOKEN_KEY } from '@/services/credentials';
import type {
  AuthCredentials,
  CloudConfiguration,
  DeviceStorage,
  IdentityClient,
  MessagingClient,
  NotificationService,
  ReceivedNotification,
} from '@/services/types';

/**
 * In a token exp counts seconds, not milliseconds.
 */
const claims = btoa(JSON.stringify({ exp: 32503680000 })); // expires in the year 3000
/**
 * The parts are joined by dots as in a JWT. The padding goes after the last dot, so the claims
 * between the dots can still be decoded.
 */
const token = `${btoa('mock header')}.${claims}.`.padEnd(606, 'M');

const presetCredentials: AuthCredentials = {
  accessToken: token,
  idToken: token,
  refreshToken: 'A'.repeat(30),
  scope: 'openid profile email offline_access',
  tokenType: 'Bearer',
  expiresIn: 86400,
};

/** In-memory storage of a signed-in member in their second session, with pop-ups switched off. */
export class MockAsyncStorage implements DeviceStorage {
  /**
   * Each instance has its own map, so a change in one doesn't show in another. The presets are
   * ordinary entries, and clear removes them too.
   */
  private entries = new Map([
    ['sessions_key', '1'],
    ['disable_popups', 'true'],
    ['exercises_override', 'true'],
    [ACCESS_TOKEN_KEY, JSON.stringify(presetCredentials)],
  ]);

  /**
   * A missing key gives null, where the map alone would give undefined.
   */
  getItem = async (key: string) => this.entries.get(key) ?? null;
  setItem = async (key: string, value: string) => void this.entries.set(key, value);
  removeItem = async (key: string) => void this.entries.delete(key);
  clear = async () => this.entries.clear();
}

/**
 * Both the FakeUser type and the values of fakeUser come from this list, so a name added here
 * appears in both.
 */
const fields = ['email', 'familyName', 'givenName', 'name', 'nickname', 'picture', 'sub'] as const;
type FakeUser = Record<(typeof fields)[number], string> & { emailVerified: true; updatedAt: string };

/** Accepts every sign-in. */
export class MockAuth0 implements IdentityClient {
  /**
   * Makes a new object at each read, so a caller that changes it doesn't affect the next one.
   */
  get fakeCredentials(): AuthCredentials {
    return {
      accessToken: `mock-accesstoken.${claims}`,
      idToken: 'mock-idtoken',
      refreshToken: 'mock-refreshtoken',
      expiresIn: 99999999,
      tokenType: 'Bearer',
      scope: presetCredentials.scope,
    };
  }
  get fakeUser() {
    // Gives fake-email for email and so on. The cast below is needed since fromEntries loses the
    // names of the keys.
    const texts = Object.fromEntries(fields.map((field) => [field, `fake-${field}`]));
    return { ...texts, emailVerified: true, updatedAt: '2023-09-22T18:26:08.000Z' } as FakeUser;
  }

  /**
   * Must stand above auth and webAuth: fields are set in order, and those two read it while the
   * object is built.
   */
  private credentials = async () => this.fakeCredentials;
  private user = async () => this.fakeUser;

  auth = {
    passwordRealm: this.credentials,
    refreshToken: this.credentials,
    resetPassword: this.credentials,
    createUser: this.user,
    userInfo: this.user,
  };
  webAuth = { authorize: this.credentials };
}

const nothing = async () => {};

export class MockIterable implements MessagingClient {
  setUserId = nothing;
  updateUser = nothing;
  trackEvent = nothing;
}

export class MockNotificationService implements NotificationService {
  readonly name = 'Mock Notification Service';
  didRegister = nothing;
  unregister = nothing;
  updateUser = nothing;
  /**
   * Neither emits nor completes, so a subscriber simply goes on waiting.
   */
  pushNotification = (): Observable<ReceivedNotification> => NEVER;
}

/** Opens the link that started the app, as the messaging platform does in a real run. */
export class MockLinkService extends MockNotificationService {
  /**
   * The link is wrapped as a notification that was opened, with no text to show. A start without a
   * link, or with one that isDeepLink refuses, emits nothing.
   */
  override pushNotification = () =>
    from(getInitialURL()).pipe(
      filter((link) => !!link && isDeepLink(link)),
      map((link): ReceivedNotification => ({ title: '', body: '', link: link!, type: 'Opened' })),
    );
}

const NOWHERE = 'storybook://storybook';

/**
 * The sharing address comes from the QA configuration, in line with the stack named here, while
 * the endpoints share the one that leads nowhere.
 */
export const MockAppConfig: CloudConfiguration = {
  appScenario: 'mock',
  stack: 'qa',
  snowplowUrl: NOWHERE,
  authZeroConfig: { domain: 'storybook', clientId: 'storybook' },
  graphqlEndpoint: NOWHERE,
  sharingBaseUrl: AppCloudConfigurations.qa.sharingBaseUrl,
  behavioralHealthEndpoint: NOWHERE,
  iterableApiKey: 'storybook',
};
