import AsyncStorage from '@react-native-async-storage/async-storage';
import { createInspector } from '@/devtools/inspector';
import { setDataDogClient } from '@/services/monitoring';
import type { AppScenario } from '@/services/types';
import { appLifecycleActions } from '@/store/appLifecycle/appLifecycle';
import { authActions } from '@/store/auth/auth';
import { createStoreWithMiddleware, rootReducers } from '@/store/root';
import { createDependencies } from './dependencies';
import { configureGraphQLClient } from './graphql/configureGraphQLClient';
import { meetMember } from './meetMember';
import { RootEpic } from './pipelines/root';

/** Makes what every screen needs: the outside services, and the store that reaches them. */
export async function startUp(scenario: AppScenario) {
  const services = await createDependencies(scenario);
  const { cloudConfiguration, datadog, sharingBaseUrl } = services;
  setDataDogClient(datadog);
  datadog.init(cloudConfiguration.stack).catch(() => {}); // the app works without it
  void markAutomaticTest();

  const { store } = createStoreWithMiddleware(services, RootEpic, rootReducers[scenario], createInspector());
  await configureGraphQLClient(scenario, services, store);
  store.dispatch(authActions.setAuth0Url(cloudConfiguration.authZeroConfig.domain));
  store.dispatch(appLifecycleActions.setCloudConfiguration(cloudConfiguration));
  store.dispatch(appLifecycleActions.appLaunched());
  store.dispatch(appLifecycleActions.setBaseUrl(sharingBaseUrl));
  if (scenario === 'real') await meetMember(services, store);
  return { services, store };

  async function markAutomaticTest() {
    const mark = await AsyncStorage.getItem('is_auto_test').catch(() => null);
    if (mark === 'true') await datadog.setAttributes({ isAutoTest: true });
  }
}

export type Started = Awaited<ReturnType<typeof startUp>>;

let begun: Promise<Started> | undefined;

/** Begins the real start before React is loaded: the first drawn app takes it over. */
export function startAtOnce() {
  begun = startUp('real');
  begun.catch(() => {}); // that app tells
}

/** The start that has begun already, once, or a new one. */
export function start(scenario: AppScenario) {
  const taken = scenario === 'real' ? begun : undefined;
  begun = undefined;
  return taken ?? startUp(scenario);
}
