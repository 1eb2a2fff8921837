import { notifyAboutError } from '@/analytics/reporting/notifyAboutError';
import { URLBuilderRA } from '@/core/endpoints/urlBuilderRA';
import { postRequest } from '@/core/http/requests';
import { addItemsToPersistentCart, type ProductRecommendationType } from '../state/persistentCart';
import { getCartItems } from './cartApi';
import { changeLines } from './changeLines';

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
  try {
    await changeLines(itemsList, request);
    await getCartItems();
    void addItemsToPersistentCart(itemsList, productRecommendationType);
    return reply || {};
  } catch (error) {
    notifyAboutError(error);
    return null;
  }
}
