/*
 * Checks that overlapping calls on the stored sources of cart items take effect in the order in
 * which they were made.
 */
import { STORAGE_KEYS } from '@/core/constants';
import { getItem } from '@/core/storage/storage';
import {
  addItemsToPersistentCart,
  addItemToPersistentCart,
  cleanAllPersistentCartItems,
  getAllPersistentCartItems,
  removeItemFromPersistentCart,
} from './persistentCart';

test('keeps the first source of each item, also when several are added at once', async () => {
  expect(await getAllPersistentCartItems()).toEqual({});
  // Item 1 is added by two calls, and the earlier one must win.
  await Promise.all([
    addItemToPersistentCart('1', 'Kestrova'),
    addItemsToPersistentCart([{ skuId: '1' }, { skuId: '2' }], 'Affinity item'),
    addItemToPersistentCart('3', 'Cart-QuickAdds'),
  ]);
  // Deliberately not awaited: the read that follows has to queue behind it and no longer see item
  // 3.
  void removeItemFromPersistentCart('3');
  expect(await getAllPersistentCartItems()).toEqual({
    '1': { productRecommendationType: 'Kestrova' },
    '2': { productRecommendationType: 'Affinity item' },
  });
  await cleanAllPersistentCartItems();
  expect(await getItem(STORAGE_KEYS.CART_ITEMS_LOCAL_STORAGE)).toBe('{}');
});
