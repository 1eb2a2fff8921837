/*
 * Builds the app's view of garage vehicles by joining two sources: what the customer entered, and
 * the catalogue vehicle behind it. vehiclesReply maps each entry through toVehicleInfo, which adds
 * the name and the attributes. Nothing here changes the garage. By default the reply covers the
 * whole garage, but a caller can pass its own list, as the decoder does with matches that aren't
 * saved.
 */
import type { VehicleInfo, VehiclesReply } from '../../src/features/garage/api/wire';
import type { AcesVehicleAttributes } from '../../src/features/garage/state/vehicleRecords';
import { vehiclePicture } from '../catalogue/pictureAddresses';
import type { Origins } from '../server/origins';
import { recallsOf } from '../world/repair/recalls';
import { catalogueIds, engineIds, holvikVehicleId, typeOf } from '../world/vehicles/catalogueIds';
import { findVehicle } from '../world/vehicles/vehicles';
import type { ShoppingData, GarageVehicle, Vehicle } from '../world/types';

/**
 * A vehicle without an engine gets no engine ids, drive type id or drive type name. Fields that
 * are undefined vanish from the JSON, so the app doesn't see them at all.
 */
const toAttributes = (vehicle: Vehicle, subModel?: string): AcesVehicleAttributes => {
  const { model, body, drive } = vehicle.generation;
  return {
    year: String(vehicle.year),
    makeId: model.make.makeId,
    modelId: model.modelId,
    vehicleTypeId: catalogueIds.typeId(typeOf(body)),
    holvikVehicleId: holvikVehicleId(vehicle),
    vehicleQuestionsIds: {
      ...(vehicle.engine && { ...engineIds(vehicle), driveTypeId: catalogueIds.driveTypeId(drive) }),
      subModelId: subModel === undefined ? undefined : catalogueIds.subModelId(subModel),
    },
    vehicleQuestionsNames: {
      makeName: vehicle.make,
      modelName: vehicle.model,
      subModelName: subModel,
      driveTypeName: vehicle.engine ? drive : undefined,
      vehicleTypeName: typeOf(body),
    },
  };
};

/**
 * Empty parts are dropped before joining, so a vehicle without a sub model or an engine gets no
 * double spaces.
 */
export const nameOf = ({ year, make, model, engine }: Vehicle, subModel = '') =>
  [year, make, model, subModel, engine].filter(Boolean).join(' ');

const toVehicleInfo = (
  garageVehicle: GarageVehicle,
  preferredVehicle: boolean,
  origins: Origins,
): VehicleInfo => {
  // The catalogue must know every vehicle in the list. An unknown id would make the next line
  // throw and fail the whole reply, so ids have to be checked before they are saved.
  const vehicle = findVehicle(garageVehicle.catalogVehicleId)!;
  const isCar = typeOf(vehicle.generation.body) === 'Car & Truck';
  // Numbers are sent as texts, such as "128950", and most unknown values as an empty text.
  // Recalls, guides and specifications depend on the catalogue vehicle alone.
  return {
    vehicleId: garageVehicle.vehicleId,
    catalogVehicleId: garageVehicle.catalogVehicleId,
    vehicleName: nameOf(vehicle, garageVehicle.subModel),
    year: String(vehicle.year),
    make: vehicle.make,
    model: vehicle.model,
    engine: vehicle.engine,
    color: garageVehicle.color ?? '',
    nickName: garageVehicle.nickName ?? '',
    vin: garageVehicle.vin ?? '',
    severeOrNormal: garageVehicle.drivingCondition ?? '',
    selectMileageRate: garageVehicle.mileageRatePer ?? '',
    sendIntervals: garageVehicle.sendIntervals ?? false,
    estimatedMileage: garageVehicle.estimatedMileage?.toString() ?? '',
    // Null if it isn't known. The field itself must be there, as it marks a vehicle of the vehicle catalogue.
    mileageRate: garageVehicle.mileageRate?.toString() ?? null,
    hasRecalls: recallsOf(vehicle).length > 0,
    hasRepairGuides: isCar,
    hasSpecifications: isCar,
    vehicleImageURL: vehiclePicture(vehicle.generation.body, garageVehicle.color, origins),
    preferredVehicle,
    acesVehicleAttributes: toAttributes(vehicle, garageVehicle.subModel),
  };
};

/** The reply to every call that lists or changes the garage. */
export const vehiclesReply = (
  { garage, preferredVehicleId }: ShoppingData,
  origins: Origins,
  chosen: GarageVehicle[] = garage,
): VehiclesReply => ({
  vehiclesInfo: chosen.map((garageVehicle) =>
    toVehicleInfo(garageVehicle, garageVehicle.vehicleId === preferredVehicleId, origins),
  ),
});
