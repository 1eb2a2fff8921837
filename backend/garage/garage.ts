import type { Belongings, GarageVehicle, Vehicle, World } from '../world/types';
import { findVehicle, possibleVehicles, withoutEngine } from '../world/vehicles/vehicles';
import { decodeVin } from '../world/vehicles/vin';

export type NewVehicle = Pick<GarageVehicle, 'catalogVehicleId' | 'subModel' | 'vin'>;

const agree = (one?: string, other?: string) => !one || !other || one === other;

/** The same model and engine, or the same model with its engine open: naming that later is no second car. */
const couldBe = (own: GarageVehicle, catalogVehicleId: string) =>
  own.catalogVehicleId === catalogVehicleId ||
  possibleVehicles(findVehicle(own.catalogVehicleId)!).some(
    (one) => one.catalogVehicleId === catalogVehicleId,
  );

const findSame = ({ garage }: Belongings, { catalogVehicleId, subModel, vin }: NewVehicle) => {
  const alike = garage.filter(
    (own) => couldBe(own, catalogVehicleId) && agree(own.subModel, subModel) && agree(own.vin, vin),
  );
  return (
    garage.find((own) => vin && own.vin === vin) ??
    alike.find((own) => own.catalogVehicleId === catalogVehicleId) ??
    alike[0]
  );
};

/**
 * Which car a VIN or a plate means that may stand for several: one that the customer has already. Else its engine stays
 * open, as a guess would promise parts.
 */
export const chooseMatch = ({ garage }: Belongings, matches: Vehicle[], vin?: string) =>
  matches.find((match) =>
    garage.some((own) => own.catalogVehicleId === match.catalogVehicleId && agree(own.vin, vin)),
  ) ?? (matches.length > 1 ? withoutEngine(matches[0]!) : matches[0]!);

/** The vehicle that a VIN has just brought, when the customer now says which of its matches it is. */
const findGuessed = ({ garage, guessedVehicleId }: Belongings, { catalogVehicleId, vin }: NewVehicle) =>
  garage.find(
    (own) =>
      own.vehicleId === guessedVehicleId &&
      own.vin &&
      !vin &&
      decodeVin(own.vin).some((match) => match.catalogVehicleId === catalogVehicleId),
  );

/**
 * Puts a vehicle into the garage and makes it the one that the customer shops for.
 * One that is there already is not added twice.
 */
export const addVehicle = (belongings: Belongings, world: World, added: NewVehicle) => {
  const guessed = findGuessed(belongings, added);
  let vehicle = guessed ?? findSame(belongings, added);
  if (!vehicle) {
    vehicle = { vehicleId: String(world.nextId++), catalogVehicleId: added.catalogVehicleId };
    belongings.garage.push(vehicle);
  }
  if (guessed || couldBe(vehicle, added.catalogVehicleId)) {
    // What was put aside for it before its engine was named is for the same car.
    for (const line of [...belongings.cart, ...belongings.savedItems])
      if (line.catalogVehicleId === vehicle.catalogVehicleId) line.catalogVehicleId = added.catalogVehicleId;
    vehicle.catalogVehicleId = added.catalogVehicleId;
  }
  vehicle.subModel ||= added.subModel;
  vehicle.vin ||= added.vin;
  belongings.preferredVehicleId = vehicle.vehicleId;
  return vehicle;
};
