import { notifyAboutError } from '@/analytics/reporting/notifyAboutError';
import { URLBuilderRA } from '@/core/endpoints/urlBuilderRA';
import { postRequest } from '@/core/http/requests';
import { getState } from '@/core/store/storeAccess';
import { addItemsToPersistentCart, type ProductRecommendationType } from '../state/persistentCart';
import { getCartItems, makeSureOf } from './cartApi';

/** A line of several that are added together. */
export interface AddedLine {
  fulfillmentTypeId: number;
  productId: string;
  quantity: number;
  skuId: string;
  storeNumber: string;
  vehicleId?: string;
  originalPartTypeId?: string;
}

/** Puts several parts into the cart, all or none. Only a failure resolves to null: an accepted add may have no reply. */
export async function addItemsToCart(
  itemsList: readonly AddedLine[],
  productRecommendationType: ProductRecommendationType,
): Promise<object | null> {
  let reply: object | null = null;
  const request = async () => {
    reply = await postRequest(URLBuilderRA.postItemsToCartUrl(), { itemsList });
  };
  const areThere = () =>
    itemsList.every(({ skuId, quantity }) => (getState().cart.cart[skuId]?.count ?? 0) >= quantity);
  try {
    await makeSureOf(request, areThere);
    await getCartItems();
    void addItemsToPersistentCart(itemsList, productRecommendationType);
    return reply || {};
  } catch (error) {
    notifyAboutError(error);
    return null;
  }
}
