/*
 * Builds the addresses for the deals of one SKU, from its list of deals to putting one into the
 * cart. Each id is encoded by `segment`, so callers pass raw ids.
 */
import { segment } from './urlParts';

const skus = 'ecomm/b2c/browse/v3/skus';

export const getDealsDetails = (skuId: string) => `${skus}/${segment(skuId)}/deals`;

/**
 * Named fields, as four texts in a row could be swapped unnoticed. An empty vehicle keeps its
 * place in the path: `vehicles//stores/12`.
 */
interface DealRequest {
  skuId: string;
  dealsId: string;
  vehicleId: string;
  storeId: string;
}

/** The vehicle and the store may be empty. */
export const getDealsFulfillment = ({ skuId, dealsId, vehicleId, storeId }: DealRequest) =>
  `/${skus}/${segment(skuId)}/deals/${segment(dealsId)}/fulfillment-options/vehicles/${segment(vehicleId)}/stores/${segment(storeId)}`;

export const getDealDetailsWithFulfillment = (skuId: string, dealId: string, fulfillmentId: number) =>
  `/${skus}/${segment(skuId)}/deals/${segment(dealId)}/fulfillment-option/${segment(fulfillmentId)}`;

/** `skuIds` are joined by commas. */
export const getSwapItems = (skuId: string, dealId: string, skuIds: string, fulfillmentId: number) =>
  `${skus}/${segment(skuId)}/deals/${segment(dealId)}/constraint-skus/${segment(skuIds)}/fulfillment-option/${segment(fulfillmentId)}`;

export const addDealToCartUrl = (skuId: string, dealId: string) =>
  `/ecomm/b2c/order/v4/skus/${segment(skuId)}/deals/${segment(dealId)}`;
