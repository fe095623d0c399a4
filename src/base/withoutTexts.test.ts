import { withoutTexts } from './devReasons';

test('logs get the shape of a record, but nothing that a member has written or chosen', () => {
  const answer = { question_key: 'MO_NOTES', type: 'text', answer: '2026-12-24 Max hit his sister' };
  const member = { __typename: 'User', id: 'auth0|maya', first_name: 'MAX', zip_code: '27605', diagnoses: ['ADHD'] };
  expect(withoutTexts([answer, member, '<null>', 4])).toEqual([
    { ...answer, answer: '…' },
    { ...member, first_name: '…', zip_code: '…', diagnoses: ['…'] },
    '<null>',
    '…',
  ]);
});
