/*
 * Asks the catalogue for one picker step at a time and hands the finished choice to the garage.
 * `getSectionDataList` turns the picker's model into `Choices` and finds the lookup for the step,
 * which sends only the parameters listed for that step and maps the reply to sections. Failed
 * lookups are reported and thrown again, so a caller can tell a failure from an empty list.
 * Loading the vehicle types and adding a vehicle report the error too, but then return an empty
 * list or null.
 */
import { notifyAboutFailure } from '@/analytics/reporting/notifyAboutError';
import { COUNTRY_CODE_USA } from '@/core/constants';
import { URLBuilderNew } from '@/core/endpoints/urlBuilderNew';
import { getRequest } from '@/core/http/requests';
import { addCatalogueVehicle } from '@/features/garage/api/addCatalogueVehicle';
import type { VehiclesState } from '@/features/garage/state/vehiclesSlice';
import {
  EMPTY_SECTION_LIST,
  YMME_ACES_CONSTANTS,
  type YmmeModel,
  type YmmeSection,
} from '../state/ymmeRecords';
import {
  mapEnginesResponse,
  mapMakesResponse,
  mapModelsResponse,
  mapSubModelsResponse,
  mapVehiclePayload,
  mapYearsResponse,
} from './catalogueMappers';

/** For the newer picker: loads the choices from the vehicle catalogue and saves a vehicle. */

const { CUSTOMER_TYPE, SALES_CHANNEL, DEFAULT_VEHICLE_TYPE } = YMME_ACES_CONSTANTS;

/**
 * Spread first into the queries, so these parameters lead them in this order. The tests compare
 * the whole query text, order included.
 */
const retailer = { country: COUNTRY_CODE_USA, customerType: CUSTOMER_TYPE, salesChannel: SALES_CHANNEL };

/** The choices so far. The sub-model is empty if that step was skipped. */
interface Choices {
  vehicleType?: string;
  vehicleYear: string;
  vehicleMakeId: string;
  vehicleModelId: string;
  vehicleSubModelId: string;
  transitionPhase: boolean;
  isHolvikOnlyVehicle: boolean;
}

/**
 * Translates the choices to the parameter names of the catalogue. `??` replaces only a missing
 * vehicle type; an empty text would be sent as it is.
 */
const toQuery = (choices: Choices) => ({
  type: choices.vehicleType ?? DEFAULT_VEHICLE_TYPE,
  year: choices.vehicleYear,
  makeId: choices.vehicleMakeId,
  modelId: choices.vehicleModelId,
  subModelId: choices.vehicleSubModelId,
  transitionPhase: choices.transitionPhase,
  isHolvikOnlyVehicle: choices.isHolvikOnlyVehicle,
  preview: false,
});

/** Creates the function that loads the choices of a step. The request has `parameters` in this order. */
const createLookup =
  <Reply>(
    operation: string,
    getUrl: () => string,
    parameters: (keyof ReturnType<typeof toQuery>)[],
    map: (reply: Reply) => YmmeSection[],
  ) =>
  async (choices: Choices): Promise<YmmeSection[]> => {
    const query = toQuery(choices);
    // The order of `parameters` becomes the order in the query. For the step "Make" with the year
    // 2013 this gives `type`, `year`, `preview` and `isHolvikOnlyVehicle`; a `makeId` left from an
    // earlier choice isn't sent.
    const selectedParameters = Object.fromEntries(parameters.map((name) => [name, query[name]]));
    try {
      // The `await` and the call of `map` are inside the `try`, so a reply that the mapper can't
      // read is reported like a failed request.
      return map(await getRequest<Reply>(getUrl(), { ...retailer, ...selectedParameters }));
    } catch (error) {
      // Reports under the name of the step's own lookup, which `getSectionDataList` doesn't
      // include in its report.
      notifyAboutFailure(operation, error);
      throw error;
    }
  };

