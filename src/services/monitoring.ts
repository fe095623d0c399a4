import type { RumActionType } from '@datadog/mobile-react-native';
import type { NavigationContainerRef } from '@react-navigation/native';
import { datadog } from './datadog';

type Context = Record<string, unknown>;
type MonitoredUser = { id?: string; name?: string; email?: string; type?: string; isTester?: boolean };

/** Reports to the developers: logs, the session's user and attributes, actions, the screens shown. Only `init` can fail. */
export type DataDogClient = {
  init(environment: string): Promise<void>;
  startTrackingViews(container: NavigationContainerRef<any>): void;
  setUser(user: MonitoredUser): Promise<void>;
  setAttributes(attributes: Context): Promise<void>;
  addAction(type: `${RumActionType}`, name: string, context: Context): Promise<void>;
  error(message: string, context?: Context): Promise<void>;
  warn(message: string, context?: Context): Promise<void>;
  info(message: string, context?: Context): Promise<void>;
};

export const TimeSinceLaunchCase = { reportFullyDrawn: 'reportFullyDrawn' } as const;
export type TimeSinceLaunchCase = keyof typeof TimeSinceLaunchCase;

let ready: Promise<unknown> = Promise.resolve();
const quietly = async (report: () => unknown) => {
  try {
    await ready; // reports wait for the client to start, the app doesn't
    await report();
  } catch {
    // A lost report must not disturb the app.
  }
};

export const RealDataDog: DataDogClient = {
  async init(environment) {
    await (ready = datadog?.init(environment) ?? ready);
  },
  startTrackingViews(container) {
    let shown: string | undefined;
    const show = () => {
      const route = container.getCurrentRoute();
      if (!route || route.key === shown) return; // only its parameters have changed
      shown = route.key;
      void quietly(() => datadog?.startView(route));
    };
    show();
    container.addListener('state', show);
  },
  setUser: (user) => quietly(() => datadog?.setUser(user)),
  setAttributes: (attributes) => quietly(() => datadog?.setAttributes(attributes)),
  addAction: (type, name, context) => quietly(() => datadog?.addAction(type as RumActionType, name, context)),
  error: (message, context = {}) => quietly(() => datadog?.error(message, context)),
  warn: (message, context = {}) => quietly(() => datadog?.warn(message, context)),
  info: (message, context = {}) => quietly(() => datadog?.info(message, context)),
};

const nothing = async () => {};
export const MockDataDog: DataDogClient = {
  init: nothing,
  startTrackingViews: () => {},
  setUser: nothing,
  setAttributes: nothing,
  addAction: nothing,
  error: nothing,
  warn: nothing,
  info: nothing,
};

let current = MockDataDog;

/** The client of the running app, for code without the services record at hand. Silent until start-up has chosen one. */
export const getDataDogClient = () => current;
export const setDataDogClient = (client: DataDogClient) => {
  current = client;
};
