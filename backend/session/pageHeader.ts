/*
 * Builds the data for the top of a page from the caller's session and the shared world. The
 * session gives the customer and the shopping data, whose store number and vehicle ids are then
 * looked up in the world. A failed lookup never raises an error here: the store falls back to
 * noStore, and the vehicle's details are left out.
 */
import type { Context } from 'hono';
import { countItems } from '../cart/changeCart';
import type { RetailerEnv } from '../server/context';
import { shoppingDataOf } from '../server/sessions';
import { storeDetails } from '../stores/storeDetails';
import type { ShoppingData, Customer, World } from '../world/types';

/** Means "no store chosen". */
const noStore = { storeNumber: '6997' };

/** The app's number for the kind of account. */
export const userType = (customer?: Customer): number => {
  if (!customer) return 3;
  if (customer.rewards) return 7;
  // Without rewards, the state of linking decides: 'unlinked' gives 5, 'started' gives 6, and a
  // missing value counts as 'none' and gives 4. A customer with rewards never gets here, whatever
  // rewardsToLink says.
  return { none: 4, unlinked: 5, started: 6 }[customer.rewardsToLink ?? 'none'];
};

const vehicleMap = ({ garage, preferredVehicleId }: ShoppingData, { vehicles }: World) => {
  // JSON leaves out undefined, so the reply has no vehicleMap at all for an empty garage.
  if (garage.length === 0) return undefined;
  const preferred = garage.find((vehicle) => vehicle.vehicleId === preferredVehicleId);
  // Without a preferred vehicle this finds nothing, and only the count is sent.
  const vehicle = vehicles.find((one) => one.catalogVehicleId === preferred?.catalogVehicleId);
  return {
    vehicleCount: String(garage.length),
    ...(preferred &&
      vehicle && {
        year: String(vehicle.year),
        make: vehicle.make,
        model: vehicle.model,
        engineCylinder: vehicle.engine,
        vehicleId: preferred.vehicleId,
      }),
  };
};

/** What the top of every page of the site shows: who is calling, their store, vehicle and cart. */
export const pageHeader = (c: Context<RetailerEnv>) => {
  const { session, state } = c.var;
  const { customer } = session;
  const shoppingData = shoppingDataOf(session);
  const store = state.world.stores.find((one) => one.storeNumber === shoppingData.storeNumber);
  return {
    myAccountMap: {
      anonymous: String(!customer),
      userType: String(userType(customer)),
      profileId: customer?.profileId,
      rewardsId: customer?.rewards?.rewardsId,
    },
    storeDetails: store ? storeDetails(store, new Date()) : noStore,
    vehicleMap: vehicleMap(shoppingData, state.world),
    miniCartMap: { itemCount: countItems(shoppingData) },
    savedOrderMap: { itemCount: shoppingData.savedItems.length },
    cmsSegmentedContent: [
      'everyone',
      customer ? 'member' : 'guest',
      ...(customer?.rewards ? ['rewards'] : []),
    ],
  };
};
