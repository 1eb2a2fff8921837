import type { SkuFulfillmentOption, VehicleFitment } from '@/features/fulfillment/state/fulfillmentRecords';

export interface ProductVideo {
  id?: string;
  title: string;
  description: string;
  asset: { thumbnailUrl: string; dashUrl: string; hlsUrl: string };
}

/** The data of the product page, from either back end. */
export interface ProductDetails {
  categoryId?: string;
  skuNumber: string;
  /** The id that cart requests need. */
  parentProductId: string;
  catalogVehicleId: string;
  /** Another id than the `id` of a `Product`. To tell products apart, compare `skuNumber`. */
  id?: string;
  name: string;
  price: string;
  strikethroughPrice: string;
  location: string;
  partNumber: string;
  imageUrl: string;
  vehicleFitmentLabel: VehicleFitment;
  note: string;
  warranty?: string;
  corePrice: string;
  application: string;
  isVehicleFit: boolean;
  description: string;
  features: string[];
  images: string[];
  /** Only the vehicle catalogue has them. */
  specifications: { key: string; value: string }[];
  weight: string;
  rebate: string;
  hasDeal?: boolean;
  dealsAvailableQty?: number;
  dealConfigurableLabel?: string;
  recordType: string;
  fulfillmentOptions: SkuFulfillmentOption[];
  nddAvailable: boolean;
  fulfillmentOptionsAnalyticsData: Record<string, unknown>;
  availabilityInfoVO?: { skuId: string };
  originalPartTypeId?: string;
  brandName: string;
  discountPrice: string;
  videos: ProductVideo[];
  /** The new address of a page that has moved. */
  redirectURL?: string;
  configurableSku?: boolean;
  cmsContentPath?: string;
  taxonomyUrl?: string;
  bonusRewardsEligible?: boolean;
  bonusRewardsAmount?: number;
  bonusRewardStartDate?: string;
  bonusRewardEndDate?: string;
  bonusRewardLegal?: string;
  bonusRewardLimit?: string;
  bonusRewardCopy?: string;
}
