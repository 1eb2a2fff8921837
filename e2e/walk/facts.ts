import type { Page } from '@playwright/test';
import { countItems } from '../../backend/cart/changeCart';
import { checkoutOf } from '../../backend/cart/checkout';
import { payWithBalances } from '../../backend/cart/payments';
import { priceCart } from '../../backend/cart/priceCart';
import { deliveryDay } from '../../backend/catalogue/deliveryDay';
import { findProduct } from '../../backend/world/catalogue/products';
import { deliveryTypes } from '../../backend/world/deliveryTypes';
import { rewardsStatus } from '../../backend/world/rewards';
import { stores } from '../../backend/world/stores';
import type { Address, Belongings, CartLine, Customer, Order, Store, World } from '../../backend/world/types';
import { findVehicle } from '../../backend/world/vehicles/vehicles';
import { look } from './screen';

interface OrderFacts {
  total: string;
  /** The street that it is sent to. */
  parcel: string;
  /** The store where it is picked up. */
  pickup: string;
  parts: string;
  /** When the parcels arrive. */
  days: string;
}

/** What both a screen and the back end can tell, in the same words. */
export interface Facts extends OrderFacts {
  badge: string;
  lines: string;
  subtotal: string;
  saved: string;
  store: string;
  balance: string;
  vehicle: string;
}

const list = (texts: string[]) => texts.toSorted().join('; ');

/** What the customer reads. Missing is what this screen doesn't tell. */
export async function readScreen(page: Page): Promise<Partial<Facts>> {
  const things = await look(page);
  /** The first group of each name that fits. */
  const find = (name: RegExp) => things.flatMap((thing) => name.exec(thing.name)?.[1] ?? []);
  const read = (testId: string) => things.find((thing) => thing.testId === testId)?.name;
  const quantities = things.filter(({ name }) => name === 'Enter Quantity');
  const change = things.findIndex(({ name, role }) => name === 'Change' && /^(a|link)$/.test(role));
  const bar = /^\d{4} \S+ \S+/.exec(things[change - 1]?.name ?? '') ?? [];
  const vehicles = new Set([...bar, ...find(/^(?:Fits|Does not fit) your (\d{4} \S+ \S+)/i)]);
  const isPayment = things.some(({ name }) => name === 'Change Billing Address');
  // The cart, the stock of each part and the page of the store name it. Where one is chosen, there are others, too.
  const isChoosing = things.some(({ name }) => /^(Select A Store|Set Store)$/.test(name));
  const named = stores.filter(({ address1 }) =>
    things.some(({ name }) => /(?<=^|[:|] )\d.*$/.exec(name)?.[0] === address1),
  );
  return {
    badge: find(/^Cart, (\d+) item/)[0],
    store:
      isChoosing || isPayment || named.length === 0 ? undefined : list(named.map(({ address1 }) => address1)),
    vehicle: vehicles.size > 0 ? list([...vehicles]) : undefined,
    balance: find(/^Welcome .* Balance is \$([\d.]+)$/)[0],
    ...(read('cart-subtotal') && {
      lines: list(
        find(/^Removes (.*) from cart$/).map((title, line) => `${title} quantity ${quantities[line]?.value}`),
      ),
      subtotal: read('cart-subtotal'),
      saved: find(/^Saved for later (\d+)/)[0],
    }),
    ...(isPayment && {
      total: find(/^(\d+ dollars \d+) cents$/)
        .at(-1)
        ?.replace(' dollars ', '.'),
      parcel: read('STH-delivery-address-address-row') ?? '',
      pickup: read('BOPUS-delivery-address-address-row') ?? '',
      parts: list(find(/^(.* quantity \d+)$/)),
      days: list(find(/^(Arriving .*)/)),
    }),
  };
}

interface Shipment {
  lines: CartLine[];
  deliveryDay?: string;
}

const isPickedUp = ({ lines }: Shipment) => lines[0]?.fulfillmentTypeId === deliveryTypes.pickup;

/** "Arriving Tue, Mar 5" */
const writeArrival = ({ deliveryDay: day = '' }: Shipment) => {
  const format = { weekday: 'short', month: 'short', day: 'numeric', timeZone: 'UTC' } as const;
  return `Arriving ${new Date(day).toLocaleDateString('en-US', format)}`;
};

function describeOrder(
  shipments: Shipment[],
  total: number,
  store?: Pick<Store, 'address1'>,
  address?: Address,
): OrderFacts {
  const lines = shipments.flatMap((shipment) => shipment.lines);
  const parcels = shipments.filter((shipment) => !isPickedUp(shipment));
  return {
    total: total.toFixed(2),
    parcel: parcels.length > 0 ? `${address?.address1} ${address?.address2}`.trim() : '',
    pickup: (shipments.some(isPickedUp) && store?.address1) || '',
    parts: list(lines.map(({ sku, quantity }) => `${findProduct(sku)!.title} quantity ${quantity}`)),
    days: list(parcels.map(writeArrival)),
  };
}

/** The same as the back end has it. */
export function readBooks(belongings: Belongings, world: World, customer?: Customer): Facts {
  const { garage, preferredVehicleId, savedItems, storeNumber } = belongings;
  const store = world.stores.find((one) => one.storeNumber === storeNumber);
  const own = garage.find(({ vehicleId }) => vehicleId === preferredVehicleId);
  const vehicle = findVehicle(own?.catalogVehicleId);
  const priced = priceCart(belongings, world);
  const checkout = checkoutOf(belongings, world);
  const { left } = payWithBalances(priced, checkout, world, customer?.rewards);
  const shipments = priced.shipments.map(({ lines, type }) => ({
    lines,
    deliveryDay: deliveryDay(lines, type, store),
  }));
  const order = describeOrder(shipments, left, store, checkout.shippingAddress);
  return {
    ...order,
    lines: order.parts,
    subtotal: `$${priced.price.itemTotalPrice.toFixed(2)}`,
    badge: String(countItems(belongings)),
    saved: String(savedItems.length),
    store: store?.address1 ?? '',
    vehicle: vehicle ? `${vehicle.year} ${vehicle.make} ${vehicle.model}` : '',
    balance: customer?.rewards ? rewardsStatus(customer.rewards).balance.toFixed(2) : '',
  };
}

/** What was placed by one press. Gift cards and rewards are no part of the total that the customer sees. */
export function describePurchase(orders: Order[], world: World): OrderFacts {
  const payments = orders.flatMap((order) => order.payments);
  const paid = payments.filter(({ method }) => !/GIFT|MERCH|LOYALTY/.test(method));
  const total = paid.reduce((sum, { amount }) => sum + amount, 0);
  const store = world.stores.find(({ storeNumber }) => orders.some((one) => one.storeNumber === storeNumber));
  const address = orders.find((order) => order.shippingAddress)?.shippingAddress;
  return describeOrder(
    orders.flatMap(({ shipments }) => shipments),
    total,
    store,
    address,
  );
}

export const findDifferences = <Some extends Partial<Facts>>(shown: Partial<Facts>, held: Some) =>
  (Object.keys(held) as (keyof Some & keyof Facts)[])
    .filter((name) => shown[name] !== undefined && shown[name] !== held[name])
    .map((name) => `${name}: shown “${shown[name]}”, held “${held[name]}”`);
