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

/** The screens for `trackScreen`: constants for fixed names, and functions for the others. */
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
