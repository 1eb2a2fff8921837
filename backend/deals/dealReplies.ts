import { currentPrice } from '../catalogue/facets';
import { availableQuantity } from '../catalogue/fulfillmentOptions';
import { productPictures } from '../catalogue/pictureAddresses';
import type { Origins } from '../server/origins';
import { isSureToFit } from '../world/catalogue/fitment';
import { findProduct } from '../world/catalogue/products';
import { deliveryTypes, type DeliveryType } from '../world/deliveryTypes';
import type { Deal, DealSlot, Product, Store, Vehicle, World } from '../world/types';

/** The ways in which the parts of a deal can be delivered together. */
export const dealTypes = [deliveryTypes.pickup, deliveryTypes.home];

/** The vehicle and the store that a deal must suit. */
interface Shopper {
  vehicle?: Vehicle;
  store?: Store;
}

/** The same, with the way of delivery. */
export interface DealRequest extends Shopper {
  type: DeliveryType;
}

/** The parts of a slot that fit the vehicle and are in stock. */
const skusFor = ({ skus, quantity }: DealSlot, { type, vehicle, store }: DealRequest) =>
  skus.filter((sku) => {
    const product = findProduct(sku)!;
    return (!vehicle || isSureToFit(product, vehicle)) && availableQuantity(product, store, type) >= quantity;
  });

/**
 * Whether each slot has an available part. In the first slot, it must be the part whose page the customer came from.
 */
export const isAvailable = ({ slots }: Deal, request: DealRequest, sku: string) =>
  slots.every((slot, index) => {
    const skus = skusFor(slot, request);
    return index === 0 ? skus.includes(sku) : skus.length > 0;
  });

/** The deals that have this part in their first slot and are available to the shopper. */
export const dealsFor = ({ sku }: Product, { deals }: World, shopper: Shopper) =>
  deals.filter(
    (deal) =>
      deal.slots[0]!.skus.includes(sku) &&
      dealTypes.some((type) => isAvailable(deal, { type, ...shopper }, sku)),
  );

export const toDealReply = ({ id, name, description, expirationDay }: Deal) => ({
  id,
  name,
  description,
  expirationDate: expirationDay,
});

/** The parts of a deal, slot by slot. The part that the customer came from is the first of its slot. */
export const toDetailsReply = ({ id, description, slots }: Deal, request: DealRequest, sku: string) => ({
  deals: { [id]: { id, description, constraints: slots.map((slot) => slot.id) } },
  constraints: Object.fromEntries(
    slots.map((slot) => {
      const skus = skusFor(slot, request).toSorted((one, other) => +(other === sku) - +(one === sku));
      return [slot.id, { id: slot.id, skus, minQty: slot.quantity }];
    }),
  ),
});

/**
 * In these replies, 0 means that a part has no discount, and a discount as high as the price means that it is free.
 */
const discountPrice = (price: number, dealPrice = price) => {
  if (dealPrice === 0) return price;
  return dealPrice < price ? dealPrice : 0;
};

export const toSkuReply = ({ slots }: Deal, sku: string, origins: Origins) => {
  const product = findProduct(sku)!;
  const price = currentPrice(product);
  return {
    id: sku,
    productId: product.productId,
    productBrandName: product.brand,
    originalPartType: product.shelf.id,
    productTotalPrice: price,
    discountPrice: discountPrice(price, slots.find(({ skus }) => skus.includes(sku))?.price),
    productImageUrl: productPictures(product, origins)[0],
    description: product.title,
    productPartNumber: product.partNumber,
    locationFilter: product.position,
  };
};
