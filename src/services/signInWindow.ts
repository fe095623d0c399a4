import { AuthRequest, makeRedirectUri } from 'expo-auth-session';

export { maybeCompleteAuthSession } from 'expo-web-browser';

type Question = { clientId: string; authorizationEndpoint: string; scope: string; extraParams: Record<string, string> };

/** Lets the user sign in on the identity provider's own page. Returns what is exchanged for a token. */
export async function askForCode({ clientId, authorizationEndpoint, scope, extraParams }: Question) {
  const redirectUri = makeRedirectUri({ path: 'auth' });
  const request = new AuthRequest({ clientId, redirectUri, scopes: scope.split(' '), extraParams });
  const result = await request.promptAsync({ authorizationEndpoint });
  if (result.type === 'error') throw result.error!;
  if (result.type !== 'success') throw new Error('The sign-in was cancelled');
  return { code: result.params.code, code_verifier: request.codeVerifier, redirect_uri: redirectUri };
}
