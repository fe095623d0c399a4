import type { IdentityClient } from './types';

let client: IdentityClient | undefined;
let store: (client: IdentityClient) => void;
const first = new Promise<IdentityClient>((resolve) => (store = resolve));

/** The identity provider's client; waits until start-up has made it. */
export const auth0 = async () => client ?? first;

export const setAuth0 = (next: IdentityClient) => {
  client = next;
  store(next);
};
