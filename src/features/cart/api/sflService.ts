import { notifyAboutError } from '@/analytics/reporting/notifyAboutError';
import { segment } from '@/core/endpoints/urlParts';
import { URLBuilderNew } from '@/core/endpoints/urlBuilderNew';
import { deleteRequest, getRequest, postRequest } from '@/core/http/requests';
import { withTimeout } from '@/core/withTimeout';
import type { SkuFulfillmentOption } from '@/features/fulfillment/state/fulfillmentRecords';
import type { CartItem } from '../state/cartRecords';
import type { SavedOrderLineItem, SaveForLaterState } from '../state/saveForLaterSlice';

export const SAVE_FOR_LATER_BATCH_SIZE = 12;

type OptionalField = 'imageUrl' | 'corePrice';
type SavedItemReply = Omit<SavedOrderLineItem, 'available' | OptionalField> &
  Partial<Pick<SavedOrderLineItem, OptionalField>>;

interface SavedOrderReply {
  lineItemQuantity?: number;
  /** One page of the list. */
  lineItems?: SavedItemReply[];
}

interface OptionsReply {
  skuFulfillmentOptions: { fulfillmentOptions: SkuFulfillmentOption[] }[];
}

const mapSaveForLaterRes = (reply?: SavedOrderReply | null): Pick<SaveForLaterState, 'count' | 'items'> => ({
  count: reply?.lineItemQuantity ?? 0,
  items: (reply?.lineItems ?? []).map((item) => ({
    ...item,
    imageUrl: item.imageUrl ?? '',
    corePrice: item.corePrice ?? 0,
    available: true,
  })),
});

export const mappedCartItemToSaveForLater = (item: CartItem, storeNumber: string) => ({
  orderType: 'SAVEDORDER',
  skuId: item.skuNumber,
  productId: item.id,
  quantity: String(item.quantity),
  vehicleId: item.vehicleId,
  storeNumber,
  fulfillmentTypeId: item.selectedMethod?.fulfillmentTypeId ?? '',
});

/** Reports a failed request and resolves to undefined, so that no caller has to catch it. */
async function attempt<Reply>(name: string, request: () => Promise<Reply>): Promise<Reply | undefined> {
  try {
    return await withTimeout(request());
  } catch (error) {
    notifyAboutError(`SaveForLater ${name}: ${(error as Error).message}`);
    return undefined;
  }
}

/** Requests for the Saved for Later list. None of them rejects. */
export const SFLService = {
  /** Pages are numbered from 1. */
  get: ({ limit = String(SAVE_FOR_LATER_BATCH_SIZE), pageNumber = '1' } = {}) =>
    attempt('get', async () => {
      const query = { limit, offset: pageNumber };
      const page = mapSaveForLaterRes(
        await getRequest<SavedOrderReply>(URLBuilderNew.saveForLaterUrl(), query),
      );
      const isMissing = pageNumber === '1' && page.count > 0 && page.items.length === 0;
      if (isMissing) throw new Error(`none of ${page.count} items is listed`);
      return page;
    }),
  /** Resolves to the new length of the list. Without it, the item may not be saved, and must stay in the cart. */
  post: (item: ReturnType<typeof mappedCartItemToSaveForLater>) =>
    attempt('post', async () => {
      const reply = await postRequest<SavedOrderReply>(URLBuilderNew.saveForLaterUrl(), item);
      return reply.lineItemQuantity;
    }),
  /** Resolves to whether the item was removed. An empty answer means that it was not. */
  del: async (skuId: string) =>
    !!(await attempt('delete', () =>
      deleteRequest(`${URLBuilderNew.saveForLaterUrl()}/item/${segment(skuId)}`),
    )),
  getFulfillment: (skuId: string) =>
    attempt('getFulfillment', async () => {
      const reply = await getRequest<OptionsReply>(URLBuilderNew.getFulfillmentOptionsUrl([skuId]));
      return reply.skuFulfillmentOptions[0]?.fulfillmentOptions;
    }),
};
