import { DrivingCondition, MileageRate, type GarageVehicle } from '../state/vehicleRecords';
import { initialState, type VehiclesState } from '../state/vehiclesSlice';
import type { AcesVehicleRequest, VehicleInfo, VehiclesReply } from './wire';

/** A vehicle that the older decoder has found. Its id is the catalogue's. */
export interface VehicleLookupMatch {
  vehicleId: string;
  vehicleDisplayName: string;
}

const mileageRates: Partial<Record<string, MileageRate>> = {
  mileageRatePerDay: MileageRate.day,
  mileageRatePerWeek: MileageRate.week,
  mileageRatePerMonth: MileageRate.month,
  mileageRatePerYear: MileageRate.year,
};

export const parseMileageRateType = (word = '') => mileageRates[word] ?? MileageRate.month;

export function parseVehicle(info: VehicleInfo): GarageVehicle {
  const { acesVehicleAttributes: attributes } = info;
  const names = attributes?.vehicleQuestionsNames;
  const mileage = info.estimatedMileage || '';
  return {
    ...attributes,
    vehicleId: info.vehicleId || '',
    catalogVehicleId: info.catalogVehicleId,
    displayName: info.vehicleName || '',
    vehicleName: info.vehicleName || '',
    aliasName: info.nickName || '',
    nickName: info.nickName || '',
    year: info.year || attributes?.year || '',
    make: info.make || names?.makeName || '',
    model: info.model || names?.modelName || '',
    engine: info.engine || '',
    engineCylinder: info.engine || '',
    color: info.color || '',
    vin: info.vin || '',
    imageURL: info.vehicleImageURL || '',
    vehicleImageURL: info.vehicleImageURL || '',
    estimatedMileage: mileage,
    maintenance: {
      drivingCondition: info.severeOrNormal === 'severe' ? DrivingCondition.severe : DrivingCondition.normal,
      mileageRateType: parseMileageRateType(info.selectMileageRate),
      sendIntervals: !!info.sendIntervals,
      currentMileage: mileage,
      mileageRate: info.mileageRate || '',
    },
    hasRecalls: info.hasRecalls,
    hasRepairGuides: info.hasRepairGuides,
    hasSpecifications: info.hasSpecifications || false,
    hasComponents: false,
    acesVehicleAttributes: attributes,
  };
}

/** By character code, so that the order is the same on every phone. */
const compareTexts = (one: string, other: string) => Number(one > other) - Number(one < other);

const byYearAndMake = (one: GarageVehicle, other: GarageVehicle) =>
  compareTexts(other.year, one.year) || compareTexts(one.make, other.make);

/** A preferred vehicle without a name is shown nowhere, but it still counts. */
export function mapGetVehicleResponse(reply: VehiclesReply): VehiclesState {
  // Of an empty garage there may be no list. Only what doesn't speak of vehicles at all is no answer.
  if (!('vehiclesInfo' in reply)) throw new Error('The reply has no vehicles');
  const { vehiclesInfo = [] } = reply;
  const preferred = vehiclesInfo.find(({ preferredVehicle }) => preferredVehicle);
  const others = vehiclesInfo.filter(({ preferredVehicle }) => !preferredVehicle);
  return {
    ...initialState,
    defaultVehicle: preferred?.vehicleName ? parseVehicle(preferred) : null,
    vehicles: others.map(parseVehicle).sort(byYearAndMake),
    vehicleCount: vehiclesInfo.length,
    hasFetchedOtherVehicles: true,
  };
}

const toNumber = (value?: string | number) => (value ? Number(value) : undefined);

export function mapVehicleRawToVehicleRequest(info: VehicleInfo): AcesVehicleRequest {
  const { acesVehicleAttributes: attributes } = info;
  const { subModelId, driveTypeId, engineBaseId, aspirationId, cylinderHeadTypeId, engineVinId } =
    attributes?.vehicleQuestionsIds ?? {};
  const { subModelName, driveTypeName, vehicleTypeName } = attributes?.vehicleQuestionsNames ?? {};
  return {
    acesVehicleAttributes: {
      engineIds: { engineBaseId, aspirationId, cylinderHeadTypeId, engineVinId },
      engineName: info.engine || undefined,
      year: toNumber(info.year),
      makeId: Number(attributes?.makeId),
      makeName: info.make ?? '',
      modelId: Number(attributes?.modelId),
      modelName: info.model ?? '',
      subModelId: toNumber(subModelId),
      subModelName,
      driveTypeId,
      driveTypeName,
      holvikVehicleId: attributes?.holvikVehicleId,
      vehicleTypeName,
      vehicleTypeId: attributes?.vehicleTypeId,
    },
  };
}

/** Tells the matches of the vehicle catalogue's decoder from those of the older one. */
export const isAcesVinLicensePlateData = (match: VehicleInfo | VehicleLookupMatch): match is VehicleInfo =>
  'mileageRate' in match;
