/*
 * Expresses what the page shows and what the back end holds as the same set of strings, so that
 * comparing them is plain string equality. The screen side matches element names against patterns
 * and leaves a fact undefined if the page doesn't show it. The back-end side works from the
 * current cart or from placed orders, and both go through describeOrder, so they are worded alike.
 * The comparison skips undefined screen facts, but an empty string is a real value and does count.
 */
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
import type {
  Address,
  ShoppingData,
  CartLine,
  Customer,
  Order,
  Store,
  World,
} from '../../backend/world/types';
import { findVehicle } from '../../backend/world/vehicles/vehicles';
import { readElements } from './screen';

interface OrderFacts {
  total: string;
  /** The street of the delivery. */
  deliveryAddress: string;
  /** The street of the store that has the parts to pick up. */
  pickupAddress: string;
  parts: string;
  arrivalDays: string;
}

/** Facts that the screen shows and the back end knows, as the same texts, so that they can be compared. */
export interface Facts extends OrderFacts {
  /** The number on the cart button. */
  cartBadge: string;
  cartLines: string;
  subtotal: string;
  /** How many parts are saved for later. */
  savedCount: string;
  store: string;
  rewardsBalance: string;
  vehicle: string;
}

/**
 * Sorting makes the order of lines or shipments irrelevant to the comparison, while duplicates
 * stay and still count. toSorted copies, so the caller's array keeps its order.
 */
const sortAndJoin = (texts: string[]) => texts.toSorted().join('; ');

/** Reads the facts from the screen. Facts that it doesn't show are undefined. */
export async function readScreen(page: Page): Promise<Partial<Facts>> {
  const elements = await readElements(page);
  /** Returns the first capture group of each match. */
  const match = (pattern: RegExp) => elements.flatMap(({ name }) => pattern.exec(name)?.[1] ?? []);
  const readText = (testId: string) => elements.find((element) => element.testId === testId)?.name;
  // Paired by index with the “Removes … from cart” elements below, so the page must have one
  // quantity field per cart line, in the same order.
  const quantities = elements.filter(({ name }) => name === 'Enter Quantity');
  const changeLink = elements.findIndex(({ name, role }) => name === 'Change' && /^(a|link)$/.test(role));
  // The vehicle is the element just before the first “Change” link. Without such a link the index
  // is -1, the lookup gives undefined, and no vehicle is read. The pattern has no capture group,
  // so spreading the match adds one text: “2019 Ford Focus SE” gives “2019 Ford Focus”.
  const vehicleInBar = /^\d{4} \S+ \S+/.exec(elements[changeLink - 1]?.name ?? '') ?? [];
  // Mentions that agree collapse into one. If the page names two different vehicles, both are
  // joined into one text, which then can't equal the single vehicle of the back end.
  const vehicles = new Set([...vehicleInBar, ...match(/^(?:Fits|Does not fit) your (\d{4} \S+ \S+)/i)]);
  const isPayment = elements.some(({ name }) => name === 'Change Billing Address');
  // A list to choose a store from doesn't tell which one is the customer's.
  const isStoreList = elements.some(({ name }) => /^(Select A Store|Set Store)$/.test(name));
  // Takes the text from a digit at the start, or after “: ” or “| ”, to the end of the name:
  // “Store: 12 Main St” gives “12 Main St”. It must equal the whole address, so a name with more
  // text behind the street doesn't count.
  const shownStores = stores.filter(({ address1 }) =>
    elements.some(({ name }) => /(?<=^|[:|] )\d.*$/.exec(name)?.[0] === address1),
  );
  // Spreading a falsy value adds no keys, so cart facts exist only beside a subtotal and order
  // facts only on the payment page. There, a missing address row becomes an empty string, which is
  // compared, unlike undefined. The last amount on the page is the total: “45 dollars 10 cents”
  // becomes “45.10”.
  return {
    cartBadge: match(/^Cart, (\d+) item/)[0],
    store:
      isStoreList || isPayment || shownStores.length === 0
        ? undefined
        : sortAndJoin(shownStores.map(({ address1 }) => address1)),
    vehicle: vehicles.size > 0 ? sortAndJoin([...vehicles]) : undefined,
    rewardsBalance: match(/^Welcome .* Balance is \$([\d.]+)$/)[0],
    ...(readText('cart-subtotal') && {
      cartLines: sortAndJoin(
        match(/^Removes (.*) from cart$/).map(
          (title, index) => `${title} quantity ${quantities[index]?.value}`,
        ),
      ),
      subtotal: readText('cart-subtotal'),
      savedCount: match(/^Saved for later (\d+)/)[0],
    }),
    ...(isPayment && {
      total: match(/^(\d+ dollars \d+) cents$/)
        .at(-1)
        ?.replace(' dollars ', '.'),
      deliveryAddress: readText('STH-delivery-address-address-row') ?? '',
      pickupAddress: readText('BOPUS-delivery-address-address-row') ?? '',
      parts: sortAndJoin(match(/^(.* quantity \d+)$/)),
      arrivalDays: sortAndJoin(match(/^(Arriving .*)/)),
    }),
  };
}

