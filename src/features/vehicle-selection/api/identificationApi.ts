/*
 * Serves a picker whose steps are identified by names, not by numeric ids. `getSectionDataList`
 * takes the URL and the mapper of a step from the `steps` table, sends one query shape for all
 * steps and wraps the items in a single section. It reports a failure and throws it again, while
 * `addVehicleToAccount` reports it and returns null.
 */
import { notifyAboutFailure } from '@/analytics/reporting/notifyAboutError';
import { defaultRAParams, URLBuilderRA } from '@/core/endpoints/urlBuilderRA';
import { getRequest, postRequest } from '@/core/http/requests';
import { changeVehicles } from '@/features/garage/api/garageRequests';
import type { VehiclesState } from '@/features/garage/state/vehiclesSlice';
import type { YmmeSection, YmmeSectionItem } from '../state/ymmeRecords';
import type { IdentificationReplies } from './wire';

/** For the older picker: loads the choices and saves a vehicle by its catalogue id. */

export type YmmeStep = keyof IdentificationReplies;

/**
 * The name is also the id, because later queries send the make and the model by name.
 */
const toItem = (name: string): YmmeSectionItem => ({ id: name, title: name });

/**
 * The mapped type ties each mapper to the reply of its own step, and a step added to
 * `IdentificationReplies` doesn't compile until it has an entry here.
 */
const steps: {
  [Step in YmmeStep]: { url: () => string; map: (reply: IdentificationReplies[Step]) => YmmeSectionItem[] };
} = {
  Year: {
    url: URLBuilderRA.getYmmeYearUrl,
    map: (years) => years.map(({ vehicleYear }) => toItem(vehicleYear)),
  },
  Make: {
    url: URLBuilderRA.getYmmeMakeUrl,
    map: (makes) => makes.map(({ vehicleMakeName }) => toItem(vehicleMakeName)),
  },
  Model: {
    url: URLBuilderRA.getYmmeModelUrl,
    map: ({ listOfModels }) => listOfModels.map(toItem),
  },
  Engine: {
    url: URLBuilderRA.getYmmeEngineUrl,
    // The only step whose id differs from its title: it is the id of the vehicle, not the engine's
    // name.
    map: (engines) =>
      engines.map(({ kvVehicleId, kvVehicleEngineName }) => ({
        id: kvVehicleId,
        title: kvVehicleEngineName,
      })),
  },
};

/** Loads the choices of a step. Attributes that aren't chosen yet are sent as empty texts. */
export async function getSectionDataList<Step extends YmmeStep>(
  section: Step,
  { year = '', make = '', model = '' }: { year?: string; make?: string; model?: string },
): Promise<YmmeSection[]> {
  try {
    const { url, map } = steps[section];
    const query = { ...defaultRAParams, vehicleYear: year, vehicleMakeName: make, vehicleModelName: model };
    const reply = await getRequest<IdentificationReplies[Step]>(url(), query);
    // An empty reply still gives one section, with no items.
    return [{ title: section, data: map(reply) }];
  } catch (error) {
    notifyAboutFailure('getSectionDataList', error);
    throw error;
  }
}

/** Adds the vehicle and makes it the default one. Null after a failure. */
export async function addVehicleToAccount(vehicleId: string): Promise<VehiclesState | null> {
  try {
    // The second function is true only if the default vehicle is the requested one, and false if
    // there is no default vehicle.
    return await changeVehicles(
      () => postRequest(URLBuilderRA.getAddNewYmmeUrl(), { vehicleId }),
      ({ defaultVehicle }) => defaultVehicle?.catalogVehicleId === vehicleId,
    );
  } catch (error) {
    notifyAboutFailure('addVehicleToAccount', error, { engineId: vehicleId });
    return null;
  }
}
