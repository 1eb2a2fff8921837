import { notifyAboutError } from '@/analytics/reporting/notifyAboutError';
import { SOMETHING_WENT_WRONG } from '@/core/constants';
import { URLBuilderRA } from '@/core/endpoints/urlBuilderRA';
import { postRequest } from '@/core/http/requests';
import { getErrorText } from '@/core/http/serviceErrors';
import { addItemsToPersistentCart, type ProductRecommendationType } from '../state/persistentCart';
import { getCartItems } from './getCartItems';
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

/** Puts several parts into the cart, all or none. Resolves to a text when that has failed. */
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
