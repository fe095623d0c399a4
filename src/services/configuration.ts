import { settings } from './settings';
import type { CloudConfiguration } from './types';

const configure = (stack: CloudConfiguration['stack']): CloudConfiguration => {
  const { siteRoot, auth0Domain, auth0ClientId, snowplowUrl, iterableApiKey } = settings.stacks[stack];
  return {
    appScenario: 'real',
    stack,
    snowplowUrl,
    authZeroConfig: { domain: auth0Domain, clientId: auth0ClientId },
    graphqlEndpoint: `${siteRoot}/joriva-graphql`,
    sharingBaseUrl: siteRoot,
    behavioralHealthEndpoint: `${siteRoot}/behavioral-health/v1`,
    iterableApiKey,
  };
};

export const AppCloudConfigurations = { qa: configure('qa'), prod: configure('prod') };