interface Shipment {
  lines: CartLine[];
  deliveryDay?: string;
}

/**
 * The first line decides for the whole shipment, so its lines must share one type. A shipment
 * without lines counts as a delivery.
 */
const isPickedUp = ({ lines }: Shipment) => lines[0]?.fulfillmentTypeId === deliveryTypes.pickup;

/** "Arriving Tue, Mar 5" */
const formatArrival = ({ deliveryDay: day = '' }: Shipment) => {
  // A date without a time is parsed as midnight UTC. In the local zone, a machine west of
  // Greenwich would print Mar 5 as Mar 4.
  const format = { weekday: 'short', month: 'short', day: 'numeric', timeZone: 'UTC' } as const;
  return `Arriving ${new Date(day).toLocaleDateString('en-US', format)}`;
};

/**
 * Parts come from all shipments, but arrival days and the delivery address only from those that
 * aren't picked up. The caller must already have subtracted from the total what balances have
 * paid.
 */
function describeOrder(
  shipments: Shipment[],
  total: number,
  store?: Pick<Store, 'address1'>,
  address?: Address,
): OrderFacts {
  const lines = shipments.flatMap((shipment) => shipment.lines);
  const deliveries = shipments.filter((shipment) => !isPickedUp(shipment));
  return {
    total: total.toFixed(2),
    deliveryAddress: deliveries.length > 0 ? `${address?.address1} ${address?.address2}`.trim() : '',
    pickupAddress: (shipments.some(isPickedUp) && store?.address1) || '',
    parts: sortAndJoin(lines.map(({ sku, quantity }) => `${findProduct(sku)!.title} quantity ${quantity}`)),
    arrivalDays: sortAndJoin(deliveries.map(formatArrival)),
  };
}

/** Reads the same facts from the back end. */
export function readBackEnd(shoppingData: ShoppingData, world: World, customer?: Customer): Facts {
  const { garage, preferredVehicleId, savedItems, storeNumber } = shoppingData;
  const store = world.stores.find((one) => one.storeNumber === storeNumber);
  // The preferred id points to an entry of the garage, and that entry's catalogVehicleId leads to
  // the year, make and model.
  const preferredVehicle = garage.find(({ vehicleId }) => vehicleId === preferredVehicleId);
  const vehicle = findVehicle(preferredVehicle?.catalogVehicleId);
  const priced = priceCart(shoppingData, world);
  const checkout = checkoutOf(shoppingData, world);
  const { left } = payWithBalances(priced, checkout, world, customer?.rewards);
  // Shipments of a cart get their delivery day here, whereas those of placed orders are passed to
  // describeOrder as they are.
  const shipments = priced.shipments.map(({ lines, type }) => ({
    lines,
    deliveryDay: deliveryDay(lines, type, store),
  }));
  const order = describeOrder(shipments, left, store, checkout.shippingAddress);
  // A missing store, vehicle or rewards account becomes an empty string, so a screen that still
  // shows one is reported as a difference.
  return {
    ...order,
    cartLines: order.parts,
    subtotal: `$${priced.price.itemTotalPrice.toFixed(2)}`,
    cartBadge: String(countItems(shoppingData)),
    savedCount: String(savedItems.length),
    store: store?.address1 ?? '',
    vehicle: vehicle ? `${vehicle.year} ${vehicle.make} ${vehicle.model}` : '',
    rewardsBalance: customer?.rewards ? rewardsStatus(customer.rewards).balance.toFixed(2) : '',
  };
}

/** The facts of all orders of a purchase. As on the screen, the total excludes what gift cards and rewards have paid. */
export function describePurchase(orders: Order[], world: World): OrderFacts {
  const payments = orders.flatMap((order) => order.payments);
  // A purchase of 30.00 with 10.00 from a gift card and 20.00 by VISA gives 20.00. If balances
  // cover everything, the sum starts and ends at 0, which gives “0.00”.
  const paid = payments.filter(({ method }) => !/GIFT|MERCH|LOYALTY/.test(method));
  const total = paid.reduce((sum, { amount }) => sum + amount, 0);
  const store = world.stores.find(({ storeNumber }) => orders.some((one) => one.storeNumber === storeNumber));
  // An order may lack a shipping address, so the first one found stands for the whole purchase.
  const address = orders.find((order) => order.shippingAddress)?.shippingAddress;
  return describeOrder(
    orders.flatMap(({ shipments }) => shipments),
    total,
    store,
    address,
  );
}

/** Compares the facts that the screen shows with those of the back end. */
export const findDifferences = <Known extends Partial<Facts>>(screen: Partial<Facts>, backEnd: Known) =>
  (Object.keys(backEnd) as (keyof Known & keyof Facts)[])
    .filter((name) => screen[name] !== undefined && screen[name] !== backEnd[name])
    .map((name) => `${name}: “${screen[name]}” on the screen, “${backEnd[name]}” in the back end`);
