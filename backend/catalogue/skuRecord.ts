import type { Product, Store, Vehicle, World } from '../world/types';
import { fulfillmentOptions } from './fulfillmentOptions';
import { warrantyText } from './warrantyText';

/** The deals that begin with this part. */
export const dealsFor = ({ sku }: Product, { deals }: World) =>
  deals.filter(({ slots }) => slots[0]!.skus.includes(sku));

export const dealInfo = (product: Product, world: World) => {
  const { length } = dealsFor(product, world);
  return {
    dealsAvailableQty: length,
    dealConfigurableLabel: length > 0 ? `${length} ${length === 1 ? 'Deal' : 'Deals'} Available` : '',
  };
};

/** What a part costs, and how it can be had. */
export const skuRecord = (product: Product, world: World, store?: Store, vehicle?: Vehicle) => ({
  warranty: warrantyText(product.warrantyMonths),
  catalogVehicleId: vehicle?.catalogVehicleId,
  availabilityInfoVO: { skuId: product.sku },
  kVBadgesFlagVO: { dealAvailable: dealsFor(product, world).length > 0 },
  skuPricingAndAvailability: {
    skuId: product.sku,
    productId: product.productId,
    retailPrice: product.price,
    // Left out when there is none: the app takes 0 for a price.
    discountedPrice: product.salePrice,
    lowestPrice: product.salePrice ?? product.price,
    configurableSku: product.shelf.partType.isMadeToOrder ?? false,
    corePrice: product.core,
    categoryId: product.shelf.id,
    brandName: product.brand,
    ...dealInfo(product, world),
    skuAvailabilityInfo: { fulfillmentOptions: fulfillmentOptions(product, store) },
  },
});