export const getYmmeYears = createLookup(
  'getYmmeYears',
  URLBuilderNew.getYmmeAcesYearsUrl,
  ['type', 'preview', 'isHolvikOnlyVehicle'],
  mapYearsResponse,
);
export const getYmmeMakes = createLookup(
  'getYmmeMakes',
  URLBuilderNew.getYmmeAcesMakesUrl,
  ['type', 'year', 'preview', 'isHolvikOnlyVehicle'],
  mapMakesResponse,
);
export const getYmmeModels = createLookup(
  'getYmmeModels',
  URLBuilderNew.getYmmeAcesModelsUrl,
  ['year', 'makeId', 'type', 'preview', 'transitionPhase', 'isHolvikOnlyVehicle'],
  mapModelsResponse,
);
export const getYmmeSubModels = createLookup(
  'getYmmeSubModels',
  URLBuilderNew.getYmmeAcesSubModelsUrl,
  ['year', 'makeId', 'modelId', 'type', 'transitionPhase', 'isHolvikOnlyVehicle', 'preview'],
  mapSubModelsResponse,
);
/**
 * The only lookup that sends `subModelId`. After a skipped step it goes out as an empty text and
 * isn't left out.
 */
export const getYmmeEngines = createLookup(
  'getYmmeEngines',
  URLBuilderNew.getYmmeAcesEnginesUrl,
  ['year', 'makeId', 'modelId', 'subModelId', 'type', 'transitionPhase', 'isHolvikOnlyVehicle', 'preview'],
  mapEnginesResponse,
);

/**
 * The keys must equal the section names of the picker. `Partial` makes the type admit that a name
 * may have no lookup, so the caller has to handle that case.
 */
const lookups: Partial<Record<string, (choices: Choices) => Promise<YmmeSection[]>>> = {
  Year: getYmmeYears,
  Make: getYmmeMakes,
  Model: getYmmeModels,
  SubModel: getYmmeSubModels,
  Engine: getYmmeEngines,
};

interface SectionQuery {
  /** "Year", "Make", "Model", "SubModel" or "Engine". */
  section: string;
  ymmeModel: YmmeModel;
  vehicleType?: string;
  isTransitionPhase: boolean;
  isHolvik: boolean;
}

/** Loads the choices of a step. Rejects after a failure. */
export async function getSectionDataList({
  section,
  ymmeModel: { year = '', makeId = '', modelId = '', subModelId = '' },
  vehicleType,
  isTransitionPhase,
  isHolvik,
}: SectionQuery): Promise<YmmeSection[]> {
  // `vehicleType` may stay undefined here, because `toQuery` fills in the default. The other
  // choices were already defaulted to empty texts.
  const choices = {
    vehicleType,
    vehicleYear: year,
    vehicleMakeId: makeId,
    vehicleModelId: modelId,
    vehicleSubModelId: subModelId,
    transitionPhase: isTransitionPhase,
    isHolvikOnlyVehicle: isHolvik,
  };
  try {
    // An unknown section, such as "Trim", sends no request and gives the empty list.
    return (await lookups[section]?.(choices)) ?? EMPTY_SECTION_LIST;
  } catch (error) {
    notifyAboutFailure('getSectionDataList', error);
    throw error;
  }
}

/** Loads the names of the vehicle types. Empty after a failure. */
export async function getYmmeAcesVehicleTypes({ isHolvik }: { isHolvik: boolean }): Promise<string[]> {
  try {
    const query = { ...retailer, isHolvikOnlyVehicle: isHolvik, preview: false };
    const types = await getRequest<string[]>(URLBuilderNew.getYmmeAcesTypesUrl(), query);
    // Makes an invalid reply fail here and not during rendering.
    return types.map(String);
  } catch (error) {
    // A reply that isn't a list also ends here, because it has no `map` method.
    notifyAboutFailure('getYmmeAcesVehicleTypes', error);
    return [];
  }
}

/** Adds the chosen vehicle and makes it the default one. Null after a failure. */
export async function addVehicleToAccount({
  ymmeModel,
  vehicleType = DEFAULT_VEHICLE_TYPE,
}: {
  ymmeModel: YmmeModel;
  vehicleType?: string;
}): Promise<VehiclesState | null> {
  try {
    // Without the `await`, a rejection would go straight to the caller and skip the report and the
    // null.
    return await addCatalogueVehicle(mapVehiclePayload({ ymmeModel, vehicleType }));
  } catch (error) {
    notifyAboutFailure('addVehicleToAccount', error, { ...ymmeModel });
    return null;
  }
}
