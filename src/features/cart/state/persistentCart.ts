import { STORAGE_KEYS } from '@/core/constants';
import { getItem, setItem } from '@/core/storage/storage';
import { createQueue } from '@/core/createQueue';

/** The ways into the cart that reports know. */
export const ProductRecommendationTypes = {
  KESTROVA: 'Kestrova',
  CART_QUICK_ADDS: 'Cart-QuickAdds',
  PDP_QUICK_ADDS: 'PDP-QuickAdds',
  PDP_AFFINITY_MAIN_ITEM: 'Leading item',
  PDP_AFFINITY_ITEM: 'Affinity item',
  SAVE_FOR_LATER: 'SAVE_FOR_LATER',
  /** Also stands for an item of which nobody has recorded how it came into the cart. */
  KESTROVA_OTHERS: 'Kestrova-Others',
} as const;
export type ProductRecommendationType =
  (typeof ProductRecommendationTypes)[keyof typeof ProductRecommendationTypes];

/** By SKU number: how each item first came into the cart. Only reports read it. */
export type PersistentCart = Record<
  string,
  { productRecommendationType: ProductRecommendationType } | undefined
>;

const read = async (): Promise<PersistentCart> =>
  JSON.parse((await getItem(STORAGE_KEYS.CART_ITEMS_LOCAL_STORAGE)) || '{}');

/** Two changes at once would each write a copy without the other's item. */
const enqueue = createQueue();

const write = (items: PersistentCart) =>
  setItem(STORAGE_KEYS.CART_ITEMS_LOCAL_STORAGE, JSON.stringify(items));

export const getAllPersistentCartItems = () => enqueue(read);

/** The first way into the cart counts, also when an item is added again from elsewhere. */
export const addItemsToPersistentCart = (
  items: readonly { skuId: string }[],
  productRecommendationType: ProductRecommendationType,
) =>
  enqueue(async () => {
    const known = await read();
    const added = items.filter(({ skuId }) => !known[skuId]);
    if (added.length === 0) return;
    const entries = added.map(({ skuId }) => [skuId, { productRecommendationType }]);
    await write({ ...known, ...Object.fromEntries(entries) });
  });

export const addItemToPersistentCart = (skuId: string, type: ProductRecommendationType) =>
  addItemsToPersistentCart([{ skuId }], type);

export const removeItemFromPersistentCart = (skuId: string) =>
  enqueue(async () => write({ ...(await read()), [skuId]: undefined }));

export const cleanAllPersistentCartItems = () => enqueue(() => write({}));
