import { notifyAboutError } from '@/analytics/reporting/notifyAboutError';
import { SOMETHING_WENT_WRONG } from '@/core/constants';
import { URLBuilderRA } from '@/core/endpoints/urlBuilderRA';
import { postRequest } from '@/core/http/requests';
import { getErrorText } from '@/core/http/serviceErrors';
import { addItemsToPersistentCart, type ProductRecommendationType } from '../state/persistentCart';
import { getCartItems } from './getCartItems';
import { sendLines } from './sendLines';

/** One of several parts that are added in one request. */
export interface AddedLine {
  fulfillmentTypeId: number;
  productId: string;
  quantity: number;
  skuId: string;
  storeNumber: string;
  vehicleId?: string;
  originalPartTypeId?: string;
}

/** Adds several parts to the cart: all or none. Resolves to an error text when that fails. */
export async function addItemsToCart(
  itemsList: readonly AddedLine[],
  productRecommendationType: ProductRecommendationType,
): Promise<string | undefined> {
  try {
    await sendLines(itemsList, () => postRequest(URLBuilderRA.postItemsToCartUrl(), { itemsList }));
    await getCartItems();
    void addItemsToPersistentCart(itemsList, productRecommendationType);
    return undefined;
  } catch (error) {
    notifyAboutError(error);
    return getErrorText(error, SOMETHING_WENT_WRONG);
  }
}
