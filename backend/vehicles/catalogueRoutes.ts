/*
 * Serves the steps of a vehicle picker, each narrowed by the choices made before it. A route
 * parses just the choices its step needs, passes them to findMatching and reduces the matching
 * vehicles to the distinct options of that step. The ids in one reply come back as parameters of
 * the next request, from type and year through make and model to the submodels and engines.
 */
import { Hono } from 'hono';
import { z } from 'zod';
import type {
  EngineReply,
  MakesReply,
  ModelsReply,
  SubModelReply,
} from '../../src/features/vehicle-selection/api/wire';
import type { RetailerEnv } from '../server/context';
import {
  catalogueIds,
  engineIds,
  holvikVehicleId,
  typeOf,
  vehicleTypes,
} from '../world/vehicles/catalogueIds';
import { vehicles } from '../world/vehicles/vehicles';
import { newestFirst, unique } from './lists';

const prefix = '/sls/pd/product-discovery-vehicle-configuration-lookup-bs/v1';

/**
 * Only digits pass, so an empty text, "-1" or "1.5" is refused instead of becoming a number.
 */
const number = z.string().regex(/^\d+$/).transform(Number);
/**
 * The full set of choices, from which the routes pick or omit fields. Other parameters in the
 * query are dropped by the parse. The text "false" really becomes false here, while a plain
 * conversion to a boolean would make it true.
 */
const choices = z.object({
  type: z.enum(vehicleTypes),
  isHolvikOnlyVehicle: z.stringbool().default(false),
  year: number,
  makeId: number,
  modelId: number,
});
type Choices = z.infer<typeof choices>;

/** The vehicles that match the choices so far. */
const findMatching = ({ type, isHolvikOnlyVehicle, year, makeId, modelId }: Partial<Choices>) =>
  vehicles.filter((vehicle) => {
    const { model, body } = vehicle.generation;
    // A choice that is not made yet is undefined and falls back to the vehicle's own value, so its
    // comparison holds: without a year, a vehicle of 2013 compares 2013 with 2013. The type has no
    // such fallback and must be given.
    return (
      typeOf(body) === type &&
      (!isHolvikOnlyVehicle || holvikVehicleId(vehicle) !== undefined) &&
      (year ?? vehicle.year) === vehicle.year &&
      (makeId ?? model.make.makeId) === model.make.makeId &&
      (modelId ?? model.modelId) === model.modelId
    );
  });

const popularMakes = ['Chevrolet', 'Dodge', 'Ford', 'Honda', 'Hyundai', 'Jeep', 'Nissan', 'Toyota'];

/** The vehicle catalogue: the list for each step of the picker. */
export const vehicleCatalogueRoutes = new Hono<RetailerEnv>()
  .get(`${prefix}/vehicle-types`, (c) => {
    const { isHolvikOnlyVehicle } = choices.pick({ isHolvikOnlyVehicle: true }).parse(c.req.query());
    // A type is offered only if at least one vehicle would be left after choosing it, so the next
    // step can't start empty.
    return c.json(vehicleTypes.filter((type) => findMatching({ type, isHolvikOnlyVehicle }).length > 0));
  })

  .get(`${prefix}/vehicle-years`, (c) =>
    c.json(
      newestFirst(findMatching(choices.pick({ type: true, isHolvikOnlyVehicle: true }).parse(c.req.query()))),
    ),
  )

  .get(`${prefix}/vehicle-makes`, (c) => {
    const chosen = choices.omit({ makeId: true, modelId: true }).parse(c.req.query());
    // Duplicates are removed by object identity, so this has to happen before the makes are mapped
    // to new objects, which would all differ from each other.
    const makes = unique(findMatching(chosen).map(({ generation }) => generation.model.make)).map(
      ({ makeId, name }) => ({ makeId, makeName: name }),
    );
    // The second list holds all makes, so a popular make is in both. Types other than cars and
    // trucks get an empty first list.
    return c.json({
      popularMakes:
        chosen.type === 'Car & Truck' ? makes.filter(({ makeName }) => popularMakes.includes(makeName)) : [],
      otherMakes: makes,
    } satisfies MakesReply);
  })

  .get(`${prefix}/vehicle-models`, (c) => {
    const chosen = choices.omit({ modelId: true }).parse(c.req.query());
    const models = unique(findMatching(chosen).map(({ generation }) => generation.model));
    // A missing display name becomes null, because JSON would leave out an undefined field.
    const toReply = (list: typeof models) =>
      list.map(({ modelId, name, displayName = null }) => ({
        modelId,
        modelName: name,
        modelDisplayName: displayName,
        vehicleTypeId: catalogueIds.typeId(chosen.type),
      }));
    // As with the makes, popular models are repeated in the full list.
    return c.json({
      popularModels: toReply(models.filter(({ popular }) => popular)),
      otherModels: toReply(models),
    } satisfies ModelsReply);
  })

  .get(`${prefix}/vehicle-submodels`, (c) => {
    const chosen = choices.parse(c.req.query());
    // Submodels belong to the generation, which several vehicles can share, so the same names turn
    // up repeatedly before unique removes them.
    const subModels = unique(findMatching(chosen).flatMap(({ generation }) => generation.subModels));
    return c.json(
      subModels.map((subModelName) => ({
        subModelId: catalogueIds.subModelId(subModelName),
        subModelName,
        vehicleTypeId: catalogueIds.typeId(chosen.type),
      })) satisfies SubModelReply[],
    );
  })

  .get(`${prefix}/vehicle-engines`, (c) =>
    c.json(
      findMatching(choices.parse(c.req.query()))
        .filter(({ engine }) => engine)
        .map((vehicle) => ({
          engineIds: engineIds(vehicle),
          engineName: vehicle.engine,
          driveTypeId: catalogueIds.driveTypeId(vehicle.generation.drive),
          driveTypeName: vehicle.generation.drive,
          regionName: 'United States',
          holvikVehicleId: holvikVehicleId(vehicle),
        })) satisfies EngineReply[],
    ),
  );
