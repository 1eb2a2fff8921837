import { CryptoDigestAlgorithm, digestStringAsync } from 'expo-crypto';
import type { DigestPlatform } from './types';

export const digest: DigestPlatform['digest'] = (text) =>
  digestStringAsync(CryptoDigestAlgorithm.SHA256, text);
