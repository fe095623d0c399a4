import { useSpinner } from '@/design/spinner/useSpinner';
import { useAppServices } from '@/services/appServices';
import type { AuthCredentials, IdentityClient } from '@/services/types';
import { useASelector } from '@/store/useASelector';
import { site } from '@/services/settings';
import { useAttempt, useIsClosed } from '../useAttempt';

export type Connection = 'google-oauth2' | 'facebook' | 'apple';

type Names = { givenName: string; familyName: string };

type Use = {
  debugName?: string;
  letIn: (connection: Connection, credentials: AuthCredentials, names: Names) => void | Promise<void>;
  onFailure: (connection: Connection, error: unknown) => void;
};

const sample = 'storybook';
const sampleCredentials = { accessToken: sample, idToken: sample, scope: sample, tokenType: sample, expiresIn: 0 };

async function authorize(
  { webAuth }: IdentityClient,
  connection: Connection,
  domain: string,
): Promise<AuthCredentials> {
  if (domain === 'storybook') return sampleCredentials;
  return webAuth.authorize({
    connection,
    scope: 'offline_access openid profile fullname name email',
    audience: site,
    additionalParameters: { access_type: 'offline', prompt: 'login' }, // or else it lets in whoever was here before
  });
}

/** Signs in or up with a social account. */
export function useSocialAccount({ debugName, letIn, onFailure }: Use) {
  const { auth0 } = useAppServices();
  const domain = useASelector(({ auth }) => auth.authUrl);
  const { spinUntilDone } = useSpinner();
  const { busy, attempt } = useAttempt();
  const isClosed = useIsClosed();

  const enter = async (connection: Connection) => {
    try {
      // Without the spinner, which would time out while the member is still typing on the provider's page.
      const credentials = await authorize(auth0, connection, domain);
      const finish = async () => {
        const names = await auth0.auth.userInfo({ token: credentials.accessToken });
        if (!isClosed.current) await letIn(connection, credentials, names);
      };
      await spinUntilDone(finish, true, debugName);
    } catch (error) {
      if (!isClosed.current) onFailure(connection, error);
    }
  };
  const authenticate = (connection: Connection) => async () => {
    if (domain !== 'unknown') await attempt(() => enter(connection));
  };
  return { authenticate, busy };
}
