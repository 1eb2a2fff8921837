import { findProduct } from '../world/catalogue/products';
import { deliveryTypes } from '../world/deliveryTypes';
import { sum, toCents, toDollars } from '../world/money';
import type { ShoppingData, CartLine, LinePrice, OrderPrice, World } from '../world/types';
import { discountsOf, unitCents, type Discount } from './discounts';
import {
  FREIGHT,
  GROUND,
  NEXT_DAY,
  SAME_DAY,
  shipmentsOf,
  type CartShipment,
  type ShippingMethod,
} from './shipments';

/** The shop collects tax only in states where it has stores. */
const taxRates: Record<string, number> = { NE: 0.07, IA: 0.07, CO: 0.0881, AZ: 0.086, TX: 0.0825 };

/** In cents, for each battery. */
const batteryFees: Record<string, number> = { NE: 200, IA: 200, TX: 300, AZ: 200 };

/** In cents. `freeFrom` is the price of the merchandise from which shipping is free. */
const shippingFees: Record<ShippingMethod, { fee: number; freeFrom: number }> = {
  [SAME_DAY]: { fee: 749, freeFrom: Infinity },
  [NEXT_DAY]: { fee: 999, freeFrom: 3500 },
  [GROUND]: { fee: 599, freeFrom: 3500 },
  [FREIGHT]: { fee: 8999, freeFrom: Infinity },
};

const priceLine = (line: CartLine): LinePrice => {
  const { price, core } = findProduct(line.sku)!;
  const [list, today] = [toCents(price), unitCents(line)];
  return {
    unitPrice: toDollars(today),
    retailPrice: toDollars(list * line.quantity),
    discountPrice: toDollars((list - today) * line.quantity),
    coreUnitPrice: core,
    corePrice: toDollars(toCents(core) * line.quantity),
  };
};

/** The shipping fee for merchandise of this price, in cents. */
export const shippingFee = (method: ShippingMethod, merchandise: number) => {
  const { fee, freeFrom } = shippingFees[method];
  return merchandise >= freeFrom ? 0 : fee;
};

export interface PricedCart {
  /** By line id. */
  lines: Map<string, LinePrice>;
  discounts: Discount[];
  shipments: (CartShipment & { shippingPrice: number })[];
  price: OrderPrice;
  /** The price of some of the shipments, such as those of one order. */
  priceOf: (shipments: Pick<PricedCart['shipments'][number], 'lines' | 'shippingPrice'>[]) => OrderPrice;
  /** The price of the merchandise that is shipped, in cents. Shipping fees depend on it. */
  shippedMerchandise: number;
}

/** The price of the cart. All screens and payments use it, and a placed order stores it. */
export const priceCart = (shoppingData: ShoppingData, world: World): PricedCart => {
  const { cart, checkout, storeNumber } = shoppingData;
  const lines = new Map(cart.map((line) => [line.id, priceLine(line)]));
  const discounts = discountsOf(shoppingData, world);

  const storeState = world.stores.find((store) => store.storeNumber === storeNumber)?.state;
  const stateOf = ({ fulfillmentTypeId }: CartLine) =>
    (fulfillmentTypeId === deliveryTypes.pickup ? storeState : checkout?.shippingAddress?.state) ?? '';
  const merchandise = (line: CartLine) =>
    unitCents(line) * line.quantity - sum(discounts.map(({ off }) => off.get(line.id) ?? 0));

  const shippedLines = cart.filter((line) => line.fulfillmentTypeId !== deliveryTypes.pickup);
  const shippedMerchandise = sum(shippedLines.map(merchandise));
  const shipments = shipmentsOf(shoppingData, world).map((shipment) => ({
    ...shipment,
    shippingPrice: toDollars(shipment.method ? shippingFee(shipment.method, shippedMerchandise) : 0),
  }));
  // Without an address yet, the fee is that of the store's state, so that the cart can show it at once.
  const batteryFeeOf = (line: CartLine) =>
    findProduct(line.sku)!.shelf.name === 'Batteries'
      ? (batteryFees[stateOf(line) || (storeState ?? '')] ?? 0) * line.quantity
      : 0;

  const total = (amounts: number[]) => sum(amounts.map(toCents));
  const priceOf = (someShipments: Parameters<PricedCart['priceOf']>[0]): OrderPrice => {
    const parts = someShipments.flatMap((shipment) => shipment.lines);
    const prices = parts.map(({ id }) => lines.get(id)!);
    const subTotal = total(prices.map(({ retailPrice }) => retailPrice));
    const savings = total(prices.map(({ discountPrice }) => discountPrice));
    const promotions = sum(discounts.flatMap(({ off }) => parts.map(({ id }) => off.get(id) ?? 0)));
    const core = total(prices.map(({ corePrice }) => corePrice));
    const batteryFee = sum(parts.map(batteryFeeOf));
    const shipping = total(someShipments.map(({ shippingPrice }) => shippingPrice));
    const tax = sum(parts.map((line) => Math.round(merchandise(line) * (taxRates[stateOf(line)] ?? 0))));
    const items = subTotal - savings - promotions + core + batteryFee;
    return {
      subTotal: toDollars(subTotal),
      savingsPrice: toDollars(savings),
      promotionsPrice: toDollars(promotions),
      corePrice: toDollars(core),
      stateAuthFees: batteryFee > 0 ? { 'STATE BATTERY SALES FEE': toDollars(batteryFee) } : {},
      itemTotalPrice: toDollars(items),
      shippingPrice: toDollars(shipping),
      taxPrice: toDollars(tax),
      totalPrice: toDollars(items + shipping + tax),
    };
  };
  return { lines, discounts, shipments, shippedMerchandise, price: priceOf(shipments), priceOf };
};
