import { countItems } from '../../backend/cart/changeCart';
import { checkoutOf } from '../../backend/cart/checkout';
import { payWithBalances } from '../../backend/cart/payments';
import { priceCart } from '../../backend/cart/priceCart';
import { deliveryDay } from '../../backend/catalogue/deliveryDay';
import { findProduct } from '../../backend/world/catalogue/products';
import { deliveryTypes } from '../../backend/world/deliveryTypes';
import { rewardsPlan, rewardsStatus } from '../../backend/world/rewards';
import { stores } from '../../backend/world/stores';
import type {
  Address,
  CartLine,
  Customer,
  GarageVehicle,
  Order,
  ShoppingData,
  Store,
  World,
} from '../../backend/world/types';
import { findVehicle } from '../../backend/world/vehicles/vehicles';
import type { Screen } from './screen';

interface Shipment {
  lines: CartLine[];
  deliveryDay?: string;
}

/** An open order, or a placed one. */
interface Purchase {
  shipments: Shipment[];
  /** Excludes what gift cards and rewards pay, as on the screen. */
  total: number;
  store?: Store;
  address?: Address;
}

/** The open order of a customer, and everything else that the screens show of them. */
interface CustomerData extends Purchase {
  shoppingData: ShoppingData;
  subtotal: number;
  rewards?: ReturnType<typeof rewardsStatus>;
  lastOrder?: Order;
}

/** The requests that read the data of the comparisons. */
export const sources = {
  cart: /\/order\/v4\/details$/,
  openOrder: /\/order\/v4\/details\?/,
  customer: /\/page\/header$/,
  garage: /\/currentUser\/vehicles$/,
  orders: /\/currentUser\/orders/,
  rewards: /\/currentUser\/rewards/,
};
export type Source = keyof typeof sources;

interface Comparison<Data> {
  source: Source;
  /** Returns undefined if the screen doesn't show this. */
  onScreen: (screen: Screen) => string | undefined;
  inBackEnd: (data: Data) => string;
}

const sortAndJoin = (texts: string[]) => texts.toSorted().join('; ');
/** For a fact that a screen may show in several places. */
const joinUnique = (texts: string[]) => (texts.length > 0 ? sortAndJoin([...new Set(texts)]) : undefined);
const formatDollars = (amount = 0) => `$${amount.toFixed(2)}`;

const VEHICLE = /\b((?:19|20)\d\d \S+ \S+)/;
const describeVehicle = (garageVehicle?: GarageVehicle) => {
  const vehicle = findVehicle(garageVehicle?.catalogVehicleId);
  return vehicle ? `${vehicle.year} ${vehicle.make} ${vehicle.model}` : 'No Vehicle';
};

const isPickedUp = ({ lines }: Shipment) => lines[0]?.fulfillmentTypeId === deliveryTypes.pickup;
const getDeliveries = ({ shipments }: Purchase) => shipments.filter((shipment) => !isPickedUp(shipment));
const describeParts = ({ shipments }: Purchase) => {
  const lines = shipments.flatMap((shipment) => shipment.lines);
  return sortAndJoin(lines.map(({ sku, quantity }) => `${findProduct(sku)!.title} quantity ${quantity}`));
};

/** "Arriving Tue, Mar 5" */
const formatArrival = ({ deliveryDay: day = '' }: Shipment) => {
  const format = { weekday: 'short', month: 'short', day: 'numeric', timeZone: 'UTC' } as const;
  return `Arriving ${new Date(day).toLocaleDateString('en-US', format)}`;
};

const isPayment = (screen: Screen) => screen.has(/^Change Billing Address$/);
const onPayment = (read: (screen: Screen) => string | undefined) => (screen: Screen) =>
  isPayment(screen) ? read(screen) : undefined;

