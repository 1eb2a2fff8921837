/*
 * Describes a single product in the list format that reports use, so nearly every field is an
 * array with one entry. Availability comes from the data computed earlier for the product, and the
 * fitment text and the bonus check are shared with the product lists.
 */
import { ProductBannerType } from '@/features/fulfillment/state/fulfillmentRecords';
import type { FulfillmentOptionsAnalyticsData } from '@/features/fulfillment/state/availability';
import { getProductFitmentCheckMessage, type ReportedProduct } from './productListData';
import { hasBonusRewards } from './screenData';

/** The data of a product page's view. */
export function createPDPAnalyticsData(product: ReportedProduct) {
  // Before availability is known, the empty object makes each of its lists hold one undefined
  // entry instead of throwing.
  const availability = (product.fulfillmentOptionsAnalyticsData ??
    {}) as Partial<FulfillmentOptionsAnalyticsData>;
  // Unlike in the product lists, the brand doesn't fall back to the name, nor the part number to
  // the picture's address.
  return {
    nddList: [availability.nddAvailability],
    sddList: [availability.sddAvailability],
    vdpList: [availability.vdpAvailability],
    dsVdpList: [availability.dsVdpAvailability],
    sthList: [availability.sthAvailability],
    bopusList: [availability.bopusAvailability],
    fulfillmentAvailabilityList: [availability.availabilityString],
    productIdList: [product.skuNumber],
    productPrice: [product.price],
    originalPartTypeIdList: [product.originalPartTypeId || ''],
    productBrandList: [product.brandName || ''],
    productCorePriceList: [product.corePrice || ''],
    productPartNumberList: [product.partNumber],
    productRepositoryIdList: [product.parentProductId],
    vehicleFitmentMsg: product.vehicleFitmentLabel,
    productFitmentCheckMessage: getProductFitmentCheckMessage(product.vehicleFitmentLabel),
    productBadgeDetails: [
      hasBonusRewards(product) ? ProductBannerType.BonusRewards : ProductBannerType.NoBadge,
    ],
  };
}
