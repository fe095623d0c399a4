/*
 * Checks, by the results of two simultaneous calls and by the requests recorded, that an
 * introduction reaches the server once.
 */
import { control, renderAs } from '@test/app';
import { doSubmitIntroductionMutation } from './submitIntroduction';

test('an introduction that is sent again while it is on its way is posted once', async () => {
  const { client } = await renderAs('anjali', null);
  const post = () => doSubmitIntroductionMutation('Hello from Raleigh', [], client, 'anjali');
  // Both calls start before either is awaited, so the second finds the first still running and
  // gets null.
  const [first, second] = await Promise.all([post(), post()]);
  expect([first?.body, second]).toEqual(['Hello from Raleigh', null]);
  const requests: { operation?: string }[] = await control('requests', undefined);
  expect(requests.filter(({ operation }) => operation === 'SubmitIntroduction')).toHaveLength(1);
});