/** The payment screen must agree with the open order, and with the order that is then placed. */
const purchaseComparisons: Record<string, Comparison<Purchase>> = {
  total: {
    source: 'openOrder',
    onScreen: onPayment((screen) => screen.match(/^(\d+ dollars \d+) cents$/).at(-1)),
    inBackEnd: ({ total }) => total.toFixed(2).replace('.', ' dollars '),
  },
  'ordered parts': {
    source: 'openOrder',
    onScreen: onPayment((screen) => {
      // A long list ends with the number of the hidden parts.
      const isComplete = !screen.has(/^\+ \d+$/);
      return isComplete ? sortAndJoin(screen.match(/^(.* quantity \d+)$/)) : undefined;
    }),
    inBackEnd: describeParts,
  },
  'delivery address': {
    source: 'openOrder',
    onScreen: onPayment((screen) => screen.readText('STH-delivery-address-address-row') ?? ''),
    inBackEnd: (purchase) => {
      const { address1, address2 } = purchase.address ?? {};
      return getDeliveries(purchase).length > 0 ? `${address1} ${address2}`.trim() : '';
    },
  },
  'pickup address': {
    source: 'openOrder',
    onScreen: onPayment((screen) => screen.readText('BOPUS-delivery-address-address-row') ?? ''),
    inBackEnd: ({ shipments, store }) => (shipments.some(isPickedUp) && store?.address1) || '',
  },
  'arrival days': {
    source: 'openOrder',
    onScreen: onPayment((screen) => sortAndJoin(screen.match(/^(Arriving .*)/))),
    inBackEnd: (purchase) => sortAndJoin(getDeliveries(purchase).map(formatArrival)),
  },
};

const comparisons: Record<string, Comparison<CustomerData>> = {
  ...purchaseComparisons,
  'cart badge': {
    source: 'cart',
    onScreen: (screen) =>
      joinUnique(screen.match(/^Cart,? (no|\d+) item/).map((count) => count.replace('no', '0'))),
    inBackEnd: ({ shoppingData }) => String(countItems(shoppingData)),
  },
  'cart lines': {
    source: 'cart',
    onScreen: (screen) => {
      if (!screen.readText('cart-subtotal')) return undefined;
      const quantities = screen.elements.filter(({ name }) => name === 'Enter Quantity');
      const titles = screen.match(/^Removes (.*) from cart$/);
      return sortAndJoin(titles.map((title, index) => `${title} quantity ${quantities[index]?.value}`));
    },
    inBackEnd: describeParts,
  },
  subtotal: {
    source: 'cart',
    onScreen: (screen) => screen.readText('cart-subtotal'),
    inBackEnd: ({ subtotal }) => formatDollars(subtotal),
  },
  'saved count': {
    source: 'cart',
    onScreen: (screen) => screen.match(/^Saved for later (\d+)/)[0],
    inBackEnd: ({ shoppingData }) => String(shoppingData.savedItems.length),
  },
  'saved parts': {
    source: 'cart',
    onScreen: (screen) => joinUnique(screen.match(/^Removes (.*) from save for later$/)),
    inBackEnd: ({ shoppingData }) =>
      sortAndJoin(shoppingData.savedItems.map(({ sku }) => findProduct(sku)!.title)),
  },
  store: {
    source: 'customer',
    onScreen: (screen) => {
      // The payment screen shows the store of the order, and a list of stores shows many.
      if (isPayment(screen) || screen.has(/^(Select A Store|Set Store|Nearby Stores)$/)) return undefined;
      const addresses = new Set(stores.map(({ address1 }) => address1));
      return joinUnique(screen.match(/(?:^|[:|] )(\d.*)$/).filter((text) => addresses.has(text)));
    },
    inBackEnd: ({ store }) => store?.address1 ?? '',
  },
  vehicle: {
    source: 'customer',
    onScreen: (screen) =>
      joinUnique([
        ...screen.match(/^(No Vehicle) Selected$/),
        ...screen.matchAbove(/^Change$/, VEHICLE),
        ...screen.matchBelow(/^Currently shopping for$/, VEHICLE),
        ...screen.match(/^(?:Fits|Does not fit) your (\d{4} \S+ \S+)/i),
      ]),
    inBackEnd: ({ shoppingData: { garage, preferredVehicleId } }) =>
      describeVehicle(garage.find(({ vehicleId }) => vehicleId === preferredVehicleId)),
  },
  'other vehicles': {
    source: 'garage',
    onScreen: (screen) =>
      screen.has(/^Choose A Different Vehicle$/)
        ? sortAndJoin(screen.matchAbove(/^See more options for /, VEHICLE))
        : undefined,
    inBackEnd: ({ shoppingData: { garage, preferredVehicleId } }) =>
      sortAndJoin(garage.filter(({ vehicleId }) => vehicleId !== preferredVehicleId).map(describeVehicle)),
  },
  'rewards balance': {
    source: 'rewards',
    onScreen: (screen) =>
      joinUnique([
        ...screen.match(/^Welcome .* Balance is (\$[\d.]+)$/),
        ...screen.matchBelow(/^(Available|Reward) Balance$/, /(\$[\d.]+)/),
      ]),
    inBackEnd: ({ rewards }) => formatDollars(rewards?.balance),
  },
  'credits until the next reward': {
    source: 'rewards',
    onScreen: (screen) => screen.match(/^(\d) credits? until/)[0],
    inBackEnd: ({ rewards }) => String(rewardsPlan.creditsPerReward - (rewards?.credits ?? 0)),
  },
  'last order': {
    source: 'orders',
    onScreen: (screen) =>
      screen.readText('order-history') === undefined
        ? undefined
        : `${screen.match(/ #(\d+)$/)[0]} ${screen.match(/^Total: (.*)$/)[0]}`,
    inBackEnd: ({ lastOrder }) => `${lastOrder?.orderId} ${formatDollars(lastOrder?.price.totalPrice)}`,
  },
};

