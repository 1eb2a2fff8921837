/*
 * Answers the requests that list, add, choose, edit and remove the vehicles of one session. Each
 * handler reads the garage from the session's shopping data, changes it in place and, apart from
 * the details form and the decoder, ends in listVehicles, so the app gets the whole garage back.
 * Three ids share that state: vehicleId names an entry in the garage, preferredVehicleId points to
 * one of these entries, and guessedVehicleId marks the entry that the decoder saved last. Bodies
 * are parsed before anything changes, so an invalid request leaves the garage as it was.
 */
import { Hono, type Context } from 'hono';
import { z } from 'zod';
import { ownVehicle } from '../server/chosen';
import type { RetailerEnv } from '../server/context';
import { refuse } from '../server/refuse';
import { shoppingDataOf } from '../server/sessions';
import type { GarageVehicle, Vehicle } from '../world/types';
import { catalogueIds, findByChoices } from '../world/vehicles/catalogueIds';
import { findByPlate } from '../world/vehicles/plates';
import { findVehicle } from '../world/vehicles/vehicles';
import { decodeVin } from '../world/vehicles/vin';
import { addVehicle, chooseMatch, type NewVehicle } from './garage';
import { readVehicleDetails } from './vehicleDetails';
import { vehiclesReply } from './vehicleInfo';

type RetailerContext = Context<RetailerEnv>;

const catalogueId = z.object({ vehicleId: z.string().min(1) });

/**
 * The year may come as text or as a number, "2019" or 2019, but the ids must be numbers already.
 */
const catalogueChoices = z.object({
  acesVehicleAttributes: z.object({
    year: z.coerce.number(),
    modelId: z.number(),
    subModelId: z.number().optional(),
    engineIds: z.object({ engineVinId: z.number() }).partial().optional(),
  }),
});

/**
 * The VIN form is tried first, so it wins if a request has both. An empty VIN fails there and
 * falls through to the plate form, which drops the vin key. The decoder relies on this when it
 * tests for that key.
 */
const decoderQuery = z.union(
  [z.object({ vin: z.string().min(1) }), z.object({ licensePlate: z.string(), state: z.string().length(2) })],
  'Please give a VIN, or a license plate and its state.',
);

const pick = ({ catalogVehicleId }: Vehicle) => ({ catalogVehicleId });

const listVehicles = (c: RetailerContext) => {
  const shoppingData = shoppingDataOf(c.var.session);
  // Listing the garage ends the guess. The decoder must therefore not reply through this function,
  // or the guess would be gone at once.
  delete shoppingData.guessedVehicleId;
  return c.json(vehiclesReply(shoppingData, c.var.origins));
};

const refuseUnknown = (c: RetailerContext) =>
  refuse(c, 404, { code: '1301', key: 'vehicleNotFound', message: 'We could not find this vehicle.' });

const add = (c: RetailerContext, vehicle: NewVehicle) => {
  addVehicle(shoppingDataOf(c.var.session), c.var.state.world, vehicle);
  return listVehicles(c);
};

const prefer = async (c: RetailerContext, field: string, key: 'vehicleId' | 'catalogVehicleId') => {
  // The body is form data, not JSON. A missing field gives null, which matches no vehicle and
  // leads to the 404.
  const id = new URLSearchParams(await c.req.text()).get(field);
  const shoppingData = shoppingDataOf(c.var.session);
  const found = shoppingData.garage.filter((vehicle: GarageVehicle) => vehicle[key] === id);
  // Two vehicles can have the same catalogue id. If one of them is the preferred one already, the request means the
  // other.
  const vehicle = found.find(({ vehicleId }) => vehicleId !== shoppingData.preferredVehicleId) ?? found[0];
  if (!vehicle) return refuseUnknown(c);
  shoppingData.preferredVehicleId = vehicle.vehicleId;
  return listVehicles(c);
};

