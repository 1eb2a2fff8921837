import type { OrderEvents } from '@/analytics/events/orderEvents';
import type { Product } from '@/features/catalogue/state/productRecords';
import type { ProductDetails } from '@/features/product-details/state/productDetailsRecords';
import type { DealDetails, FilledConstraint } from './dealRecords';

/** The part that the deals begin with: from a tile or its page. */
export type LeadingItem = Product | ProductDetails;

/** What reports tell of a chosen deal, once it is in the cart. */
export type DealAnalyticsData = Omit<
  OrderEvents['Add_to_Cart_Deals'],
  'productRecommendationTypeList' | 'customLinkName'
>;

export interface ChosenDeal {
  dealId: string;
  /** The way to get it under which it is offered. */
  fulfillmentId: number;
  analyticsData: DealAnalyticsData;
}

/** Another part for a slot. */
interface Swap {
  constraintId: string;
  /** The deal as it was until then. */
  dealDetails: DealDetails;
}

export type DealRoutes = {
  DealsAndBundlesScreen: { leadingItem: LeadingItem; dealsLabel: string };
  /** `skuId` is the part that the deal began with, or the last that was swapped in. */
  DealDetailsScreen: ChosenDeal & { skuId: string } & Partial<Swap>;
  SwapDealItemScreen: ChosenDeal & { constraint: FilledConstraint; dealDetails: DealDetails };
};