/** How often each comparison was made. One that is never made can't find anything. */
export const comparisonCounts = new Map(Object.keys(comparisons).map((name) => [name, 0]));

export interface Difference {
  source: Source;
  text: string;
}

const compare = <Data>(all: Record<string, Comparison<Data>>, screen: Screen, data: Data): Difference[] =>
  Object.entries(all).flatMap(([name, { source, onScreen, inBackEnd }]) => {
    const [shown, expected] = [onScreen(screen), inBackEnd(data)];
    if (shown === undefined) return [];
    comparisonCounts.set(name, comparisonCounts.get(name)! + 1);
    const text = `${name}: “${shown}” on the screen, “${expected}” in the back end`;
    return shown === expected ? [] : { source, text };
  });

/** Compares the screen with the current data of the customer. */
export function compareCustomer(
  screen: Screen,
  shoppingData: ShoppingData,
  world: World,
  customer?: Customer,
): Difference[] {
  const store = world.stores.find(({ storeNumber }) => storeNumber === shoppingData.storeNumber);
  const priced = priceCart(shoppingData, world);
  const checkout = checkoutOf(shoppingData, world);
  return compare(comparisons, screen, {
    shipments: priced.shipments.map(({ lines, type }) => ({
      lines,
      deliveryDay: deliveryDay(lines, type, store),
    })),
    total: payWithBalances(priced, checkout, world, customer?.rewards).left,
    store,
    address: checkout.shippingAddress,
    shoppingData,
    subtotal: priced.price.itemTotalPrice,
    rewards: customer?.rewards && rewardsStatus(customer.rewards),
    lastOrder: world.orders.findLast(({ profileId }) => profileId && profileId === customer?.profileId),
  });
}

/** Compares the screen on which an order was sent with all orders of the purchase. */
export function comparePurchase(screen: Screen, orders: Order[], world: World): Difference[] {
  const payments = orders.flatMap((order) => order.payments);
  const paid = payments.filter(({ method }) => !/GIFT|MERCH|LOYALTY/.test(method));
  return compare(purchaseComparisons, screen, {
    shipments: orders.flatMap(({ shipments }) => shipments),
    total: paid.reduce((sum, { amount }) => sum + amount, 0),
    store: world.stores.find(({ storeNumber }) => orders.some((order) => order.storeNumber === storeNumber)),
    address: orders.find((order) => order.shippingAddress)?.shippingAddress,
  });
}
