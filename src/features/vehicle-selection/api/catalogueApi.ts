import { notifyAboutFailure } from '@/analytics/reporting/notifyAboutFailure';
import { COUNTRY_CODE_USA } from '@/components/kv-mobile-components/utilities/countries';
import { URLBuilderNew } from '@/core/endpoints/urlBuilderNew';
import { getRequest } from '@/core/http/requests';
import { addCatalogueVehicle } from '@/features/garage/api/addCatalogueVehicle';
import type { VehiclesState } from '@/features/garage/state/vehiclesSlice';
import {
  mapEnginesResponse,
  mapMakesResponse,
  mapModelsResponse,
  mapSubModelsResponse,
  mapVehiclePayload,
  mapYearsResponse,
} from './catalogueMappers';
import { EMPTY_SECTION_LIST, YMME_ACES_CONSTANTS, type YmmeModel, type YmmeSection } from './ymmeRecords';

/** The lists of the vehicle-catalogue picker, and how it saves a vehicle. */

const { CUSTOMER_TYPE, SALES_CHANNEL, DEFAULT_VEHICLE_TYPE } = YMME_ACES_CONSTANTS;

const retailer = { country: COUNTRY_CODE_USA, customerType: CUSTOMER_TYPE, salesChannel: SALES_CHANNEL };

interface YearsQuery {
  vehicleType?: string;
  isHolvikOnlyVehicle: boolean;
}
interface MakesQuery extends YearsQuery {
  vehicleYear: string;
}
interface ModelsQuery extends MakesQuery {
  vehicleMakeId: string;
  transitionPhase: boolean;
}
interface SubModelsQuery extends ModelsQuery {
  vehicleModelId: string;
}
interface EnginesQuery extends SubModelsQuery {
  /** Empty when that step was skipped. */
  vehicleSubModelId: string;
}

async function lookUp<Reply>(
  operation: string,
  url: string,
  query: object,
  map: (reply: Reply) => YmmeSection[],
): Promise<YmmeSection[]> {
  try {
    return map(await getRequest<Reply>(url, { ...retailer, ...query }));
  } catch (error) {
    notifyAboutFailure(operation, error);
    throw error;
  }
}

export const getYmmeYears = ({ vehicleType = DEFAULT_VEHICLE_TYPE, isHolvikOnlyVehicle }: YearsQuery) =>
  lookUp(
    'getYmmeYears',
    URLBuilderNew.getYmmeAcesYearsUrl(),
    { type: vehicleType, preview: false, isHolvikOnlyVehicle },
    mapYearsResponse,
  );

export const getYmmeMakes = ({
  vehicleYear,
  vehicleType = DEFAULT_VEHICLE_TYPE,
  isHolvikOnlyVehicle,
}: MakesQuery) =>
  lookUp(
    'getYmmeMakes',
    URLBuilderNew.getYmmeAcesMakesUrl(),
    { type: vehicleType, year: vehicleYear, preview: false, isHolvikOnlyVehicle },
    mapMakesResponse,
  );

export const getYmmeModels = ({
  vehicleYear,
  vehicleMakeId,
  vehicleType = DEFAULT_VEHICLE_TYPE,
  transitionPhase,
  isHolvikOnlyVehicle,
}: ModelsQuery) =>
  lookUp(
    'getYmmeModels',
    URLBuilderNew.getYmmeAcesModelsUrl(),
    {
      year: vehicleYear,
      makeId: vehicleMakeId,
      type: vehicleType,
      preview: false,
      transitionPhase,
      isHolvikOnlyVehicle,
    },
    mapModelsResponse,
  );

export const getYmmeSubModels = ({
  vehicleYear,
  vehicleMakeId,
  vehicleModelId,
  vehicleType = DEFAULT_VEHICLE_TYPE,
  transitionPhase,
  isHolvikOnlyVehicle,
}: SubModelsQuery) =>
  lookUp(
    'getYmmeSubModels',
    URLBuilderNew.getYmmeAcesSubModelsUrl(),
    {
      year: vehicleYear,
      makeId: vehicleMakeId,
      modelId: vehicleModelId,
      type: vehicleType,
      transitionPhase,
      isHolvikOnlyVehicle,
      preview: false,
    },
    mapSubModelsResponse,
  );

export const getYmmeEngines = ({
  vehicleYear,
  vehicleMakeId,
  vehicleModelId,
  vehicleSubModelId,
  vehicleType = DEFAULT_VEHICLE_TYPE,
  transitionPhase,
  isHolvikOnlyVehicle,
}: EnginesQuery) =>
  lookUp(
    'getYmmeEngines',
    URLBuilderNew.getYmmeAcesEnginesUrl(),
    {
      year: vehicleYear,
      makeId: vehicleMakeId,
      modelId: vehicleModelId,
      subModelId: vehicleSubModelId,
      type: vehicleType,
      transitionPhase,
      isHolvikOnlyVehicle,
      preview: false,
    },
    mapEnginesResponse,
  );

interface SectionQuery {
  /** "Year", "Make", "Model", "SubModel" or "Engine". */
  section: string;
  ymmeModel: YmmeModel;
  vehicleType?: string;
  isTransitionPhase: boolean;
  isHolvik: boolean;
}

/** The choices of one step. Fails when they can't be had. */
export async function getSectionDataList({
  section,
  ymmeModel: { year = '', makeId = '', modelId = '', subModelId = '' },
  vehicleType = DEFAULT_VEHICLE_TYPE,
  isTransitionPhase,
  isHolvik,
}: SectionQuery): Promise<YmmeSection[]> {
  const chosen = {
    vehicleYear: year,
    vehicleMakeId: makeId,
    vehicleModelId: modelId,
    vehicleSubModelId: subModelId,
    vehicleType,
    transitionPhase: isTransitionPhase,
    isHolvikOnlyVehicle: isHolvik,
  };
  const lookups: Partial<Record<string, (query: EnginesQuery) => Promise<YmmeSection[]>>> = {
    Year: getYmmeYears,
    Make: getYmmeMakes,
    Model: getYmmeModels,
    SubModel: getYmmeSubModels,
    Engine: getYmmeEngines,
  };
  try {
    return (await lookups[section]?.(chosen)) ?? EMPTY_SECTION_LIST;
  } catch (error) {
    notifyAboutFailure('getSectionDataList', error);
    throw error;
  }
}

/** The names of the kinds of vehicle. Empty when they can't be had. */
export async function getYmmeAcesVehicleTypes({ isHolvik }: { isHolvik: boolean }): Promise<string[]> {
  try {
    const query = { ...retailer, isHolvikOnlyVehicle: isHolvik, preview: false };
    const types = await getRequest<string[]>(URLBuilderNew.getYmmeAcesTypesUrl(), query);
    // A reply that is no list fails here, not while it is drawn.
    return types.map(String);
  } catch (error) {
    notifyAboutFailure('getYmmeAcesVehicleTypes', error);
    return [];
  }
}

/** Saves the chosen vehicle; the customer then shops for it. Resolves to null when it has failed. */
export async function addVehicleToAccount({
  ymmeModel,
  vehicleType = DEFAULT_VEHICLE_TYPE,
}: {
  ymmeModel: YmmeModel;
  vehicleType?: string;
}): Promise<VehiclesState | null> {
  try {
    return await addCatalogueVehicle(mapVehiclePayload({ ymmeModel, vehicleType }));
  } catch (error) {
    notifyAboutFailure('addVehicleToAccount', error, { ...ymmeModel });
    return null;
  }
}
