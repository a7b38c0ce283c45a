import { CryptoDigestAlgorithm, digestStringAsync } from 'expo-crypto';

/** Returns the digest as a hex string. */
export const sha256 = (text: string) => digestStringAsync(CryptoDigestAlgorithm.SHA256, text);
