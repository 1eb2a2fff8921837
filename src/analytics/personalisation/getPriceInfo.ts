/** What the back end says of an item's price. */
export interface SkuPricing {
  skuId: string;
  /** Made to order, so that its price depends on what is chosen. */
  configurableSku?: boolean;
  lowestPrice?: number | null;
  discountedPrice?: number | null;
  retailPrice?: number | null;
}

export interface SkuPrices {
  currentPrice: string;
  /** Empty without a discount. */
  strikethroughPrice: string;
}

const toText = (price?: number | null) => String(price ?? '');

export function getPriceInfo(details?: { skuPricingAndAvailability: SkuPricing }): SkuPrices {
  if (!details) return { currentPrice: '', strikethroughPrice: '' };
  const { configurableSku, lowestPrice, discountedPrice, retailPrice } = details.skuPricingAndAvailability;
  return {
    currentPrice: toText(configurableSku ? lowestPrice : (discountedPrice ?? retailPrice)),
    strikethroughPrice: discountedPrice ? toText(retailPrice) : '',
  };
}
