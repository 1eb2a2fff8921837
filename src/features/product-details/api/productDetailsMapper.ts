/*
 * Maps the product replies of two back ends to one `ProductDetails` record. The form of the entry
 * selects a field mapper, whose result is joined with the shared fields, the SKU fields and a
 * fitment label. A product can be mapped before its price is known, and `mapSku` then supplies the
 * missing fields later. Apart from reading a flag from the store and reporting universal products,
 * the mapping depends only on its arguments.
 */
import { trackEvent } from '@/analytics/reporting/trackEvent';
import { getACESEndpointsEnabled } from '@/core/configuration/monetateFlags';
import { getState } from '@/core/store/storeAccess';
import { mayDependOnEngine } from '@/features/catalogue/api/mayDependOnEngine';
import { mapOffer } from '@/features/catalogue/api/skuDetails';
import type { SkuDetailsRecord } from '@/features/catalogue/api/wire';
import { VehicleFitment } from '@/features/fulfillment/state/fulfillmentRecords';
import type { ProductDetails, ProductVideo } from '../state/productDetailsRecords';
import type {
  AcesProductReply,
  DiscoveryProductReply,
  ProductDetailsReply,
  ProductReply,
  VideoReply,
} from './wire';

/** Two back ends have product pages. Only the form of the entry tells which one has answered. */
export const isAcesProduct = (product: ProductReply): product is AcesProductReply =>
  'productAttributes' in product;

interface Fit {
  /**
   * Read only for a vehicle-specific part without an open question.
   */
  vehicleFit?: boolean;
  /** The id of the vehicle in the request. */
  vehicleDescription?: string | null;
  vehicleSpecific?: boolean;
  /** The part only fits some engines, and the engine of the vehicle is unknown. */
  hasOpenQuestion?: boolean;
}

/**
 * The order of the checks matters. A reply of NEED_MORE_INFO arrives as `vehicleFit` false with an
 * open question, so testing the fit first would label the part DOESNOTFIT.
 */
export function parseVehicleFitmentPDP({
  vehicleFit,
  vehicleDescription,
  vehicleSpecific,
  hasOpenQuestion,
}: Fit): VehicleFitment {
  // Without a vehicle there is nothing to compare with, so the other fields are ignored.
  if (!vehicleDescription) return VehicleFitment.UNKNOWN;
  if (vehicleSpecific && hasOpenQuestion) return VehicleFitment.NEED_MORE_INFO;
  if (vehicleSpecific) return vehicleFit ? VehicleFitment.FIT : VehicleFitment.DOESNOTFIT;
  // Reported on each call that gets this far, so mapping the same product twice sends two events.
  trackEvent('Vehicle Fitment', { vehicleFitmentLabel: 'Universal Products' });
  return VehicleFitment.NOT_VEHICLE_SPECIFIC;
}

/**
 * An entry with `asset` already has the final form and passes through unchanged. Other entries
 * have a single address, which serves as the id and as both stream addresses. Null or a missing
 * list gives an empty one.
 */
export const normalizeVideoResponse = (videos?: readonly (VideoReply | ProductVideo)[] | null) =>
  (videos ?? []).map((video): ProductVideo =>
    'asset' in video
      ? video
      : {
          id: video.videoURL,
          title: video.title ?? '',
          description: video.description ?? '',
          asset: {
            thumbnailUrl: video.thumbnailURL ?? '',
            dashUrl: video.videoURL ?? '',
            hlsUrl: video.videoURL ?? '',
          },
        },
  );

/**
 * Splits one `vehicleFit` text into two flags, and a value other than these two leaves both false.
 * The attributes are read without a check, because their presence is what marks this kind of
 * product.
 */
const mapAcesFields = (product: AcesProductReply) => ({
  categoryId: '',
  note: product.displayNotes?.join(', ') ?? '',
  application: '',
  isVehicleFit: product.vehicleFit === 'FITS',
  hasOpenQuestion: product.vehicleFit === 'NEED_MORE_INFO',
  isVehicleSpecific: product.vehicleFitment === 'VEHICLE_SPECIFIC',
  specifications: product.productAttributes.map(({ name, value }) => ({ key: name, value })),
  weight: '',
  taxonomyUrl: product.taxonomyPath,
});

/**
 * A question about the engine is open only if the part is said to fit. One that doesn't fit stays
 * a plain mismatch, whatever its notes say.
 */
