import { isAvailableAsync, requestReview } from 'expo-store-review';
import type { StoreRatingPlatform } from './types';

// The system's dialog always rates the app that opens it, so the ids aren't needed.
export const requestStoreRating: StoreRatingPlatform['requestStoreRating'] = async () => {
  if (await isAvailableAsync()) await requestReview();
};
