import { isAvailableAsync, requestReview } from 'expo-store-review';
import type { StoreRatingPlatform } from './types';

// The system's dialog rates the app that asks for it, so it needs no ids.
export const requestStoreRating: StoreRatingPlatform['requestStoreRating'] = async () => {
  if (await isAvailableAsync()) await requestReview();
};