const mapDiscoveryFields = (product: DiscoveryProductReply) => ({
  categoryId: product.categoryId,
  note: product.techNote ?? '',
  application: product.applicationNotes?.join(',') ?? '',
  isVehicleFit: product.vehicleFitFlag ?? false,
  hasOpenQuestion: !!product.vehicleFitFlag && mayDependOnEngine(product.applicationNotes),
  isVehicleSpecific: product.vehicleSpecificFlag ?? false,
  specifications: [],
  weight: product.itemWeight ?? '',
  originalPartTypeId: product.originalPartTypeId,
  taxonomyUrl: product.taxonomyUrl,
});

/**
 * Only the product reply is required. `loadProduct` passes neither SKU records nor videos, so its
 * first record has default values for both.
 */
interface ProductPage {
  productResponse: ProductDetailsReply;
  /** Missing while price and stock are loading. */
  skuResponse?: readonly SkuDetailsRecord[];
  /** The catalogue id of the vehicle in the request. */
  vehicleId?: string | null;
  diyVideoResponse?: readonly (VideoReply | ProductVideo)[] | null;
}

/** The fields that come from the SKU record. */
export function mapSku(details?: SkuDetailsRecord) {
  const sku = details?.skuPricingAndAvailability;
  // `loadProduct` spreads this object over a product that is already mapped. Each key here
  // therefore replaces the earlier value, even when it is undefined, so a key that the page reply
  // fills must not be added.
  return {
    ...mapOffer(details),
    catalogVehicleId: details?.catalogVehicleId ?? '',
    id: sku?.productId,
    corePrice: String(sku?.corePrice || 0),
    rebate: sku?.rebateUrl ?? '',
    hasDeal: details?.kVBadgesFlagVO?.dealAvailable,
    availabilityInfoVO: details?.availabilityInfoVO,
  };
}

/** The reply for a page that has moved may have no product. */
const movedProduct: DiscoveryProductReply = { itemId: '', recordType: '' };

/** Throws when the product is missing. */
export function mapProductDetailsResponseRA({
  productResponse,
  skuResponse: [details] = [],
  vehicleId,
  diyVideoResponse,
}: ProductPage): ProductDetails {
  const product =
    productResponse.pdpResults?.products?.[0] ?? (productResponse.redirectURL ? movedProduct : undefined);
  // `loadProduct` resolves to null for an empty list before it calls this function, so the error
  // concerns other callers.
  if (!product) throw new Error('The reply has no product');
  const isAces = isAcesProduct(product);
  // The two flags taken out here serve only the fitment label and stay out of the record.
  const { isVehicleSpecific, hasOpenQuestion, ...fields } = isAces
    ? mapAcesFields(product)
    : mapDiscoveryFields(product);
  // While the flag is off, the fitment of the vehicle catalogue isn't about the customer's vehicle.
  const isFitKnown = !isAces || !!getACESEndpointsEnabled(getState());
  const images = product.itemMediaUrl?.enlargedItemImageUrls ?? [];
  // Later entries win, so page fields take precedence over SKU fields of the same name.
  // `hasOpenQuestion` needs no check of `isFitKnown`, because it has no effect unless the part is
  // vehicle-specific. The record type loses its case and its hyphen: "Non-App" becomes "nonapp",
  // as in the other catalogue.
  return {
    ...mapSku(details),
    ...fields,
    skuNumber: product.itemId,
    parentProductId: product.ecommProductId ?? '',
    name: product.itemDescription ?? '',
    location: product.location ?? '',
    partNumber: product.partNumber ?? '',
    imageUrl: images[0] ?? '',
    vehicleFitmentLabel: parseVehicleFitmentPDP({
      vehicleFit: isFitKnown && fields.isVehicleFit,
      vehicleDescription: vehicleId,
      vehicleSpecific: isFitKnown && isVehicleSpecific,
      hasOpenQuestion,
    }),
    description: product.marketingCopy ?? '',
    features: product.featuresAndBenefits ?? [],
    images,
    // The vehicle catalogue writes "Non-App".
    recordType: product.recordType.toLowerCase().replace('-', ''),
    brandName: product.brandName ?? '',
    videos: normalizeVideoResponse(diyVideoResponse),
    redirectURL: productResponse.redirectURL,
    cmsContentPath: product.cmsContentPath,
    bonusRewardsEligible: product.bonusRewardEligible,
    bonusRewardsAmount: product.bonusRewardAmount,
    bonusRewardStartDate: product.bonusRewardStartDate,
    bonusRewardEndDate: product.bonusRewardEndDate,
    bonusRewardLegal: product.bonusRewardLegal,
    bonusRewardLimit: product.bonusRewardLimit,
    bonusRewardCopy: product.bonusRewardCopy,
  };
}
