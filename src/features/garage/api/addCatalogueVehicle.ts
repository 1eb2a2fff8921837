import { URLBuilderNew } from '@/core/endpoints/urlBuilderNew';
import { postRequest } from '@/core/http/requests';
import type { VehiclesState } from '../state/vehiclesSlice';
import { changeVehicles } from './garageRequests';
import type { AcesVehicleRequest } from './wire';

/** Whether the customer shops for it now. All that they have chosen must agree: another engine takes other parts. */
function isShoppedFor(
  { year, makeId, modelId, subModelId, driveTypeId, engineIds }: AcesVehicleRequest['acesVehicleAttributes'],
  { defaultVehicle }: VehiclesState,
): boolean {
  if (!defaultVehicle) return false;
  const known = { ...defaultVehicle.vehicleQuestionsIds };
  const chosen = Object.entries({ subModelId, driveTypeId, ...engineIds }).filter(
    ([, id]) => id !== undefined,
  );
  return (
    defaultVehicle.year === String(year) &&
    defaultVehicle.makeId === makeId &&
    defaultVehicle.modelId === modelId &&
    chosen.every(([name, id]) => known[name as keyof typeof known] === id)
  );
}

/** Adds a vehicle of the vehicle catalogue; the customer then shops for it. */
export const addCatalogueVehicle = (vehicle: AcesVehicleRequest): Promise<VehiclesState> =>
  changeVehicles(
    () => postRequest(URLBuilderNew.addNewYmmeAcesUrl(), vehicle),
    (garage) => isShoppedFor(vehicle.acesVehicleAttributes, garage),
  );
