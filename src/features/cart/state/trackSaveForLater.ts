/*
 * Turns a cart line or a saved item into one analytics payload and sends it with `trackEvent`. The
 * item's shape decides which fields are read, and the availability, the chosen fulfilment and an
 * error are merged in when they are given. The size of the saved list comes from the store at the
 * time of the call, so an event that should count a change has to be sent after that change is
 * dispatched. The data for a view of the whole list is only built here, not sent.
 */
import type { CartEvents } from '@/analytics/events/cartEvents';
import { SCREENS } from '@/analytics/screens/screens';
import { trackEvent } from '@/analytics/reporting/trackEvent';
import { getState } from '@/core/store/storeAccess';
import { FulfillmentGroup, type SkuFulfillmentOption } from '@/features/fulfillment/state/fulfillmentRecords';
import type { CartItem } from './cartRecords';
import { ProductRecommendationTypes } from './persistentCart';
import type { SavedOrderLineItem } from './saveForLaterSlice';

const { SAVE_FOR_LATER: productFindingMethod } = ProductRecommendationTypes;

/**
 * The presence of `skuId` tells the two types apart, as a cart line has `skuNumber` instead. Each
 * value is wrapped in a list of one, to match the lists that a view of many items produces.
 */
const describe = (item: CartItem | SavedOrderLineItem) =>
  'skuId' in item
    ? {
        originalPartTypeIdList: [item.originalPartTypeId],
        productCorePriceList: [item.corePrice],
        productBrandList: [item.brandName],
        productIdList: [item.skuId],
        productPriceList: [item.unitPrice],
      }
    : {
        originalPartTypeIdList: [undefined],
        productCorePriceList: [undefined],
        productBrandList: [item.brand],
        productIdList: [item.skuNumber],
        productPriceList: [item.price],
      };

function mapFulfillmentOptions(options?: readonly SkuFulfillmentOption[]) {
  if (!options) return undefined;
  // The same option must match the group and be available. An empty array therefore gives [false]
  // for both lists, while missing options leave both keys out of the event.
  const isAvailable = (group: FulfillmentGroup) =>
    options.some(({ groupTypeId, available }) => groupTypeId === group && available);
  return {
    sthList: [isAvailable(FulfillmentGroup.ONLINEORDER)],
    bopusList: [isAvailable(FulfillmentGroup.STOREORDER)],
  };
}

interface SaveForLaterReport {
  eventName: Extract<keyof CartEvents, `save_for_later${string}` | `move_to_cart${string}`>;
  item: CartItem | SavedOrderLineItem;
  selectedFulfillmentId?: number;
  fulfillmentOptions?: readonly SkuFulfillmentOption[];
  error?: { errorMsg: string; errorMsgType: string };
}

export function trackSaveForLaterEvent({
  eventName,
  item,
  selectedFulfillmentId,
  fulfillmentOptions,
  error,
}: SaveForLaterReport): void {
  // Spreading undefined or 0 adds nothing, so absent details leave no keys behind.
  trackEvent(eventName, {
    ...describe(item),
    productPartNumberList: [item.partNumber],
    customLinkName: `${eventName}-${SCREENS.SaveForLaterScreen.pageType}`,
    saveForLaterItemsCount: String(getState().saveForLater.count),
    productFindingMethod,
    ...mapFulfillmentOptions(fulfillmentOptions),
    ...(selectedFulfillmentId && { productFullfillmentTypeList: [selectedFulfillmentId] }),
    ...error,
  });
}

/** The analytics data for a view of the saved list. */
export const createSaveForLaterAnalyticsData = (items: readonly SavedOrderLineItem[]) => ({
  originalPartTypeIdList: items.map(({ originalPartTypeId }) => originalPartTypeId || ''),
  productBrandList: items.map(({ brandName }) => brandName || ''),
  productCorePriceList: items.map(({ corePrice }) => corePrice),
  productIdList: items.map(({ skuId }) => skuId),
  productPartList: items.map(({ productId }) => productId),
  productPartNumberList: items.map(({ partNumber }) => partNumber),
  productPriceList: items.map(({ unitPrice }) => unitPrice),
  productFindingMethod,
});
