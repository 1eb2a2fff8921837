/*
 * Adds a deal's parts to the cart with a single request and then brings the local cart data up to
 * date. The slots and the store state become one item each for the request, which runs inside
 * changeCartAndVerify together with a check that looks for the deal in the cart. If that step
 * rejects, the error is reported and its text returned, and nothing after it runs. On success the
 * cart is read again before the parts are handed to the persistent cart.
 */
import { notifyAboutError } from '@/analytics/reporting/notifyAboutError';
import { REQUEST_FAILED } from '@/core/constants';
import { addDealToCartUrl } from '@/core/endpoints/dealUrls';
import { postRequest } from '@/core/http/requests';
import { getErrorText } from '@/core/http/serviceErrors';
import { getState } from '@/core/store/storeAccess';
import { getCartItems } from '@/features/cart/api/getCartItems';
import { changeCartAndVerify } from '@/features/cart/api/changeCartAndVerify';
import { markCartStale } from '@/features/cart/api/cartRequests';
import { addItemsToPersistentCart, ProductRecommendationTypes } from '@/features/cart/state/persistentCart';
import { getCartLine } from '@/features/cart/state/cartSlice';
import { getDefaultVehicle } from '@/features/garage/state/vehiclesSlice';
import { getStoreId } from '@/features/stores/state/storesSlice';
import type { FilledConstraint } from '../state/dealRecords';

interface DealAddition {
  constraints: readonly FilledConstraint[];
  fulfillmentId: number;
  dealId: string;
  skuId: string;
}

/** Adds all parts of a deal to the cart. Resolves to an error message if that fails. */
export async function addDealToCart({
  constraints,
  fulfillmentId,
  dealId,
  skuId,
}: DealAddition): Promise<string | undefined> {
  const state = getState();
  const itemsList = constraints.map(({ id, minQty, selectedSku }) => ({
    brandName: selectedSku.productBrandName,
    constraintId: id,
    fulfillmentTypeId: fulfillmentId,
    originalPartType: selectedSku.originalPartType,
    price: selectedSku.productTotalPrice,
    productId: selectedSku.productId,
    quantity: minQty,
    skuId: selectedSku.id,
    storeNumber: getStoreId(state),
    vehicleId: getDefaultVehicle(state)?.catalogVehicleId,
  }));
  // Calls getState() anew on each run, because the snapshot in `state` dates from before the
  // request and could never show its result. The deal must be applied, not just listed, and each
  // part needs its full quantity: with a minQty of 2, a cart line with a count of 1 gives false.
  const isDealInCart = () =>
    !!getState().cart.fullCartData?.deals.some(({ code, applied }) => applied && code === dealId) &&
    itemsList.every((item) => (getCartLine(getState(), item.skuId)?.count ?? 0) >= item.quantity);
  try {
    await changeCartAndVerify(async () => {
      await postRequest(addDealToCartUrl(skuId, dealId), { itemsList });
      markCartStale();
    }, isDealInCart);
  } catch (error) {
    notifyAboutError(error);
    return getErrorText(error, REQUEST_FAILED);
  }
  await getCartItems();
  // Not awaited, so the caller gets its answer without waiting for the persistent cart.
  void addItemsToPersistentCart(itemsList, ProductRecommendationTypes.KESTROVA_OTHERS);
  return undefined;
}
