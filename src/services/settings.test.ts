import { createHash } from 'node:crypto';
import type { extra } from '../../app.config';

function read(written: Record<string, string>): typeof extra {
  jest.resetModules();
  jest.replaceProperty(process, 'env', { ...process.env, ...written });
  return require('../../app.config').extra;
}

test('settings are read as people write them', () => {
  const { stacks, ...rest } = read({
    PROD_SITE_ROOT: ' https://WWW.Site.example/ ',
    PROD_AUTH0_DOMAIN: 'login.site.example/',
    PROD_SNOWPLOW_URL: 'collector.site.example',
    PROD_ITERABLE_API_KEY: '"key"',
    SHORT_LINK_ROOT: 'https://go.site.example',
    TESTER_MAIL_DOMAINS: 'maker.example, @Site.example,',
    SITE_DOMAIN: 'https://Site.example/',
    DEBUG_PASSWORD: "'OpenSesame' ",
    DEEP_BREATHING_URL: 'site.example/breathing/',
    STATSIG_CLIENT_KEY: ' ',
  });
  expect(stacks.prod).toMatchObject({
    siteRoot: 'https://www.site.example',
    auth0Domain: 'login.site.example',
    snowplowUrl: 'https://collector.site.example',
    iterableApiKey: 'key',
  });
  expect(rest).toMatchObject({
    shortLinkRoot: 'https://go.site.example/',
    testerMailDomains: ['maker.example', 'site.example'],
    siteDomain: 'site.example',
    debugPasswordHash: createHash('sha256').update('opensesame').digest('hex'),
    exerciseLinks: { deepBreathing: 'https://site.example/breathing/', takeYourPulse: '' },
    statsigKey: '',
  });
});
