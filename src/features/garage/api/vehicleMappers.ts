import { DrivingCondition, MileageRate, type GarageVehicle } from '../state/vehicleRecords';
import { initialState, type VehiclesState } from '../state/vehiclesSlice';
import type { AcesVehicleRequest, VehicleInfo, VehiclesReply } from './wire';

/** A vehicle that the older decoder has found. `vehicleId` is the catalogue's id, not one of the garage. */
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

/** Compares by character code, so that the order doesn't depend on the phone's language. */
const compareTexts = (a: string, b: string) => Number(a > b) - Number(a < b);

const byYearAndMake = (a: GarageVehicle, b: GarageVehicle) =>
  compareTexts(b.year, a.year) || compareTexts(a.make, b.make);

/** A preferred vehicle without a name isn't shown, but it counts. */
export function mapGetVehicleResponse(reply: VehiclesReply): VehiclesState {
  // An empty garage may have no list (`vehiclesInfo` is undefined). A reply without the field is an error.
  if (!('vehiclesInfo' in reply)) throw new Error('The reply has no vehicles');
  const { vehiclesInfo = [] } = reply;
  const preferred = vehiclesInfo.find(({ preferredVehicle }) => preferredVehicle);
  const otherVehicles = vehiclesInfo.filter(({ preferredVehicle }) => !preferredVehicle);
  return {
    ...initialState,
    defaultVehicle: preferred?.vehicleName ? parseVehicle(preferred) : null,
    vehicles: otherVehicles.map(parseVehicle).sort(byYearAndMake),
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

/** True for a vehicle from the newer decoder, false for one from the older decoder. */
export const isAcesVinLicensePlateData = (match: VehicleInfo | VehicleLookupMatch): match is VehicleInfo =>
  'mileageRate' in match;
