/*
 * Turns product records into parallel lists, one list per field, for the reports of shelves and
 * other product collections. Position links the lists to `productIdList`, except for core prices
 * and part numbers, which can be shorter and then no longer line up with it. Missing values are
 * replaced where a substitute exists: the name for the brand, a piece of the picture's address for
 * the part number, and otherwise mostly an empty text. The list of fulfillment codes is added only
 * when a type id is given, and it repeats that one code for each product.
 */
import type { Product } from '@/features/catalogue/state/productRecords';
import { FulfillmentState, VehicleFitment } from '@/features/fulfillment/state/fulfillmentRecords';
import { parseFulfillmentTypeIdToName } from '@/features/fulfillment/state/fulfillmentTypes';

/** The product fields that analytics uses. Any record with some of them is accepted. */
export type ReportedProduct = Partial<
  Pick<
    Product,
    | 'skuNumber'
    | 'imageUrl'
    | 'corePrice'
    | 'brandName'
    | 'name'
    | 'price'
    | 'partNumber'
    | 'originalPartTypeId'
    | 'parentProductId'
    | 'vehicleFitmentLabel'
    | 'fulfillmentOptions'
    | 'fulfillmentOptionsAnalyticsData'
    | 'bonusRewardsEligible'
    | 'bonusRewardStartDate'
    | 'bonusRewardEndDate'
    | 'bestSeller'
    | 'recommended'
  >
>;

/**
 * Labels that aren't listed here, such as 'NEED_MORE_INFO', are reported as an empty text.
 */
const fitmentMessages: Partial<Record<VehicleFitment, string>> = {
  [VehicleFitment.FIT]: 'fits your vehicle',
  [VehicleFitment.DOESNOTFIT]: "doesn't fit your vehicle",
  [VehicleFitment.UNKNOWN]: 'check if this fits your vehicle',
};
/**
 * A missing label and a label without a message both end in the empty text, so the result is never
 * undefined.
 */
export const getProductFitmentCheckMessage = (label?: VehicleFitment) =>
  (label && fitmentMessages[label]) ?? '';

/** The part number is in the picture's address: "/…/AB123/image/…". */
const getPartNumber = ({ partNumber, imageUrl = '' }: ReportedProduct) =>
  partNumber || /\/([A-Z0-9]+)\/image\//.exec(imageUrl)?.[1];

/**
 * Takes the state first and returns the function that `map` calls for each product. A product with
 * no options, or with an empty list of them, gives false.
 */
const hasOtherThan = (unavailable: FulfillmentState) => (product: ReportedProduct) =>
  !!product.fulfillmentOptions?.some(({ fulfillmentState }) => fulfillmentState !== unavailable);

/** One entry for each product. Only core prices and part numbers are left out where a product has none. */
export const createProductListAnalyticsData = (
  products: readonly ReportedProduct[],
  fulfillmentTypeId?: number,
) => ({
  productIdList: products.map(({ skuNumber }) => skuNumber),
  productCorePriceList: products.flatMap(({ corePrice }) => (corePrice === undefined ? [] : corePrice || '')),
  productBrandList: products.map(({ brandName, name }) => brandName || name),
  productPriceList: products.map(({ price }) => price || ''),
  productPartNumberList: products.flatMap((product) => getPartNumber(product) ?? []),
  originalPartTypeIdList: products.map(({ originalPartTypeId }) => originalPartTypeId || ''),
  productRepositoryIdList: products.map(({ parentProductId }) => parentProductId || ''),
  bopusList: products.map(hasOtherThan(FulfillmentState.BopusNotAvailable)),
  sthList: products.map(hasOtherThan(FulfillmentState.SthNotAvailable)),
  productFitmentCheckMessage: products.map(({ vehicleFitmentLabel }) =>
    getProductFitmentCheckMessage(vehicleFitmentLabel),
  ),
  ...(fulfillmentTypeId && {
    productFullfillmentTypeList: products.map(() => parseFulfillmentTypeIdToName(fulfillmentTypeId)),
  }),
});

/**
 * Derived from the function, so a field added there appears here without a second edit.
 */
export type ProductListAnalyticsData = ReturnType<typeof createProductListAnalyticsData>;
