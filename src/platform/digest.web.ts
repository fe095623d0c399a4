// The package would bring its ciphers along, which browsers would load at the start.
const digest = (algorithm: string) => async (text: string) => {
  const bytes = new Uint8Array(await crypto.subtle.digest(algorithm, new TextEncoder().encode(text)));
  return Array.from(bytes, (byte) => byte.toString(16).padStart(2, '0')).join('');
};

export const sha1 = digest('SHA-1');
export const sha256 = digest('SHA-256');
