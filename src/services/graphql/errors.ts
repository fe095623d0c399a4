import { CombinedGraphQLErrors, CombinedProtocolErrors, ServerError, ServerParseError } from '@apollo/client/errors';

/** Ends a request whose user is signed out. It is neither logged nor shown. */
export class SignedOutError extends Error {
  override name = 'SignedOutError';
}

/** What the transport raises for an answer with an HTTP error status. GraphQL's holds `bodyText`, REST's `result`. */
export const isErrorServerError = (error: unknown): error is Error & { statusCode: number } =>
  error instanceof Error &&
  Object.hasOwn(error, 'response') &&
  (Object.hasOwn(error, 'result') || Object.hasOwn(error, 'bodyText')) &&
  'statusCode' in error &&
  typeof error.statusCode === 'number';

export const isServerError = (statusCode?: number | string) => {
  const code = Number(statusCode ?? NaN);
  return code >= 400 && code <= 599;
};

/**
 * Whether the server has answered a request that failed. The errors for a lost answer can't be told by their class: each
 * platform's `fetch` has its own.
 */
export const hasAnswered = (error: unknown) =>
  CombinedGraphQLErrors.is(error) || (isErrorServerError(error) && isServerError(error.statusCode));

const describe = (kind: string, errors: readonly { name?: string; message: string }[]) =>
  errors.flatMap(({ name = 'Error', message }, index) => [
    `${kind} #${index}`,
    `  Error: ${name}`,
    `  Details: ${message}`,
  ]);

function describeCause(error: Error) {
  if (CombinedProtocolErrors.is(error))
    return [
      '(protocolErrors)',
      ...error.errors.flatMap(({ message }, index) => [`protocolError #${index}`, `  Message: ${message}`]),
    ];
  if (CombinedGraphQLErrors.is(error))
    return [
      error.extensions && JSON.stringify(error.extensions),
      '(GraphQL returned error)',
      ...describe('GraphQL Error', error.errors),
    ];
  return ['== Network Error ==', `  Error: ${error.name}`, `  Details: ${error.message}`];
}

export const stringifyApolloError = (error?: Error) =>
  error
    ? [error.name !== 'Error' && `Error: ${error.name}`, error.message, ...describeCause(error)]
        .filter(Boolean)
        .join('\n')
    : 'No error';

const isClientError = (error: unknown) =>
  [CombinedGraphQLErrors, CombinedProtocolErrors, ServerError, ServerParseError].some((kind) => kind.is(error)) ||
  isErrorServerError(error);

/** A text for logs out of anything thrown. */
export function getErrorMessage(error: unknown) {
  if (!(error instanceof Error)) return String(error);
  const texts = [error.message, isClientError(error) && stringifyApolloError(error)];
  return [...new Set(texts.filter((text) => text !== false))].join('\n');
}
