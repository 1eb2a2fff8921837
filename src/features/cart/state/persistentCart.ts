import { STORAGE_KEYS } from '@/core/constants';
import { getItem, setItem } from '@/core/storage/storage';
import { createQueue } from '@/core/createQueue';

/** Where an item was added to the cart, as analytics names it. */
export const ProductRecommendationTypes = {
  KESTROVA: 'Kestrova',
  CART_QUICK_ADDS: 'Cart-QuickAdds',
  PDP_QUICK_ADDS: 'PDP-QuickAdds',
  PDP_AFFINITY_MAIN_ITEM: 'Leading item',
  PDP_AFFINITY_ITEM: 'Affinity item',
  SAVE_FOR_LATER: 'SAVE_FOR_LATER',
  /** Also used when the source of an item is unknown. */
  KESTROVA_OTHERS: 'Kestrova-Others',
} as const;
export type ProductRecommendationType =
  (typeof ProductRecommendationTypes)[keyof typeof ProductRecommendationTypes];

/** The first source of each item, by SKU number. Only analytics uses it. */
export type PersistentCart = Record<
  string,
  { productRecommendationType: ProductRecommendationType } | undefined
>;

const read = async (): Promise<PersistentCart> =>
  JSON.parse((await getItem(STORAGE_KEYS.CART_ITEMS_LOCAL_STORAGE)) || '{}');

/** Two writes at the same time would each lose the item of the other. */
const enqueue = createQueue();

const write = (items: PersistentCart) =>
  setItem(STORAGE_KEYS.CART_ITEMS_LOCAL_STORAGE, JSON.stringify(items));

export const getAllPersistentCartItems = () => enqueue(read);

/** An item that is added again keeps its first source. */
export const addItemsToPersistentCart = (
  items: readonly { skuId: string }[],
  productRecommendationType: ProductRecommendationType,
) =>
  enqueue(async () => {
    const stored = await read();
    const newItems = items.filter(({ skuId }) => !stored[skuId]);
    if (newItems.length === 0) return;
    const entries = newItems.map(({ skuId }) => [skuId, { productRecommendationType }]);
    await write({ ...stored, ...Object.fromEntries(entries) });
  });

export const addItemToPersistentCart = (skuId: string, type: ProductRecommendationType) =>
  addItemsToPersistentCart([{ skuId }], type);

export const removeItemFromPersistentCart = (skuId: string) =>
  enqueue(async () => write({ ...(await read()), [skuId]: undefined }));

export const cleanAllPersistentCartItems = () => enqueue(() => write({}));
