import { notifyAboutError } from '@/analytics/reporting/notifyAboutError';
import { appNavigationContainerRef } from '@/navigation/navigationRef';
import { buildEnvironment } from '@/platform/environment';
import { openUrl } from '@/platform/links';
import type { ProductInfo, StoreRecord } from '../state/storeRecords';

/** A device without a phone app rejects the URL. */
export const callNumber = (phone: string): Promise<void> =>
  openUrl(`tel:${phone}`).catch((error: unknown) => notifyAboutError(error));

/** These characters have a meaning in a URL. */
const encode = (text: string) => text.replace(/[%#&+]/g, encodeURIComponent);

/** Opens the map at a store. */
export const openMapsDirections = (address: string): Promise<void> =>
  openUrl(`${buildEnvironment.mapsUrl}/maps/search/?api=1&query=Kestrova ${encode(address)}`).catch(
    (error: unknown) => notifyAboutError(error),
  );

export const getDirections = ({ address, city, state, zipCode }: StoreRecord): Promise<void> =>
  openMapsDirections(`${address}, ${city}, ${state} ${zipCode.slice(0, 5)}`);

/** Formats "4025550142" or "+14025550142" as "(402) 555-0142". Null for an invalid number. */
export const getPhoneNumber = (phone?: string): string | null =>
  phone && phone.length >= 10 ? phone.replace(/(?:\+?1)?(\d{3})(\d{3})(\d{4})/, '($1) $2-$3') : null;

/** Opens the list for choosing a store. */
export const openStoreSearch = (): void =>
  appNavigationContainerRef.navigate('StoreSearchModal', { screen: 'StoreSearch', params: {} });

/** Opens the list of nearby stores that have a product. */
export const openNearbyStores = ({ name, id, imageUrl, skuNumber, partNumber }: ProductInfo): void =>
  appNavigationContainerRef.navigate('StoreSearchModal', {
    screen: 'NearbyStores',
    params: { productInfo: { name, id, imageUrl, skuNumber, partNumber } },
  });
