/*
 * Turns a compact list of samples into complete orders, with dates counted back from the given
 * time. `createOrders` finds the person and the parts in the world, lets `priceCart` calculate the
 * prices, and splits the parts into shipments. `recordSampleOrders` later replays these orders
 * into the rewards accounts. It pairs samples and orders by position, so `world.orders` must
 * already hold the result of `createOrders`, in the same order.
 */
import { priceCart } from '../cart/priceCart';
import { fitmentOf } from './catalogue/fitment';
import { deliveryTypes } from './deliveryTypes';
import { addDays, toLocalTime, DAY_MS } from './days';
import { toCents, toDollars } from './money';
import { addActivity, recordPurchase, revertPurchase } from './rewards';
import type { ShoppingData, CartLine, ContactAddress, Order, Product, World } from './types';
import { findVehicle } from './vehicles/vehicles';

interface SampleOrder {
  /** The e-mail address of a customer or of a rewards account from a store. Any other address is a guest's. */
  email: string;
  /**
   * Must not increase from one sample to the next, because the rewards activity is appended in
   * list order and replayed in that order. A doubled or cancelled order also adds a line dated one
   * day later, so the next order of the same account should be at least a day younger.
   */
  daysAgo: number;
  /**
   * Only `shipToHome` gets home delivery, a shipping address and tracking numbers. All other kinds
   * use the pickup type. A `return` takes a credit away when it is recorded, if its amount is high
   * enough to have earned one.
   */
  kind: Order['kind'];
  /** The shelves of the parts. */
  parts: string[];
  /** The status of each shipment. The last shipment has all remaining parts. */
  states: string[];
  /** Reward dollars that paid for a part of the order. */
  rewards?: number;
  /** The customer got a second credit for it on the next day. */
  isDoubled?: boolean;
}

const marcus = 'marcus.bell@example.com';
const elena = 'elena.ruiz@example.com';
const kowalski = 'dana.kowalski@example.com';

/**
 * The position of a sample determines its order and transaction numbers. A sample inserted in the
 * middle therefore renumbers all later ones, while one added at the end leaves them as they are.
 */
const samples: SampleOrder[] = [
  { email: marcus, daysAgo: 1150, kind: 'inStore', parts: ['Batteries'], states: ['IN_STORE_PICKED'] },
  { email: marcus, daysAgo: 1086, kind: 'pickup', parts: ['Batteries'], states: ['COMPLETE'] },
  { email: marcus, daysAgo: 720, kind: 'pickup', parts: ['Alternators'], states: ['COMPLETE'] },
  { email: marcus, daysAgo: 400, kind: 'shipToHome', parts: ['Brake Pads'], states: ['DELIVERED'] },
  { email: marcus, daysAgo: 241, kind: 'shipToHome', parts: ['Wiper Blades'], states: ['DELIVERED'] },
  { email: marcus, daysAgo: 120, kind: 'inStore', parts: ['Batteries'], states: ['IN_STORE_PICKED'] },
  { email: elena, daysAgo: 88, kind: 'pickup', parts: ['Batteries'], states: ['COMPLETE'] },
  { email: kowalski, daysAgo: 70, kind: 'inStore', parts: ['Batteries'], states: ['IN_STORE_PICKED'] },
  { email: marcus, daysAgo: 60, kind: 'shipToHome', parts: ['Headlight Bulbs'], states: ['CANCELLED'] },
  {
    email: marcus,
    daysAgo: 58,
    kind: 'inStore',
    parts: ['Motor Oil'],
    states: ['IN_STORE_PICKED'],
    isDoubled: true,
  },
  { email: kowalski, daysAgo: 41, kind: 'inStore', parts: ['Motor Oil'], states: ['IN_STORE_PICKED'] },
  {
    email: marcus,
    daysAgo: 35,
    kind: 'inStore',
    parts: ['Brake Pads'],
    states: ['IN_STORE_PICKED'],
    rewards: 8.5,
  },
  {
    email: elena,
    daysAgo: 31,
    kind: 'inStore',
    parts: ['Motor Oil'],
    states: ['IN_STORE_PICKED'],
    isDoubled: true,
  },
  { email: marcus, daysAgo: 21, kind: 'shipToHome', parts: ['Spark Plugs'], states: ['DELIVERED'] },
  { email: marcus, daysAgo: 12, kind: 'return', parts: ['Wiper Blades'], states: ['RETURN'] },
  {
    email: marcus,
    daysAgo: 10,
    kind: 'inStore',
    parts: ['Wiper Blades', 'Motor Oil'],
    states: ['IN_STORE_PICKED'],
  },
  {
    email: elena,
    daysAgo: 9,
    kind: 'shipToHome',
    parts: ['Brake Pads', 'Batteries', 'Oil Filters', 'Motor Oil', 'Wiper Blades', 'Spark Plugs'],
    states: ['SHIPPED', 'DELAYED', 'CANCELLED'],
  },
  {
    email: 'grace.osei@example.com',
    daysAgo: 4,
    kind: 'inStore',
    parts: ['Motor Oil'],
    states: ['IN_STORE_PICKED'],
  },
  {
    email: 'jordan.lee@example.com',
    daysAgo: 3,
    kind: 'shipToHome',
    parts: ['Motor Oil'],
    states: ['SHIPPED'],
  },
  {
    email: marcus,
    daysAgo: 0,
    kind: 'shipToHome',
    parts: ['Brake Pads', 'Motor Oil'],
    states: ['PROCESSING', 'PROCESSING'],
  },
  { email: marcus, daysAgo: 0, kind: 'pickup', parts: ['Oil Filters'], states: ['READY'] },
];

