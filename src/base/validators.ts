const LOCAL_PART = /(?:[^\s@".,;:\\()[\]<>]+(?:\.[^\s@".,;:\\()[\]<>]+)*|".+")/;
const DOMAIN = /(?:\[\d{1,3}(?:\.\d{1,3}){3}\]|(?:[a-z\d-]+\.)+[a-z]{2,})/;
const EMAIL = new RegExp(`^${LOCAL_PART.source}@${DOMAIN.source}$`, 'i');

/** What the server means when it refuses an address in these words. */
export const isEmailTaken = (error: { message: string }) => error.message.includes('Invalid inputs');

/** Gives null when acceptable, else what to tell the user. `serverError`: why the server refused the address. */
export function validateEmail(email: string, serverError?: { message: string }) {
  if (serverError) return isEmailTaken(serverError) ? 'that email address is already in use' : 'Unknown error';
  return EMAIL.test(email) ? null : 'Please enter a valid email address';
}

/** Whether it holds a digit and a special character. Forms test length and letter case beside it. */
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
