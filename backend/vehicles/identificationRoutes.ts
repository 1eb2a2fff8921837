/*
 * Finds cars and trucks either step by step, by year, make, model and engine, or at once by VIN or
 * license plate. The steps pass plain names instead of ids, so a name from one reply has to come
 * back unchanged in the next request. Both ways end in a catalogue vehicle id, which identifies
 * the vehicle from then on.
 */
import { Hono } from 'hono';
import { z } from 'zod';
import type {
  IdentificationReplies,
  IdentifiedVehicleReply,
} from '../../src/features/vehicle-selection/api/wire';
import { nameOf } from '../garage/vehicleInfo';
import type { RetailerEnv } from '../server/context';
import { typeOf } from '../world/vehicles/catalogueIds';
import { findByPlate } from '../world/vehicles/plates';
import { vehicles } from '../world/vehicles/vehicles';
import { decodeVin } from '../world/vehicles/vin';
import { byName, newestFirst, unique } from './lists';

const prefix = '/external/product-discovery/vehicle-identification/v1';

/**
 * Empty texts are refused, but only for the names that a route picks. A client may therefore send
 * later choices as empty texts.
 */
const choices = z.object({
  vehicleYear: z.string().min(1),
  vehicleMakeName: z.string().min(1),
  vehicleModelName: z.string().min(1),
});
/**
 * The options are tried in order, and the parse keeps only the fields of the one that fits. If
 * both a VIN and a plate are given, the VIN wins; an empty VIN falls through to the plate.
 */
const lookup = z.union(
  [
    z.object({ vehicleIdentificationNumber: z.string().min(1) }),
    z.object({ licensePlateNumber: z.string(), licensePlateState: z.string().length(2) }),
  ],
  'Please give a VIN, or a license plate and its state.',
);

/**
 * Filtered once when the module loads, and shared by the steps below, which never change it.
 */
const cars = vehicles.filter(({ generation }) => typeOf(generation.body) === 'Car & Truck');

/** The older service to find a vehicle. It has only cars and trucks, and identifies them by name. */
export const identificationRoutes = new Hono<RetailerEnv>()
  .get(`${prefix}/vehicle-years`, (c) =>
    c.json(
      newestFirst(cars).map((year) => ({
        vehicleYear: String(year),
      })) satisfies IdentificationReplies['Year'],
    ),
  )

  .get(`${prefix}/vehicle-makes`, (c) => {
    const { vehicleYear } = choices.pick({ vehicleYear: true }).parse(c.req.query());
    // The query has the year as text, so the vehicle's year is converted before the strict
    // comparison. The list from unique is a new array, so sorting it in place leaves the shared
    // one alone.
    const makes = unique(cars.filter(({ year }) => String(year) === vehicleYear).map(({ make }) => make));
    return c.json(
      makes
        .sort(byName)
        .map((vehicleMakeName) => ({ vehicleMakeName })) satisfies IdentificationReplies['Make'],
    );
  })

  .get(`${prefix}/vehicle-models`, (c) => {
    const { vehicleYear, vehicleMakeName } = choices.omit({ vehicleModelName: true }).parse(c.req.query());
    const models = cars
      .filter(({ year, make }) => String(year) === vehicleYear && make === vehicleMakeName)
      .map(({ model }) => model);
    // Names are compared with their numbers by value, so a model "300" comes before "1500". This
    // reply wraps plain names in an object, unlike the lists of objects in the other steps.
    return c.json({ listOfModels: unique(models).sort(byName) } satisfies IdentificationReplies['Model']);
  })

  .get(`${prefix}/vehicle-engines`, (c) => {
    const { vehicleYear, vehicleMakeName, vehicleModelName } = choices.parse(c.req.query());
    // Vehicles without an engine are left out, since the reply would have no name to show for
    // them.
    const found = cars.filter(
      ({ year, make, model, engine }) =>
        engine && String(year) === vehicleYear && make === vehicleMakeName && model === vehicleModelName,
    );
    return c.json(
      found.map(({ catalogVehicleId, engine }) => ({
        kvVehicleId: catalogVehicleId,
        kvVehicleEngineName: engine,
      })) satisfies IdentificationReplies['Engine'],
    );
  })

  .get(`${prefix}/vehicles`, (c) => {
    const query = lookup.parse(c.req.query());
    // The parse has removed the fields of the other option, so the presence of the VIN field tells
    // which one matched. Either lookup gives a list, as one VIN can fit several vehicles.
    const found =
      'vehicleIdentificationNumber' in query
        ? decodeVin(query.vehicleIdentificationNumber)
        : findByPlate(query.licensePlateNumber, query.licensePlateState);
    return c.json(
      found.map((vehicle) => ({
        kvVehicleId: vehicle.catalogVehicleId,
        vehicleDisplayName: nameOf(vehicle),
      })) satisfies IdentifiedVehicleReply[],
    );
  });
