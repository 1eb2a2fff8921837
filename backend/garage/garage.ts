import type { Belongings, GarageVehicle, Vehicle, World } from '../world/types';
import { findVehicle, possibleVehicles, withoutEngine } from '../world/vehicles/vehicles';
import { decodeVin } from '../world/vehicles/vin';

export type NewVehicle = Pick<GarageVehicle, 'catalogVehicleId' | 'subModel' | 'vin'>;

const isCompatible = (one?: string, other?: string) => !one || !other || one === other;

/**
 * The same vehicle, or the same model without a known engine: if the customer adds the engine later, that isn't a
 * second car.
 */
const couldBe = (own: GarageVehicle, catalogVehicleId: string) =>
  own.catalogVehicleId === catalogVehicleId ||
  possibleVehicles(findVehicle(own.catalogVehicleId)!).some(
    (one) => one.catalogVehicleId === catalogVehicleId,
  );

const findSame = ({ garage }: Belongings, { catalogVehicleId, subModel, vin }: NewVehicle) => {
  const alike = garage.filter(
    (own) =>
      couldBe(own, catalogVehicleId) && isCompatible(own.subModel, subModel) && isCompatible(own.vin, vin),
  );
  return (
    garage.find((own) => vin && own.vin === vin) ??
    alike.find((own) => own.catalogVehicleId === catalogVehicleId) ??
    alike[0]
  );
};

/**
 * The vehicle that a VIN or a plate with several matches stands for: one that the customer already has, or else the
 * model without an engine. With a guessed engine, the shop would offer parts that may not fit.
 */
export const chooseMatch = ({ garage }: Belongings, matches: Vehicle[], vin?: string) =>
  matches.find((match) =>
    garage.some((own) => own.catalogVehicleId === match.catalogVehicleId && isCompatible(own.vin, vin)),
  ) ?? (matches.length > 1 ? withoutEngine(matches[0]!) : matches[0]!);

/** The vehicle that was just added by its VIN, if the customer now chooses another match of that VIN. */
const findGuessed = ({ garage, guessedVehicleId }: Belongings, { catalogVehicleId, vin }: NewVehicle) =>
  garage.find(
    (own) =>
      own.vehicleId === guessedVehicleId &&
      own.vin &&
      !vin &&
      decodeVin(own.vin).some((match) => match.catalogVehicleId === catalogVehicleId),
  );

/**
 * Adds a vehicle to the garage and makes it the preferred one.
 * A vehicle that is there already isn't added again.
 */
export const addVehicle = (belongings: Belongings, world: World, added: NewVehicle) => {
  const guessed = findGuessed(belongings, added);
  let vehicle = guessed ?? findSame(belongings, added);
  if (!vehicle) {
    vehicle = { vehicleId: String(world.nextId++), catalogVehicleId: added.catalogVehicleId };
    belongings.garage.push(vehicle);
  }
  if (guessed || couldBe(vehicle, added.catalogVehicleId)) {
    // Parts that were chosen before the engine was known belong to the same car.
    for (const line of [...belongings.cart, ...belongings.savedItems])
      if (line.catalogVehicleId === vehicle.catalogVehicleId) line.catalogVehicleId = added.catalogVehicleId;
    vehicle.catalogVehicleId = added.catalogVehicleId;
  }
  vehicle.subModel ||= added.subModel;
  vehicle.vin ||= added.vin;
  belongings.preferredVehicleId = vehicle.vehicleId;
  return vehicle;
};
