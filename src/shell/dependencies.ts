import AsyncStorage from '@react-native-async-storage/async-storage';
import { MirravelAnalytics } from '@/analytics/collector';
import { KivoAnalytics, MockAnalyticsService } from '@/analytics/service';
import { HEAD_START_MS } from '@/platform/afterInteractions';
import type { AppServices } from '@/services/appServices';
import { createAuth0 } from '@/services/auth0';
import { AppCloudConfigurations } from '@/services/configuration';
import { secureStorage } from '@/services/credentials';
import { createApolloClient } from '@/services/graphql/client';
import { createIterable } from '@/services/iterable';
import { MockDataDog, RealDataDog } from '@/services/monitoring';
import type { AppScenario, CloudConfiguration, IdentityClient } from '@/services/types';
import { getNotificationServices } from './push/getNotificationServices';

type Configuration = { cloudConfiguration: CloudConfiguration; auth0: IdentityClient };

async function configureStack(): Promise<Configuration> {
  const name = await AsyncStorage.getItem('graphql_environment').catch(() => null);
  const stack = name === 'qa' ? 'qa' : 'prod';
  const cloudConfiguration = AppCloudConfigurations[stack];
  return { cloudConfiguration, auth0: createAuth0(cloudConfiguration.authZeroConfig) };
}

async function configureMocks(): Promise<Configuration> {
  const { MockAppConfig, MockAuth0 } = await import('@/devtools/mocks/mockServices');
  return { cloudConfiguration: MockAppConfig, auth0: new MockAuth0() };
}

const configure: Partial<Record<string, () => Promise<Configuration>>> = {
  real: configureStack,
  mock: configureMocks,
  'networkless-performance-testing': configureMocks,
};

let held: Configuration | undefined;

/** The settings of the back-end stack, which can't change while the app runs. */
export async function configOnce(scenario: AppScenario): Promise<Configuration> {
  if (held?.cloudConfiguration.appScenario === scenario) return held;
  const make = configure[scenario];
  if (!make) throw new Error('NOT VALID SCENARIO');
  return (held = await make());
}

type Outside = Pick<
  AppServices,
  'analytics' | 'asyncStorage' | 'datadog' | 'iterable' | 'notificationServices' | 'secureStorage'
>;

function realServices({ iterableApiKey }: CloudConfiguration): Outside {
  const iterable = createIterable(iterableApiKey);
  return {
    analytics: new KivoAnalytics([new MirravelAnalytics()], HEAD_START_MS),
    asyncStorage: AsyncStorage,
    secureStorage,
    datadog: RealDataDog,
    iterable,
    notificationServices: getNotificationServices(iterable),
  };
}

async function mockServices(): Promise<Outside> {
  const { MockAsyncStorage, MockIterable, MockLinkService } = await import('@/devtools/mocks/mockServices');
  const { BlurView } = await import('@/design/BlurView');
  const { StorybookOverrides } = await import('@/design/spinner/AnimatedSpinner');
  StorybookOverrides.isStorybook = BlurView.isStorybook = true; // screenshots are compared, so nothing may move
  return {
    analytics: new MockAnalyticsService(),
    asyncStorage: new MockAsyncStorage(),
    secureStorage: new MockAsyncStorage(),
    datadog: MockDataDog,
    iterable: new MockIterable(),
    notificationServices: [...getNotificationServices(), new MockLinkService()],
  };
}

export async function createDependencies(scenario: AppScenario): Promise<AppServices> {
  const [{ cloudConfiguration, auth0 }, client] = await Promise.all([
    configOnce(scenario),
    createApolloClient(scenario),
  ]);
  return {
    appScenario: scenario,
    graphQLEndpoint: cloudConfiguration.graphqlEndpoint,
    sharingBaseUrl: cloudConfiguration.sharingBaseUrl,
    auth0,
    client,
    cloudConfiguration,
    ...(scenario === 'real' ? realServices(cloudConfiguration) : await mockServices()),
  };
}
