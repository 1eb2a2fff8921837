import { URLBuilderNew } from '@/core/endpoints/urlBuilderNew';
import { postRequest } from '@/core/http/requests';
import type { VehiclesState } from '../state/vehiclesSlice';
import { changeVehicles } from './garageRequests';
import type { AcesVehicleRequest } from './wire';

/** True if every chosen attribute matches. Another engine takes other parts. */
function isDefaultVehicle(
  { year, makeId, modelId, subModelId, driveTypeId, engineIds }: AcesVehicleRequest['acesVehicleAttributes'],
  { defaultVehicle }: VehiclesState,
): boolean {
  if (!defaultVehicle) return false;
  const knownAnswers = { ...defaultVehicle.vehicleQuestionsIds };
  const chosen = Object.entries({ subModelId, driveTypeId, ...engineIds }).filter(
    ([, id]) => id !== undefined,
  );
  return (
    defaultVehicle.year === String(year) &&
    defaultVehicle.makeId === makeId &&
    defaultVehicle.modelId === modelId &&
    chosen.every(([name, id]) => knownAnswers[name as keyof typeof knownAnswers] === id)
  );
}

/** Adds a vehicle from the vehicle catalogue and makes it the default one. */
export const addCatalogueVehicle = (vehicle: AcesVehicleRequest): Promise<VehiclesState> =>
  changeVehicles(
    () => postRequest(URLBuilderNew.addNewYmmeAcesUrl(), vehicle),
    (garage) => isDefaultVehicle(vehicle.acesVehicleAttributes, garage),
  );
