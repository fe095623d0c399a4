import { CombinedGraphQLErrors, ServerError } from '@apollo/client/errors';
import { getErrorMessage, isErrorServerError, isServerError, stringifyApolloError } from './errors';

const response = new Response(null, { status: 502 });
const serverError = new ServerError('Bad gateway', { response, bodyText: '' });
const restError = Object.assign(new Error('Bad gateway'), { response, result: '', statusCode: 502 });
const refusal = new CombinedGraphQLErrors({
  errors: [{ message: 'Not yours' }, { message: 'Not now' }],
  extensions: { trace: 7 },
});

const GRAPHQL_TEXT = `Error: CombinedGraphQLErrors
Not yours
Not now
{"trace":7}
(GraphQL returned error)
GraphQL Error #0
  Error: Error
  Details: Not yours
GraphQL Error #1
  Error: Error
  Details: Not now`;

test.each([
  [undefined, 'No error'],
  [refusal, GRAPHQL_TEXT],
  [new TypeError('Cut'), 'Error: TypeError\nCut\n== Network Error ==\n  Error: TypeError\n  Details: Cut'],
])('%p in words', (error, text) => expect(stringifyApolloError(error)).toBe(text));

test.each([
  ['just a text', 'just a text'],
  [new Error('Cut'), 'Cut'],
  [undefined, 'undefined'],
  [refusal, `Not yours\nNot now\n${GRAPHQL_TEXT}`],
])('the message of %p', (error, text) => expect(getErrorMessage(error)).toBe(text));

test('errors with an HTTP status, of both links', () =>
  expect([serverError, restError, refusal, new Error(), null].map(isErrorServerError)).toEqual([
    true,
    true,
    false,
    false,
    false,
  ]));

test('the server’s errors have a status from 400 to 599', () =>
  expect([undefined, 399, 400, '599', 600].map(isServerError)).toEqual([false, false, true, true, false]));
