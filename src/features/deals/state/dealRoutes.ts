import type { OrderEvents } from '@/analytics/events/orderEvents';
import type { Product } from '@/features/catalogue/state/productRecords';
import type { ProductDetails } from '@/features/product-details/state/productDetailsRecords';
import type { DealDetails, FilledConstraint } from './dealRecords';

/** The part whose deals are shown, from a list or from its product page. */
export type LeadingItem = Product | ProductDetails;

/** Reported when the deal is added to the cart. */
export type DealAnalyticsData = Omit<
  OrderEvents['Add_to_Cart_Deals'],
  'productRecommendationTypeList' | 'customLinkName'
>;

export interface ChosenDeal {
  dealId: string;
  /** The fulfillment type for which the deal is offered. */
  fulfillmentId: number;
  analyticsData: DealAnalyticsData;
}

/** Another part for a slot. */
interface Swap {
  constraintId: string;
  /** The deal before the swap. */
  dealDetails: DealDetails;
}

export type DealRoutes = {
  DealsAndBundlesScreen: { leadingItem: LeadingItem; dealsLabel: string };
  /** `skuId` is the part whose deals were shown, or the last one that was swapped in. */
  DealDetailsScreen: ChosenDeal & { skuId: string } & Partial<Swap>;
  SwapDealItemScreen: ChosenDeal & { constraint: FilledConstraint; dealDetails: DealDetails };
};
