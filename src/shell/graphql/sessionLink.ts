import { ApolloLink } from '@apollo/client';
import type { Store } from '@reduxjs/toolkit';
import { defer, Observable, race } from 'rxjs';
import { SignedOutError } from '@/services/graphql/errors';
import type { RootState } from '@/store/root';
import { credentialsOf } from './refresh';

/**
 * Sends requests only while somebody is signed in, and ends them as soon as that member signs out. Whatever would follow
 * at once, such as another try, is refused then: it must not go out in the name of the next member.
 */
export const sessionLink = (store: Store<RootState>) => {
  const signOut = new Observable<never>((request) => {
    const look = () => {
      if (!credentialsOf(store.getState().auth.state)) request.error(new SignedOutError());
    };
    look();
    return store.subscribe(look);
  });
  return new ApolloLink((operation, forward) =>
    race(
      signOut,
      defer(() => forward(operation)),
    ),
  );
};
