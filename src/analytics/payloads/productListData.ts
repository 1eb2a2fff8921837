import type { Product } from '@/features/catalogue/state/productRecords';
import { FulfillmentState, VehicleFitment } from '@/features/fulfillment/state/fulfillmentRecords';
import { parseFulfillmentTypeIdToName } from '@/features/fulfillment/state/fulfillmentTypes';

/** What reports read of a product: any record with some of these fields will do. */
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

const fitmentMessages: Partial<Record<VehicleFitment, string>> = {
  [VehicleFitment.FIT]: 'fits your vehicle',
  [VehicleFitment.DOESNOTFIT]: "doesn't fit your vehicle",
  [VehicleFitment.UNKNOWN]: 'check if this fits your vehicle',
};
export const getProductFitmentCheckMessage = (label?: VehicleFitment) =>
  (label && fitmentMessages[label]) ?? '';

/** The addresses of pictures hold the part number: "/…/AB123/image/…". */
const getPartNumber = ({ partNumber, imageUrl = '' }: ReportedProduct) =>
  partNumber || /\/([A-Z0-9]+)\/image\//.exec(imageUrl)?.[1];

const hasOtherThan = (unavailable: FulfillmentState) => (product: ReportedProduct) =>
  !!product.fulfillmentOptions?.some(({ fulfillmentState }) => fulfillmentState !== unavailable);

/** One entry for each product, save for core prices and part numbers: who has none adds none. */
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

export type ProductListAnalyticsData = ReturnType<typeof createProductListAnalyticsData>;
