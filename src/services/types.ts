import type { Observable } from 'rxjs';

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
  refreshToken: string;
  expiresIn: number;
  tokenType: string;
  scope: string;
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
  type: 'Opened' | 'ReceivedForeground';
};

export type DeviceToken = { token: string; platform: 'ANDROID' | 'FCM' };

export type NotificationService = {
  readonly name: string;
  didRegister(userId: string): Promise<DeviceToken | void>;
  updateUser(userId: string): Promise<void>;
  pushNotification(): Observable<ReceivedNotification>;
};

export type DeviceStorage = {
  getItem(key: string): Promise<string | null>;
  setItem(key: string, value: string): Promise<void>;
  removeItem(key: string): Promise<void>;
};
