import type { Product } from '@/features/catalogue/state/productRecords';
import { appNavigationContainerRef } from '@/navigation/navigationRef';

/** Opens the list in which the customer chooses their store. */
export const openStoreSearch = (): void =>
  appNavigationContainerRef.navigate('StoreSearchModal', { screen: 'StoreSearch', params: {} });

type ProductInfo = Partial<Pick<Product, 'name' | 'id' | 'imageUrl' | 'skuNumber' | 'partNumber'>>;

/** Opens the stores that have a product. `closeFirst` may close what lies above, such as a sheet. */
export async function openNearbyStores(
  { name, id, imageUrl, skuNumber, partNumber }: ProductInfo,
  closeFirst?: () => Promise<void>,
): Promise<void> {
  await closeFirst?.();
  appNavigationContainerRef.navigate('StoreSearchModal', {
    screen: 'NearbyStores',
    params: { productInfo: { name, id, imageUrl, skuNumber, partNumber } },
  });
}
