import { recordVendorCall } from '../recorder';
import type { StoreReviewPlatform } from './types';

export const requestReview: StoreReviewPlatform['requestReview'] = async () =>
  recordVendorCall('StoreReview', 'requestReview');
