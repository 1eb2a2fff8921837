/*
 * Looks up vehicles by license plate in two ways: one goes through `decodeAndSave` because its
 * request changes the garage, the other only identifies matches. Both report an error and return
 * null instead of rejecting. Callers must therefore keep null, a failure, apart from an empty
 * list, which means that nothing matched.
 */
import { notifyAboutError } from '@/analytics/reporting/notifyAboutError';
import { URLBuilderNew } from '@/core/endpoints/urlBuilderNew';
import { defaultRAParams } from '@/core/endpoints/urlBuilderRA';
import { required } from '@/core/http/required';
import { getRequest } from '@/core/http/requests';
import { decodeAndSave } from '@/features/garage/api/garageRequests';
import type { VehicleLookupMatch } from '@/features/garage/api/vehicleMappers';
import type { VehicleInfo, VehiclesReply } from '@/features/garage/api/wire';
import { identifyVehicles } from './identifyVehicles';

/**
 * Shared by both lookups, so their failures appear under the same name in the reports.
 */
const reportLookupError = (error: unknown, licensePlate: string, stateCode: string) =>
  notifyAboutError(`GeneralGetVehiclesByLicensePlate: ${(error as Error).message}`, {
    licensePlate,
    stateCode,
  });

/** The back end also saves the vehicle, so the garage only needs to be read again. */
export async function getAcesVehiclesByLicensePlate(
  licensePlate: string,
  state: string,
): Promise<VehicleInfo[] | null> {
  try {
    const query = { ...defaultRAParams, licensePlate, callingClient: 'SC1', state };
    const url = URLBuilderNew.getAcesVehicleDecoderUrl();
    const reply = await decodeAndSave(() => getRequest<VehiclesReply>(url, query));
    // Inside the `try`, so an error from `required` is also reported and turned into null.
    return required(reply.vehiclesInfo, 'vehicles');
  } catch (error) {
    reportLookupError(error, licensePlate, state);
    return null;
  }
}

export async function getVehiclesByLicensePlate(
  licensePlateNumber: string,
  licensePlateState: string,
): Promise<VehicleLookupMatch[] | null> {
  try {
    // The `await` keeps a rejection inside this `try`; a bare `return` would pass it to the
    // caller.
    return await identifyVehicles({ licensePlateNumber, licensePlateState });
  } catch (error) {
    reportLookupError(error, licensePlateNumber, licensePlateState);
    return null;
  }
}
