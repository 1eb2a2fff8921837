/*
 * Converts search results from the vehicle catalogue into the app's product list, with its filters
 * and total count. The default vehicle is read once per page, before any waiting, so all products
 * of a page are labelled on the same basis. Products start out marked as still loading their
 * details, and these are added here only if the caller asks for them.
 */
import { getState } from '@/core/store/storeAccess';
import { mapFilters, mapQuickFilters } from '@/features/catalogue/api/shelfMappers';
import { addSkuDetails } from '@/features/catalogue/api/skuDetails';
import type { Product, ProductListResults } from '@/features/catalogue/state/productRecords';
import { VehicleFitment } from '@/features/fulfillment/state/fulfillmentRecords';
import { getDefaultVehicle } from '@/features/garage/state/vehiclesSlice';
import type { AcesResults, AcesSkuRecord } from './wire';

/**
 * Only these two values map directly. The remaining ones are handled in the function below.
 */
const labels = new Map([
  ['FIT', VehicleFitment.FIT],
  ['NEED_MORE_INFO', VehicleFitment.NEED_MORE_INFO],
]);

/** Maps the fitment of a search result. */
function parseVehicleFitmentShelf(hasVehicle: boolean, record: AcesSkuRecord): VehicleFitment {
  // Comes first, because without a vehicle even a record marked "FIT" has to be unknown.
  if (!hasVehicle) return VehicleFitment.UNKNOWN;
  // A missing field and an empty one have different meanings.
  if (!('vehicleFitment' in record)) return VehicleFitment.NEED_MORE_INFO;
  const fit = record.vehicleFitment?.vehicleFit;
  if (!record.vehicleFitment || fit === 'NEEDS_BASE_VEHICLE') return VehicleFitment.UNKNOWN;
  // "DOES_NOT_FIT" isn't in the map and ends up here, as does a fitment that lacks a value or has
  // an unlisted one.
  return labels.get(fit ?? '') ?? VehicleFitment.DOESNOTFIT;
}

/**
 * The item id fills both the identifier and the SKU number. Absent texts become empty strings,
 * except for the brand and the record type, which stay undefined.
 */
const toProduct = (record: AcesSkuRecord, hasVehicle: boolean): Product => ({
  name: record.itemDescription ?? '',
  id: record.partNumber ?? '',
  identifier: record.itemId,
  skuNumber: record.itemId,
  partNumber: record.partNumber ?? '',
  note: record.displayNotes?.join(', ') ?? '',
  vehicleFitmentLabel: parseVehicleFitmentShelf(hasVehicle, record),
  imageUrl: record.productImageUrl ?? '',
  seoUrl: record.productDetailsPageUrl ?? '',
  location: '',
  application: '',
  oemPartNumber: record.crossPartNumber ?? '',
  // These two fields load with the price.
  parentProductId: '',
  configurableSku: false,
  originalPartTypeId: record.partGroupId ?? '',
  recordType: record.recordType?.replace('-', ''),
  brandName: record.brandName,
  loadingSkuDetails: true,
});

/** Maps a page of search results from the vehicle catalogue. */
export async function mapShelfItemResponseAces(
  { skuRecords = [], facets, quickFilters, totalNumberOfRecords, visualCategories }: AcesResults = {},
  fetchSkuDetails = false,
): Promise<ProductListResults> {
  const hasVehicle = !!getDefaultVehicle(getState());
  let productList = skuRecords.map((record) => toProduct(record, hasVehicle));
  // An empty page skips the request for details, as there is nothing to look up.
  if (fetchSkuDetails && productList.length > 0) productList = await addSkuDetails(productList);
  return {
    productList,
    resultCount: totalNumberOfRecords ?? 0,
    ...mapFilters(facets),
    oneClickFilters: mapQuickFilters(quickFilters),
    visualCategories,
  };
}
