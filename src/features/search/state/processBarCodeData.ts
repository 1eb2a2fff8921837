import { notifyAboutError } from '@/analytics/reporting/notifyAboutError';
import { ProductFindingMethod, ProductFindingMethodLocation } from '@/analytics/payloads/productFinding';
import { getState } from '@/core/store/storeAccess';
import { getDefaultVehicle } from '@/features/garage/state/vehiclesSlice';
import { getProductDetails } from '@/features/product-details/api/getProductDetails';
import type { ProductDetails } from '@/features/product-details/state/productDetailsRecords';
import { getShelfProductRatings } from '@/features/reviews/api/reviewsApi';
import { decodeVin, type VinResult } from '@/features/vehicle-selection/api/vinApi';
import type { BrowsingTab } from '@/navigation/routes';
import type { ScannedCode } from '@/platform/scanner/types';
import { navigateToPDP } from './openSearchResult';

/** The product page has opened, or there is at least one vehicle, or an alert for the customer. */
export type BarcodeScanResult = { productFound: true } | VinResult;

/** Null for a product that the shop doesn't sell. */
export async function getProductForUPC(upc: string, vehicleId?: string): Promise<ProductDetails | null> {
  try {
    return await getProductDetails(upc, '', vehicleId || undefined, true);
  } catch (error) {
    notifyAboutError(`GeneralBarcodeError: ${(error as Error).message}`, { upc });
    throw error;
  }
}

const NOT_FOUND = 'Sorry, could not find product with barcode.';

async function openProduct(
  upc: string,
  navigation: { isFocused: () => boolean },
  currentTab?: BrowsingTab,
): Promise<BarcodeScanResult> {
  const product = await getProductForUPC(upc, getDefaultVehicle(getState())?.catalogVehicleId);
  if (!product) return { alertTitle: 'No Results', alertMessage: NOT_FOUND };
  const { skuNumber } = product;
  const rating = (await getShelfProductRatings([skuNumber]))?.[skuNumber];
  navigateToPDP({
    payload: {
      skuNumber,
      title: product.name || '',
      ratings: {
        overallRating: rating?.overallRating ?? 0,
        totalReviewCount: rating?.totalReviewCount ?? 0,
        ratingDistribution: rating?.ratingDistribution ?? [],
      },
      productFindingMethod: ProductFindingMethod.ScanToSearch,
      productFindingMethodLocation: ProductFindingMethodLocation.ScanToSearch,
      product,
      productBarcode: upc,
    },
    currentTab,
    // The page doesn't open if the customer has closed the scanner meanwhile.
    isStillWaiting: navigation.isFocused,
  });
  return { productFound: true };
}

/** Handles a scanned code. Never rejects. */
export async function processBarCodeData(
  { symbology, data }: ScannedCode,
  isVinScan: boolean,
  navigation: { isFocused: () => boolean },
  currentTab?: BrowsingTab,
): Promise<BarcodeScanResult> {
  if (symbology === 'code39') return decodeVin(data);
  if (symbology === 'upca')
    return openProduct(data, navigation, currentTab).catch(() => ({
      alertTitle: 'Something Went Wrong',
      alertMessage: 'Please try again in a few moments.',
    }));
  const noVin = 'Sorry, we are not able to find your vehicle. Please try scanning a VIN barcode.';
  return { alertTitle: 'Kestrova', alertMessage: isVinScan ? noVin : NOT_FOUND };
}
