/*
 * Defines the named starting points of a back end, each with a description and a function that
 * finds or builds its visitor in a given world. Nothing is looked up until that function is
 * called. Several of these functions change the customer object inside the world itself, so
 * situations that use the same world would affect each other.
 */
import { addParts, type WantedPart } from '../cart/addParts';
import { deliveryTypes } from './deliveryTypes';
import { fillCart } from './fullCart';
import type { ShoppingData, Customer, World } from './types';

/** Who opens the app: a signed-in customer, or a guest with earlier choices. */
export interface Visitor {
  /**
   * The object from the world, not a copy. Its cart and garage are in its own `shoppingData`, so
   * the field below is only set for guests.
   */
  customer?: Customer;
  shoppingData?: ShoppingData;
}

interface Situation {
  about: string;
  visitor: (world: World) => Visitor;
}

/**
 * Takes the address now and the world later, so that the list of situations can be written before
 * a world exists. The address must belong to a customer of that world, because the type hides a
 * failed search.
 */
const customer =
  (email: string) =>
  ({ customers }: World): Visitor => ({ customer: customers.find((one) => one.email === email)! });

const withRewardsToLink =
  (rewardsToLink: Customer['rewardsToLink']) =>
  (world: World): Visitor => {
    const visitor = customer('dana.whitfield@example.com')(world);
    visitor.customer!.rewardsToLink = rewardsToLink;
    return visitor;
  };

/**
 * A function rather than a constant, because `addParts` fills the cart in place. With a shared
 * object, the parts of one guest would show up in the cart of the next. The preferred vehicle has
 * to be one of the garage.
 */
const guestFromOmaha = (): ShoppingData => ({
  storeNumber: '2107',
  garage: [{ vehicleId: '90000001', catalogVehicleId: '3301191' }],
  preferredVehicleId: '90000001',
  cart: [],
  savedItems: [],
});

/**
 * Shared by the guest and the member who are ready to check out, so both have the same choice of
 * one pickup and one delivery part.
 */
const partsToBuy: WantedPart[] = [
  { type: deliveryTypes.pickup, shelf: 'Batteries' },
  { type: deliveryTypes.home, shelf: 'Motor Oil', quantity: 2 },
];

/** The situations in which a back end can start. */
export const situations = {
  guest: {
    about: 'Nobody is signed in, and nothing is chosen yet.',
    // Without a customer and shopping data, the visitor is a guest who hasn't chosen anything.
    visitor: () => ({}),
  },
  'guest with a vehicle and a store': {
    about: 'A guest who shops for a 2019 Honda Civic at a store in Omaha.',
    visitor: () => ({ shoppingData: guestFromOmaha() }),
  },
  member: {
    about: 'Dana is signed in: an online account without rewards, vehicle or store.',
    visitor: customer('dana.whitfield@example.com'),
  },
  'member with rewards to link': {
    about: 'Dana has a rewards account from a store, which isn’t linked to her online account yet.',
    visitor: withRewardsToLink('unlinked'),
  },
  'member whose rewards are being linked': {
    about: 'Dana has started to link her rewards account.',
    visitor: withRewardsToLink('started'),
  },
  'member with a vehicle and a store': {
    about: 'Marcus is signed in: rewards, a 2019 Honda Civic and a store in Omaha.',
    visitor: customer('marcus.bell@example.com'),
  },
  'member with many vehicles': {
    about: 'Elena is signed in: rewards, three vehicles and a store that closes on Sundays.',
    visitor: customer('elena.ruiz@example.com'),
  },
  'member with news of the rewards programme': {
    about: 'Marcus, who has to confirm a change of the rewards programme and its new terms.',
    visitor: (world) => {
      const visitor = customer('marcus.bell@example.com')(world);
      // Set here and not in the world's data, so that the other situations of the same customer
      // start without these alerts.
      visitor.customer!.rewardsAlerts = ['60', 'TC'];
      return visitor;
    },
  },
  'guest ready to check out': {
    about: 'The guest from Omaha, with a battery for pickup and oil for delivery.',
    visitor: (world) => {
      const shoppingData = guestFromOmaha();
      addParts(shoppingData, world, partsToBuy);
      return { shoppingData };
    },
  },
  'member ready to check out': {
    about: 'Marcus with the same two parts.',
    visitor: (world) => {
      const visitor = customer('marcus.bell@example.com')(world);
      addParts(visitor.customer!.shoppingData, world, partsToBuy);
      return visitor;
    },
  },
  'member with a full cart': {
    about: 'Elena, with parts for two vehicles in her cart and two pages of saved items.',
    visitor: (world) => {
      const visitor = customer('elena.ruiz@example.com')(world);
      // Fills the customer's own cart and saved items, so the visitor can be returned as it is.
      fillCart(visitor.customer!.shoppingData, world);
      return visitor;
    },
  },
  'member who only has to pay': {
    about: 'Marcus with oil for delivery, which can be paid in all ways.',
    visitor: (world) => {
      const visitor = customer('marcus.bell@example.com')(world);
      // Has no pickup part, unlike `partsToBuy`, so the whole order is delivered.
      addParts(visitor.customer!.shoppingData, world, [
        { type: deliveryTypes.home, shelf: 'Motor Oil', quantity: 2 },
      ]);
      return visitor;
    },
  },
} satisfies Record<string, Situation>;

/**
 * `satisfies` checks the entries but keeps their exact keys, so this is a union of the names
 * above. With a type annotation on `situations`, it would accept every string.
 */
export type SituationName = keyof typeof situations;
