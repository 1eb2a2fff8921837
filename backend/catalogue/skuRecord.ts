/*
 * Builds the price and availability record of one part from its product data, its deals and its
 * fulfillment options. The deals are looked up once in dealInfo, and that result supplies both the
 * badge flag and the count and label next to the prices. The lowest price is the sale price if
 * there is one, otherwise the normal price.
 */
import { dealsFor } from '../deals/dealReplies';
import type { Product, Store, Vehicle, World } from '../world/types';
import { fulfillmentOptions } from './fulfillmentOptions';
import { warrantyText } from './warrantyText';

export const dealInfo = (product: Product, world: World, store?: Store, vehicle?: Vehicle) => {
  // Only the number of deals is needed here. 0 gives an empty label, 1 gives "1 Deal Available"
  // and 3 gives "3 Deals Available".
  const { length } = dealsFor(product, world, { store, vehicle });
  return {
    dealsAvailableQty: length,
    dealConfigurableLabel: length > 0 ? `${length} ${length === 1 ? 'Deal' : 'Deals'} Available` : '',
  };
};

/** The price of a part, and the ways to get it. */
export const skuRecord = (product: Product, world: World, store?: Store, vehicle?: Vehicle) => {
  const deals = dealInfo(product, world, store, vehicle);
  return {
    warranty: warrantyText(product.warrantyMonths),
    catalogVehicleId: vehicle?.catalogVehicleId,
    availabilityInfoVO: { skuId: product.sku },
    kVBadgesFlagVO: { dealAvailable: deals.dealsAvailableQty > 0 },
    skuPricingAndAvailability: {
      skuId: product.sku,
      productId: product.productId,
      retailPrice: product.price,
      // Missing without a discount. The app would take 0 for a price.
      discountedPrice: product.salePrice,
      lowestPrice: product.salePrice ?? product.price,
      configurableSku: product.shelf.partType.isMadeToOrder ?? false,
      corePrice: product.core,
      categoryId: product.shelf.id,
      brandName: product.brand,
      ...deals,
      skuAvailabilityInfo: { fulfillmentOptions: fulfillmentOptions(product, store) },
    },
  };
};
