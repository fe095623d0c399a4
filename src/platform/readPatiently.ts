import { whenInFront } from './whenInFront';

const PAUSE_MS = 300;

/**
 * Reads what the phone keeps, and tries for three seconds if that fails. A push may start the app on an iPhone that has
 * restarted and is still locked: nothing can be read until the member opens it. Some Android phones fail now and then to
 * read a secret.
 */
export async function readPatiently<Value>(read: () => Promise<Value>, tries = 10): Promise<Value> {
  try {
    return await read();
  } catch (error) {
    if (tries === 1) throw error;
    await new Promise<void>((resolve) => whenInFront(() => setTimeout(resolve, PAUSE_MS)));
    return readPatiently(read, tries - 1);
  }
}
