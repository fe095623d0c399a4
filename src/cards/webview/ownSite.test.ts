import { runInNewContext } from 'node:vm';
import { markAddress, signInScript } from './ownSite';

jest.mock('@/services/settings', () => ({
  localServer: 'http://localhost:4000',
  settings: { siteDomain: 'example.org' },
}));

test.each([
  ['https://example.org/a?b=1', 'https://example.org/a?b=1&from=app&_sp=id'],
  ['https://WWW.Example.org/a?from=mail&b=x%20y#end', 'https://WWW.Example.org/a?from=app&b=x%20y&_sp=id#end'],
  ['https://other.org/example.org?to=example.org', undefined],
  ['https://notexample.org/', undefined],
  ['no address', undefined],
])('%s is opened as %s', (address, expected = address) => expect(markAddress(address, 'id')).toBe(expected));

const tokens = { idToken: 'id-token', accessToken: 'access-token' };

/** The cookies that `page` gets if the web view reports the address `reported`. */
function cookiesOf(reported: string, held = tokens as Parameters<typeof signInScript>[1], page = reported) {
  const cookies: string[] = [];
  const document = {
    set cookie(cookie: string) {
      cookies.push(cookie);
    },
  };
  runInNewContext(signInScript(reported, held) ?? '', { document, location: new URL(page) });
  return cookies;
}

test('the organisation’s pages learn who the member is', () =>
  expect(cookiesOf('https://www.example.org/a')).toEqual([
    'user-token=id-token; Domain=example.org; Path=/; Secure',
    'user-jwt=access-token; Domain=example.org; Path=/; Secure',
  ]));

test.each([
  ['another site', 'https://other.org/'],
  ['a site with a similar name', 'https://notexample.org/'],
  ['a page that others could listen to', 'http://example.org/'],
  ['text that is no address', 'about:blank'],
])('%s learns nothing', (_, address) => expect(signInScript(address, tokens)).toBeUndefined());

test('nor does a page that has taken the place of the reported one, nor any when nobody is signed in', () => {
  expect(cookiesOf('https://example.org/', tokens, 'https://other.org/')).toEqual([]);
  expect(cookiesOf('https://example.org/', { idToken: null, accessToken: null })).toEqual([]);
});
