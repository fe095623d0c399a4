import { ApolloLink } from '@apollo/client';
import { timeout } from 'rxjs';

/** ms. A change gets longer: what is given up may still arrive. */
const PATIENCE = { query: 30_000, mutation: 60_000, subscription: undefined };

/** Ends what nobody answers, for which Android would wait for ever. */
export const timeoutLink = new ApolloLink((operation, forward) =>
  forward(operation).pipe(timeout({ first: PATIENCE[operation.operationType] })),
);
