import { createCheckoutInfo } from '@/analytics/payloads/checkoutInfo';
import { createOrderConfrimationInfo } from '@/analytics/payloads/orderConfirmationInfo';
import { screenDescriptors } from './screenDescriptors';
import { createSearchInfo } from './searchInfo';
import {
  createMiniCartInfo,
  createProductDetailScreenInfo,
  createShelfScreenInfo,
  createShopScreenInfo,
} from './shopScreenInfo';
import { createNotFoundScreenInfo, createWebViewScreenInfo } from './webScreenInfo';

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