const FIRST_NUMBER = 80_200_093;

/**
 * The base for every address. Customers and rewards members override the fields that are known for
 * them, so a member without an online account keeps this street but gets their own name and phone
 * number.
 */
const guestAddress = {
  firstName: 'Jordan',
  lastName: 'Lee',
  phoneNumber: '4025550171',
  address1: '5015 Underwood Ave',
  address2: '',
  city: 'Omaha',
  state: 'NE',
  postalCode: '68132',
};

/** Past orders, the oldest first. They cover every status, many ages, and one or several shipments. */
export const createOrders = (world: World, now: Date): Order[] => {
  // Only shelves that a sample uses get a list. Products from other shelves find no list in the
  // next line and are skipped.
  const products = new Map(samples.flatMap(({ parts }) => parts).map((shelf) => [shelf, [] as Product[]]));
  for (const product of world.products) products.get(product.shelf.name)?.push(product);

  return samples.map(({ email, daysAgo, kind, parts, states, rewards = 0 }, index) => {
    const orderId = String(FIRST_NUMBER + index);
    const customer = world.customers.find((one) => one.email === email);
    // Searched separately from the customer, because a rewards account from a store can exist
    // without an online account. Such an order has a `rewardsId` but no `profileId`.
    const member = world.memberships.find(({ person }) => person.email === email);
    const person = customer ?? member?.person;
    // Guests and members without an online account have no shopping data, so they get store 2107
    // and an empty garage. The vehicle ID is then undefined.
    const { storeNumber = '2107', garage = [] } = customer?.shoppingData ?? {};
    const { catalogVehicleId } = garage[0] ?? {};
    const vehicle = findVehicle(catalogVehicleId);
    // Later spreads win: the guest's address first, then the customer's saved address, then the
    // name and phone number of the person, and finally the e-mail address of the sample. Spreading
    // an undefined value adds nothing.
    const address: ContactAddress = {
      ...guestAddress,
      ...customer?.address,
      ...(person && {
        firstName: person.firstName,
        lastName: person.lastName,
        phoneNumber: person.phone,
      }),
      email,
    };
    const isSent = kind === 'shipToHome';

    // This `index` is the position of the part and hides the one of the order. The first part of
    // the first order gets the ID 802000930, which links the line to its price further down.
    const cart = parts.map((shelf, index): CartLine => {
      // The first product on the shelf that fits the customer's vehicle is taken, or simply the
      // first product if none fits. Each shelf named in a sample needs at least one product in the
      // world, or reading its `sku` throws.
      const choice = products.get(shelf)!;
      const { sku } = choice.find((product) => fitmentOf(product, vehicle) === 'fits') ?? choice[0]!;
      return {
        id: `${orderId}${index}`,
        sku,
        quantity: 1,
        catalogVehicleId,
        fulfillmentTypeId: isSent ? deliveryTypes.home : deliveryTypes.pickup,
      };
    });
    // Exists only to calculate the price of this order. The customer's own cart and checkout stay
    // as they are.
    const shoppingData: ShoppingData = {
      storeNumber,
      garage: [],
      savedItems: [],
      cart,
      checkout: {
        storeOrderId: orderId,
        onlineOrderId: orderId,
        shippingAddress: address,
        promoCodes: [],
        bundles: [],
        giftCards: [],
        usesRewards: false,
      },
    };
    // `price` is for the whole order, `priceOf` gives the total of a single shipment, and `lines`
    // has the price of each cart line by its ID.
    const { price, priceOf, lines } = priceCart(shoppingData, world);
    const date = new Date(now.getTime() - daysAgo * DAY_MS);

    return {
      orderId,
      purchaseId: orderId,
      profileId: customer?.profileId,
      kind,
      date,
      storeNumber,
      transactionNumber: String(410_201 + index),
      rewardsId: member?.rewardsId,
      billingAddress: address,
      shippingAddress: isSent ? address : undefined,
      price,
      payments: [
        ...(rewards > 0
          ? [{ method: 'LOYALTYCARD', accountNumber: member?.rewardsId, amount: rewards }]
          : []),
        {
          method: 'VISA',
          lastDigits: '1111',
          amount: toDollars(toCents(price.totalPrice) - toCents(rewards)),
        },
      ],
      shipments: states.map((status, index) => {
        // Each shipment takes the part at its own position, and the last one takes the rest. Six
        // parts with three states are split into the first part, the second part, and the
        // remaining four. There should be no more states than parts, or the extra shipments would
        // be empty.
        const parts = cart.slice(index, index === states.length - 1 ? undefined : index + 1);
        // Shipping is charged once per order. Adding it to each shipment would count it several
        // times in their totals.
        const shippingPrice = index === 0 ? price.shippingPrice : 0;
        // The first shipment is due four days after the order and each further one a day later. A
        // shipment that is still being processed has no tracking number yet.
        return {
          id: `${orderId}-${index + 1}`,
          status,
          deliveryDay: isSent ? addDays(toLocalTime(date).day, 4 + index) : undefined,
          trackingNumber: isSent && status !== 'PROCESSING' ? `7489${orderId}${index}` : undefined,
          lines: parts.map((line) => ({ ...line, price: lines.get(line.id)! })),
          totalPrice: priceOf([{ lines: parts, shippingPrice }]).totalPrice,
        };
      }),
    };
  });
};

