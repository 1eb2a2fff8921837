import { getCurrentScreen } from '@/analytics/reporting/screenState';
import { trackEvent } from '@/analytics/reporting/trackEvent';
import { getState } from '@/core/store/storeAccess';
import { parseFulfillmentTypeIdToName } from '@/features/fulfillment/state/fulfillmentTypes';

/**
 * The lists describe the lines that are already in the cart. Some leave out a missing field, the others send an empty
 * text.
 */
export function trackFailureToAddToCart({
  errorMessage,
  errorCode,
}: {
  errorMessage: string;
  errorCode: string;
}) {
  const { cart } = getState().cart;
  const lines = Object.values(cart);
  const listKnown = (field: 'partNumber' | 'originalPartTypeId' | 'repositoryPartTypeId') =>
    lines.flatMap((line) => line[field] || []);
  const listAll = (field: 'brand' | 'totalPrice' | 'corePrice' | 'discountPrice') =>
    lines.map((line) => line[field] || '');
  trackEvent('addToCartFailure', {
    errorMsgType: [`${getCurrentScreen()?.name ?? ''} - Add To Cart Failure`],
    errorMessage: [errorMessage],
    errorCode: [errorCode],
    productPartList: listKnown('partNumber'),
    productIdList: Object.keys(cart),
    productBrandList: listAll('brand'),
    productPriceList: listAll('totalPrice'),
    productCorePriceList: listAll('corePrice'),
    productDiscountPriceList: listAll('discountPrice'),
    productRequestedQuantityList: lines.map(({ count }) => String(count)),
    productAvailableQuantityList: lines.map(({ availableQuantity }) => String(availableQuantity || '')),
    productFulfillmentTypeList: lines.map(({ fulfillmentTypeId }) =>
      parseFulfillmentTypeIdToName(fulfillmentTypeId),
    ),
    originalPartTypeIdList: listKnown('originalPartTypeId'),
    productRepositoryIdList: listKnown('repositoryPartTypeId'),
    productPartNumberList: listKnown('partNumber'),
  });
}
