const LOCAL_PART = /(?:[^\s@".,;:\\()[\]<>]+(?:\.[^\s@".,;:\\()[\]<>]+)*|".+")/;
const DOMAIN = /(?:\[\d{1,3}(?:\.\d{1,3}){3}\]|(?:[a-z\d-]+\.)+[a-z]{2,})/;
const EMAIL = new RegExp(`^${LOCAL_PART.source}@${DOMAIN.source}$`, 'i');

/** The server refuses a taken address with this message. */
export const isEmailTaken = (error: { message: string }) => error.message.includes('Invalid inputs');

/** Returns null or a message for the user. `serverError`: what the server answered to the address. */
export function validateEmail(email: string, serverError?: { message: string }) {
  if (serverError) return isEmailTaken(serverError) ? 'that email address is already in use' : 'Unknown error';
  return EMAIL.test(email) ? null : 'Please enter a valid email address';
}

/** Tests for a digit and a special character only; forms also test length and letter case. */
export const getIsValidPassword = (password: string) => /\d/.test(password) && /[ -/:-@[-`{-~]/.test(password);

export function validateZipCode(zipCode: string) {
  const { length } = zipCode.trim();
  if (length !== 0 && length !== 5) return { error: true, message: 'Please enter a five digit zip code.' };
  return /^\d+$/.test(zipCode)
    ? { error: false, message: null }
    : { error: true, message: 'Please enter a valid zip code' };
}

export const requireLetter = (name: string, text: string) =>
  text.trim() ? null : `${name} must be at least one letter`;
