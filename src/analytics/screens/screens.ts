import { createCheckoutInfo } from '@/analytics/payloads/checkoutInfo';
import { createOrderConfrimationInfo } from '@/analytics/payloads/orderConfirmationInfo';
import { screenDescriptors } from './screenDescriptors';
import {
  createMiniCartInfo,
  createNotFoundScreenInfo,
  createProductDetailScreenInfo,
  createSearchInfo,
  createShelfScreenInfo,
  createShopScreenInfo,
  createWebViewScreenInfo,
} from './screenInfos';

/** What `trackScreen` takes: the screens that always have the same name, and the makers for the others. */
export const SCREENS = Object.freeze({
  ...screenDescriptors,
  createShopScreenInfo,
  createShelfScreenInfo,
  createProductDetailScreenInfo,
  createMiniCartInfo,
  createNotFoundScreenInfo,
  createWebViewScreenInfo,
  createSearchInfo,
  createCheckoutInfo,
  createOrderConfrimationInfo,
});
