import type { ShoppingData, GarageVehicle, Vehicle, World } from '../world/types';
import { findVehicle, possibleVehicles, withoutEngine } from '../world/vehicles/vehicles';
import { decodeVin } from '../world/vehicles/vin';

export type NewVehicle = Pick<GarageVehicle, 'catalogVehicleId' | 'subModel' | 'vin'>;

const isSameOrUnknown = (value?: string, otherValue?: string) =>
  !value || !otherValue || value === otherValue;

/**
 * Whether the vehicle in the garage is the one with this id, or the same model without a known engine. When the customer
 * adds the engine later, that isn't a second car.
 */
const mayBeVehicle = (vehicle: GarageVehicle, catalogVehicleId: string) =>
  vehicle.catalogVehicleId === catalogVehicleId ||
  possibleVehicles(findVehicle(vehicle.catalogVehicleId)!).some(
    (one) => one.catalogVehicleId === catalogVehicleId,
  );

const findInGarage = ({ garage }: ShoppingData, { catalogVehicleId, subModel, vin }: NewVehicle) => {
  const similar = garage.filter(
    (vehicle) =>
      mayBeVehicle(vehicle, catalogVehicleId) &&
      isSameOrUnknown(vehicle.subModel, subModel) &&
      isSameOrUnknown(vehicle.vin, vin),
  );
  return (
    garage.find((vehicle) => vin && vehicle.vin === vin) ??
    similar.find((vehicle) => vehicle.catalogVehicleId === catalogVehicleId) ??
    similar[0]
  );
};

/**
 * The vehicle that a VIN or a plate with several matches stands for: one that the customer already has, or else the
 * model without an engine. With a guessed engine, the shop would offer parts that may not fit.
 */
export const chooseMatch = ({ garage }: ShoppingData, matches: Vehicle[], vin?: string) =>
  matches.find((match) =>
    garage.some(
      (vehicle) => vehicle.catalogVehicleId === match.catalogVehicleId && isSameOrUnknown(vehicle.vin, vin),
    ),
  ) ?? (matches.length > 1 ? withoutEngine(matches[0]!) : matches[0]!);

/** The vehicle that was just added by its VIN, if the customer now chooses another match of that VIN. */
const findGuessedVehicle = (
  { garage, guessedVehicleId }: ShoppingData,
  { catalogVehicleId, vin }: NewVehicle,
) =>
  garage.find(
    (vehicle) =>
      vehicle.vehicleId === guessedVehicleId &&
      vehicle.vin &&
      !vin &&
      decodeVin(vehicle.vin).some((match) => match.catalogVehicleId === catalogVehicleId),
  );

/**
 * Adds a vehicle to the garage and makes it the preferred one.
 * A vehicle that is there already isn't added again.
 */
export const addVehicle = (shoppingData: ShoppingData, world: World, newVehicle: NewVehicle) => {
  const guessed = findGuessedVehicle(shoppingData, newVehicle);
  let vehicle = guessed ?? findInGarage(shoppingData, newVehicle);
  if (!vehicle) {
    vehicle = { vehicleId: String(world.nextId++), catalogVehicleId: newVehicle.catalogVehicleId };
    shoppingData.garage.push(vehicle);
  }
  if (guessed || mayBeVehicle(vehicle, newVehicle.catalogVehicleId)) {
    // Parts that were chosen before the engine was known belong to the same car.
    for (const line of [...shoppingData.cart, ...shoppingData.savedItems])
      if (line.catalogVehicleId === vehicle.catalogVehicleId)
        line.catalogVehicleId = newVehicle.catalogVehicleId;
    vehicle.catalogVehicleId = newVehicle.catalogVehicleId;
  }
  vehicle.subModel ||= newVehicle.subModel;
  vehicle.vin ||= newVehicle.vin;
  shoppingData.preferredVehicleId = vehicle.vehicleId;
  return vehicle;
};
