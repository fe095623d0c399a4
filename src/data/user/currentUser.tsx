import { useMutation, useQuery } from '@apollo/client/react';
import { createContext, useContext, useEffect, useState, type ReactNode } from 'react';
import type { RootState } from '@/store/root';
import { useASelector } from '@/store/useASelector';
import { useMappedQueryV2 } from '../query/mappedQuery';
import { lastLoadedUser, mapUser, type CurrentUser } from './currentUserMapper';
import { useIdentity } from './useIdentity';
import { USER_DATA_QUERY, USER_UPDATE_MUTATION } from './userDocuments';

const isSignedOut = ({ auth }: RootState) => !('credentials' in auth.state);

/** A failed refetch must not end the session: the last loaded user stays until sign-out. */
function useHeldUser(loaded: CurrentUser | null | undefined) {
  const signedInUserId = useASelector(({ auth }) => auth.signedInUserId);
  const last = lastLoadedUser();
  if (useASelector(isSignedOut)) return undefined;
  return loaded ?? (last?.id === signedInUserId ? last : undefined);
}

const UserContext = createContext<CurrentUser | undefined>(undefined);

/** Reads the signed-in user once for all below. Errors are left to `useAuthUser`. */
export function UserProvider({ children }: { children: ReactNode }) {
  const { data } = useQuery(USER_DATA_QUERY, { skip: useASelector(isSignedOut) });
  return <UserContext value={useHeldUser(mapUser({ data }))}>{children}</UserContext>;
}

/** The signed-in user; undefined while loading or signed out. */
export const useUser = () => ({ user: useContext(UserContext) });

/** Called once, at the root: also tells the other services who the user is. */
export function useAuthUser() {
  const isOut = useASelector(isSignedOut);
  const [isOver, setIsOver] = useState(isOut);
  if (isOver && !isOut) setIsOver(false);
  useEffect(() => {
    if (!isOut) return;
    // Wait for the error that has caused the sign-out: it may still arrive, and must be shown.
    const timer = setTimeout(() => setIsOver(true));
    return () => clearTimeout(timer);
  }, [isOut]);

  const options = { name: 'CurrentUserAuth', skip: isOver && isOut, isQuiet: true }; // `useFirstLogin` asks what to do
  const { mappedData, error, refetch } = useMappedQueryV2(mapUser, USER_DATA_QUERY, options);
  const user = useHeldUser(mappedData);
  useIdentity(user, error);
  return { user, refetch };
}

/** All changes of the user's record go through this. */
export function useUpdateUser() {
  const [update] = useMutation(USER_UPDATE_MUTATION, { refetchQueries: [{ query: USER_DATA_QUERY, variables: {} }] });
  return update;
}
