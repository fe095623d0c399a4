import type { Observable } from 'rxjs';

/** "mock" and "networkless-performance-testing" behave alike: every outside service has a stand-in. */
export type AppScenario = 'real' | 'mock' | 'networkless-performance-testing';

export type CloudConfiguration = {
  appScenario: 'real' | 'mock';
  stack: 'qa' | 'prod';
  snowplowUrl: string;
  authZeroConfig: { domain: string; clientId: string };
  graphqlEndpoint: string;
  /** The organisation's site: links to share and REST paths start with it. */
  sharingBaseUrl: string;
  behavioralHealthEndpoint: string;
  iterableApiKey: string;
};

export type AuthCredentials = {
  accessToken: string;
  idToken: string;
  refreshToken?: string;
  expiresIn: number;
  /** In ms, by the device's clock. Credentials that an earlier version of the app has stored lack it. */
  receivedAt?: number;
  tokenType: string;
  scope: string;
};

/** Refused calls reject with an error that has the answer's `status`; without an answer it has none. */
export type IdentityClient = {
  auth: {
    passwordRealm(login: {
      username: string;
      password: string;
      realm: string;
      scope: string;
      audience: string;
    }): Promise<AuthCredentials>;
    refreshToken(held: { refreshToken: string }): Promise<AuthCredentials>;
    createUser(user: {
      email: string;
      password: string;
      connection: string;
      given_name: string;
      family_name: string;
      metadata: object;
    }): Promise<unknown>;
    resetPassword(user: { email: string; connection: string }): Promise<unknown>;
    userInfo(held: { token: string }): Promise<{ givenName: string; familyName: string }>;
  };
  webAuth: {
    authorize(login: {
      connection: string;
      scope: string;
      audience: string;
      additionalParameters?: Record<string, string>;
    }): Promise<AuthCredentials>;
  };
};

export type MessagingClient = {
  setUserId(id: string | undefined): Promise<void>;
  /** `merge`: nested records are merged into the stored ones instead of replacing them. */
  updateUser(fields: Record<string, unknown>, merge: boolean): Promise<void>;
  trackEvent(name: string, fields: Record<string, unknown>): Promise<void>;
};

export type AnalyticsService = {
  addGlobalAttribute(key: string, value: unknown): void;
  navigationStateChanged(routeName: string): Promise<void>;
  record(eventName: string, attributes: Record<string, unknown>): Promise<void>;
  setLocation(latitude: number, longitude: number): void;
};

export type ReceivedNotification = {
  title: string;
  body: string;
  link?: string;
  identifier?: string;
  /** The member whom it waits for; nobody else is to see what they had opened. */
  userId?: string;
  type: 'Opened' | 'ReceivedForeground';
};

export type DeviceToken = { token: string; platform: 'ANDROID' | 'FCM' };

export type NotificationService = {
  readonly name: string;
  didRegister(userId: string): Promise<DeviceToken | void>;
  /** Ends the pushes of a member who has signed out. Rejects if that must be tried again. */
  unregister(userId: string): Promise<void>;
  updateUser(userId: string): Promise<void>;
  pushNotification(): Observable<ReceivedNotification>;
};

export type DeviceStorage = {
  getItem(key: string): Promise<string | null>;
  setItem(key: string, value: string): Promise<void>;
  removeItem(key: string): Promise<void>;
};
