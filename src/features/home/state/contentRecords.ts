/** Editorial content from the content management system. Any field may be missing. */

/** An entry of a content type, with the entries that it refers to. */
export type CSContentEntry = Record<string, unknown>;

interface ContentImage {
  image_url?: string;
  alt_text?: string;
}

export interface BannerEntry {
  link?: string;
  image?: ContentImage;
  /** The name of an aspect ratio. */
  asset_size?: string;
}

export interface CarouselEntry {
  carousel_content?: { link?: string; image?: ContentImage }[];
}

export interface FeaturedContentEntry {
  feature_content?: { link?: string; image?: ContentImage; label?: string }[];
}

interface Switch {
  enable?: boolean;
}

/** A block of Home. Its kind depends on which field is set. */
export interface ModularBlock {
  banner_app?: { banner_app?: BannerEntry[] };
  carousel_app?: { carousel_app?: CarouselEntry[] };
  my_store?: Switch;
  my_garage?: Switch;
  rewards_signin?: Switch;
  store_savings?: Switch;
  feature_content_app?: { feature_content_app?: FeaturedContentEntry[] };
  product_recommendation?: Switch;
  feedback_button?: Switch;
}

export interface PromoEntry {
  ad?: { text_content?: string }[];
}
