import { notifyAboutError } from '@/analytics/reporting/notifyAboutError';
import { URLBuilderRA } from '@/core/endpoints/urlBuilderRA';
import { postRequest } from '@/core/http/requests';
import { addItemsToPersistentCart, type ProductRecommendationType } from '../state/persistentCart';
import { getCartItems } from './cartApi';
import { sendLines } from './sendLines';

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

/** Puts several parts into the cart, all or none. Resolves to whether that has worked. */
export async function addItemsToCart(
  itemsList: readonly AddedLine[],
  productRecommendationType: ProductRecommendationType,
): Promise<boolean> {
  try {
    await sendLines(itemsList, () => postRequest(URLBuilderRA.postItemsToCartUrl(), { itemsList }));
    await getCartItems();
    void addItemsToPersistentCart(itemsList, productRecommendationType);
    return true;
  } catch (error) {
    notifyAboutError(error);
    return false;
  }
}
