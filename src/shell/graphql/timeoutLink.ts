import { ApolloLink } from '@apollo/client';
import { timeout } from 'rxjs';

/** Mutations get longer: one that timed out here may still take effect on the server. */
const REQUEST_TIMEOUT_MS = { query: 30_000, mutation: 60_000, subscription: undefined };

/** Fails requests without an answer; Android has no timeout of its own. */
export const timeoutLink = new ApolloLink((operation, forward) =>
  forward(operation).pipe(timeout({ first: REQUEST_TIMEOUT_MS[operation.operationType] })),
);
