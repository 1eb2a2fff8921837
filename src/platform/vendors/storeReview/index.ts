import * as StoreReview from 'expo-store-review';
import type { StoreReviewPlatform } from './types';

export const requestReview: StoreReviewPlatform['requestReview'] = () => StoreReview.requestReview();