/** The garage of a customer or a guest. */
export const garageRoutes = new Hono<RetailerEnv>()
  .get('/ecomm/b2c/:version{v1|v2}/currentUser/vehicles', listVehicles)

  .post('/ecomm/b2c/v2/currentUser/vehicles', async (c) => {
    const { vehicleId } = catalogueId.parse(await c.req.json());
    return findVehicle(vehicleId) ? add(c, { catalogVehicleId: vehicleId }) : refuseUnknown(c);
  })

  .post('/ecomm/b2c/v3/currentUser/vehicles', async (c) => {
    const { year, modelId, subModelId, engineIds } = catalogueChoices.parse(
      await c.req.json(),
    ).acesVehicleAttributes;
    const vehicle = findByChoices(year, modelId, engineIds);
    if (!vehicle) return refuseUnknown(c);
    // The sub model is looked up by its id within this generation. If none has the id, the name
    // stays undefined and the vehicle is added without it.
    const subModel = vehicle.generation.subModels.find(
      (name) => catalogueIds.subModelId(name) === subModelId,
    );
    return add(c, { catalogVehicleId: vehicle.catalogVehicleId, subModel });
  })

  // The older path uses the catalogue id, the newer one the id in the garage.
  .post('/ecomm/b2c/v1/ymme/updatePreferredVehicle', (c) => prefer(c, 'vehicleID', 'catalogVehicleId'))
  .post('/ecomm/b2c/v2/ymme/updatePreferredVehicle', (c) => prefer(c, 'vehicleId', 'vehicleId'))

  .post('/ecomm/b2c/v1/currentUser/vehicle', async (c) => {
    const { vehicleId, change } = readVehicleDetails(await c.req.json());
    const vehicle = ownVehicle(c, vehicleId);
    if (!vehicle) return refuseUnknown(c);
    // Keys in the change that hold undefined overwrite the old values, which is how an emptied
    // field is cleared.
    Object.assign(vehicle, change);
    return c.json({ result: 'success' });
  })

  .delete('/ecomm/b2c/:version{v1|v2}/currentUser/vehicles/defaultVehicle', (c) => {
    // This route must stay above the one with :vehicleId, which would otherwise take
    // "defaultVehicle" for an id. The vehicle itself stays in the garage.
    delete shoppingDataOf(c.var.session).preferredVehicleId;
    return listVehicles(c);
  })

  .delete('/ecomm/b2c/:version{v1|v2}/currentUser/vehicles/:vehicleId', (c) => {
    const shoppingData = shoppingDataOf(c.var.session);
    const index = shoppingData.garage.findIndex((vehicle) => vehicle.vehicleId === c.req.param('vehicleId'));
    if (index < 0) return refuseUnknown(c);
    const [removed] = shoppingData.garage.splice(index, 1);
    // The preferred id must not outlive its vehicle. No other vehicle takes its place here.
    if (shoppingData.preferredVehicleId === removed!.vehicleId) delete shoppingData.preferredVehicleId;
    return listVehicles(c);
  })

  // This request also saves the vehicle. Afterwards, the app only reloads the garage.
  .get('/ecomm/b2c/v2/currentUser/vehicles/vehicleDecoder', (c) => {
    const query = decoderQuery.parse(c.req.query());
    const vin = 'vin' in query ? query.vin.toUpperCase() : undefined;
    const matches = 'vin' in query ? decodeVin(query.vin) : findByPlate(query.licensePlate, query.state);
    // Without a match, the garage and an earlier guess stay untouched.
    if (matches.length === 0) return c.json({ vehiclesInfo: [] });

    const shoppingData = shoppingDataOf(c.var.session);
    // Only the catalogue id of the chosen match is saved, with the VIN in capitals. After a search
    // by plate, vin is undefined.
    const savedVehicle = addVehicle(shoppingData, c.var.state.world, {
      ...pick(chooseMatch(shoppingData, matches, vin)),
      vin,
    });
    shoppingData.guessedVehicleId = savedVehicle.vehicleId;
    // The saved vehicle is left out here because it already leads the reply with its garage id.
    // With matches A, B and C and A saved, B and C follow.
    const otherMatches = matches
      .map(pick)
      .filter((match) => match.catalogVehicleId !== savedVehicle.catalogVehicleId);
    // The customer may choose one of the others. They have no id in the garage yet.
    const found = [
      savedVehicle,
      ...otherMatches.map((other) => ({ ...other, vehicleId: other.catalogVehicleId })),
    ];
    return c.json(vehiclesReply(shoppingData, c.var.origins, found));
  });
