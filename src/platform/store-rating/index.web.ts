import { recordVendorCall } from '../vendors/recorder';
import type { StoreRatingPlatform } from './types';

export const requestStoreRating: StoreRatingPlatform['requestStoreRating'] = async (options) =>
  recordVendorCall('StoreRating', 'requestStoreRating', options);