/** Adds the sample orders to the rewards accounts. */
export function recordSampleOrders(world: World) {
  for (const [index, { isDoubled }] of samples.entries()) {
    // Relies on `createOrders` making exactly one order per sample, so other orders may only come
    // after these in `world.orders`.
    const order = world.orders[index]!;
    const nextDay = new Date(order.date.getTime() + DAY_MS);
    // Does nothing for guests, because their orders have no `rewardsId`.
    recordPurchase(world, [order]);
    // Only a fully cancelled order is reverted; one cancelled shipment among others keeps the
    // credit. The purchase must be recorded first, since the reversal looks up its line to take
    // back the same bonus.
    if (order.shipments.every(({ status }) => status === 'CANCELLED'))
      revertPurchase(world, [order], nextDay);
    const membership = world.memberships.find(({ rewardsId }) => rewardsId === order.rewardsId);
    // The kind `bonus` earns a credit whatever the amount is, so zero is enough here. The added 2
    // gives the line a transaction number of its own: order 80200102 gets 802001022. A reversal
    // finds its line by that number.
    if (membership && isDoubled)
      addActivity(membership, {
        transactionNumber: `${order.orderId}2`,
        date: nextDay,
        kind: 'bonus',
        qualifyingAmount: 0,
      });
  }
}
