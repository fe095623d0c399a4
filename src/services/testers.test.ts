import { settings } from './settings';
import { getIsPackageTester, getIsRoboTest, getIsTesterEmail } from './testers';

Object.assign(settings, {
  testerMailDomains: ['maker.example', 'joriva.example'],
  autoTestEmail: 'robot@joriva.example',
});

test.each([
  ['ann@maker.example', true],
  ['ann@Maker.example', false],
  ['ann@not-maker.example', false],
  ['', false],
  [undefined, false],
])('%s belongs to a tester: %s', (email, isTester) => expect(getIsTesterEmail(email)).toBe(isTester));

test('the account of automated tests, and copies from outside the store', () => {
  expect(['robot@joriva.example', 'Robot@joriva.example'].map(getIsRoboTest)).toEqual([true, false]);
  expect(['TestFlight', 'Other', 'AppStore', ''].map(getIsPackageTester)).toEqual([true, true, false, false]);
});
