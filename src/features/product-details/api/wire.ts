import type { BonusRewardFields } from '@/features/catalogue/api/wire';

interface ProductReplyFields extends BonusRewardFields {
  itemId: string;
  ecommProductId?: string;
  itemDescription?: string;
  location?: string;
  partNumber?: string;
  itemMediaUrl?: { enlargedItemImageUrls?: string[] };
  marketingCopy?: string;
  featuresAndBenefits?: string[];
  recordType: string;
  brandName?: string;
  cmsContentPath?: string;
}

/** The product as product discovery sends it. */
export interface DiscoveryProductReply extends ProductReplyFields {
  categoryId?: string;
  techNote?: string;
  applicationNotes?: string[];
  vehicleFitFlag?: boolean;
  vehicleSpecificFlag?: boolean;
  itemWeight?: string;
  originalPartTypeId?: string;
  taxonomyUrl?: string;
}

/** The product as the vehicle catalogue sends it. */
export interface AcesProductReply extends ProductReplyFields {
  productAttributes: { name: string; value: string }[];
  displayNotes?: string[];
  vehicleFit?: string;
  vehicleFitment?: string;
  taxonomyPath?: string;
}

export type ProductReply = DiscoveryProductReply | AcesProductReply;

export interface ProductDetailsReply {
  pdpResults?: { products?: ProductReply[] };
  redirectURL?: string;
}

/** Some services send a video as a `ProductVideo`, others in this form. */
export interface VideoReply {
  videoURL?: string;
  title?: string;
  description?: string;
  thumbnailURL?: string;
}

export interface RelatedPartsReply {
  affinityRelatedProducts?: RelatedPart[];
}

/** A part that belongs to the same job. */
export interface RelatedPart {
  skuId: string;
  productId?: string;
  originalPartTypeId?: string;
  productName?: string;
  partNumber?: string;
  productDescription?: string;
  productImageUrl?: string;
  seoUrl?: string;
}
