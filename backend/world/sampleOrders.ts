import { priceCart } from '../cart/priceCart';
import { fitmentOf } from './catalogue/fitment';
import { deliveryTypes } from './deliveryTypes';
import { addDays, clockAt } from './days';
import type { Belongings, CartLine, ContactAddress, Order, World } from './types';
import { findVehicle } from './vehicles/vehicles';

interface SampleOrder {
  /** Of the customer; whoever has no account is a guest. */
  email: string;
  daysAgo: number;
  kind: Order['kind'];
  /** The shelves of the parts. */
  parts: string[];
  /** One for each shipment. The last takes all parts that are left. */
  states: string[];
}

const marcus = 'marcus.bell@example.com';
const elena = 'elena.ruiz@example.com';

const samples: SampleOrder[] = [
  { email: marcus, daysAgo: 1150, kind: 'inStore', parts: ['Batteries'], states: ['IN_STORE_PICKED'] },
  { email: marcus, daysAgo: 1086, kind: 'pickup', parts: ['Batteries'], states: ['COMPLETE'] },
  { email: marcus, daysAgo: 720, kind: 'pickup', parts: ['Alternators'], states: ['COMPLETE'] },
  { email: marcus, daysAgo: 400, kind: 'shipToHome', parts: ['Brake Pads'], states: ['DELIVERED'] },
  { email: marcus, daysAgo: 120, kind: 'inStore', parts: ['Batteries'], states: ['IN_STORE_PICKED'] },
  { email: marcus, daysAgo: 60, kind: 'shipToHome', parts: ['Headlight Bulbs'], states: ['CANCELLED'] },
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

const FIRST_NUMBER = 80_200_101;
const DAY_MS = 86_400_000;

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

/** Past orders, the oldest first: in every state, of every age, with one shipment and with three. */
export const createOrders = (world: World, now: Date): Order[] =>
  samples.map(({ email, daysAgo, kind, parts, states }, index) => {
    const orderId = String(FIRST_NUMBER + index);
    const customer = world.customers.find((one) => one.email === email);
    const { storeNumber = '2107', garage = [] } = customer?.belongings ?? {};
    const { catalogVehicleId } = garage[0] ?? {};
    const vehicle = findVehicle(catalogVehicleId);
    const address: ContactAddress = {
      ...guestAddress,
      ...(customer && { ...customer.address, ...customer, phoneNumber: customer.phone }),
      email,
    };
    const isSent = kind === 'shipToHome';

    const cart = parts.map((shelf, place): CartLine => {
      const isOnShelf = (product: World['products'][number]) => product.shelf.name === shelf;
      const { sku } =
        world.products.find((product) => isOnShelf(product) && fitmentOf(product, vehicle) === 'fits') ??
        world.products.find(isOnShelf)!;
      return {
        id: `${orderId}${place}`,
        sku,
        quantity: 1,
        catalogVehicleId,
        fulfillmentTypeId: isSent ? deliveryTypes.home : deliveryTypes.pickup,
      };
    });
    const belongings: Belongings = {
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
    const { price, lines } = priceCart(belongings, world);
    const date = new Date(now.getTime() - daysAgo * DAY_MS);

    return {
      orderId,
      profileId: customer?.profileId,
      kind,
      date,
      storeNumber,
      transactionNumber: String(410_201 + index),
      billingAddress: address,
      shippingAddress: isSent ? address : undefined,
      price,
      payments: [{ method: 'VISA', lastDigits: '1111', amount: price.totalPrice }],
      shipments: states.map((status, place) => ({
        id: `${orderId}-${place + 1}`,
        status,
        deliveryDay: isSent ? addDays(clockAt(date).day, 4 + place) : undefined,
        trackingNumber: isSent && status !== 'PROCESSING' ? `7489${orderId}${place}` : undefined,
        lines: cart
          .slice(place, place === states.length - 1 ? undefined : place + 1)
          .map((line) => ({ ...line, price: lines.get(line.id)! })),
      })),
    };
  });
