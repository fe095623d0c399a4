import { ApolloLink } from '@apollo/client';
import { timeout } from 'rxjs';

/** Longer for mutations, since one that times out here may still take effect. */
const REQUEST_TIMEOUT_MS = { query: 30_000, mutation: 60_000, subscription: undefined };

/** Ends requests without an answer: `fetch` itself may wait for ever. The context's `timeout` sets another limit in ms. */
export const timeoutLink = new ApolloLink((operation, forward) =>
  forward(operation).pipe(
    timeout({ first: operation.getContext().timeout ?? REQUEST_TIMEOUT_MS[operation.operationType] }),
  ),
);
