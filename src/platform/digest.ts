import { CryptoDigestAlgorithm, digestStringAsync } from 'expo-crypto';

// Both return hexadecimal digits.
export const sha1 = (text: string) => digestStringAsync(CryptoDigestAlgorithm.SHA1, text);
export const sha256 = (text: string) => digestStringAsync(CryptoDigestAlgorithm.SHA256, text);
