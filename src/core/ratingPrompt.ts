import { notifyAboutError } from '@/analytics/reporting/notifyAboutError';
import {
  APP_LAUNCHED_COUNT_FOR_RATE,
  APP_LAUNCHED_COUNT_KEY,
  GOOGLE_PACKAGE_NAME,
  STORE_APPLE_ID,
} from '@/core/constants';
import { ServiceModuleBridge } from '@/core/environment/serviceModuleBridge';
import { requestStoreRating } from '@/platform/store-rating';
import type { StoreRatingOptions } from '@/platform/store-rating/types';

export const RATE_OPTIONS: StoreRatingOptions = {
  appleId: STORE_APPLE_ID,
  googlePackage: GOOGLE_PACKAGE_NAME,
  androidStore: 'google',
  preferInApp: true,
  openStorePageOtherwise: false,
};

export function rateApp(): void {
  requestStoreRating(RATE_OPTIONS).catch(() => {});
}

/** Called once at every launch: every eleventh asks the customer to rate the app. */
export async function trackAppLaunchedCount(): Promise<void> {
  try {
    const earlierCount = Number(await ServiceModuleBridge.getFromKeyStore(APP_LAUNCHED_COUNT_KEY)) || 0;
    const count = earlierCount + 1;
    await ServiceModuleBridge.saveToKeyStore(APP_LAUNCHED_COUNT_KEY, String(count));
    if (count <= APP_LAUNCHED_COUNT_FOR_RATE) return;
    rateApp();
    await ServiceModuleBridge.saveToKeyStore(APP_LAUNCHED_COUNT_KEY, '0');
  } catch (error) {
    notifyAboutError(error);
  }
}
