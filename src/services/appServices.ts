import type { ApolloClient } from '@apollo/client';
import { createContainer } from '@/base/createContainer';
import type { DataDogClient } from './monitoring';
import type {
  AnalyticsService,
  AppScenario,
  CloudConfiguration,
  DeviceStorage,
  IdentityClient,
  MessagingClient,
  NotificationService,
} from './types';

/** The clients of the outside services, made once at each start. */
export type AppServices = {
  appScenario: AppScenario;
  analytics: AnalyticsService;
  graphQLEndpoint: string;
  sharingBaseUrl: string;
  auth0: IdentityClient;
  client: ApolloClient;
  cloudConfiguration: CloudConfiguration;
  datadog: DataDogClient;
  iterable: MessagingClient;
  notificationServices: NotificationService[];
  asyncStorage: DeviceStorage;
  /** Holds the credentials. */
  secureStorage: DeviceStorage;
};

export const AppServicesContainer = createContainer((services: AppServices) => ({ services }));
export const useAppServices = () => AppServicesContainer.useContainer().services;
