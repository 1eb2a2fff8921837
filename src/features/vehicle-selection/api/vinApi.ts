/*
 * Turns a VIN into vehicles or an alert that can be shown to the customer. `decodeVin` checks the
 * text, then a configuration flag selects the lookup: one saves a vehicle on the way, the other
 * only finds matches. Both lookups report their errors and throw them again, and `decodeVin` turns
 * those into an alert.
 */
import { notifyAboutError } from '@/analytics/reporting/notifyAboutError';
import { trackEvent } from '@/analytics/reporting/trackEvent';
import { getACESEndpointsEnabled, getMonetateFlags } from '@/core/configuration/monetateFlags';
import { URLBuilderNew } from '@/core/endpoints/urlBuilderNew';
import { required } from '@/core/http/required';
import { getRequest } from '@/core/http/requests';
import { getState } from '@/core/store/storeAccess';
import { decodeAndSave } from '@/features/garage/api/garageRequests';
import type { VehicleLookupMatch } from '@/features/garage/api/vehicleMappers';
import type { VehicleInfo, VehiclesReply } from '@/features/garage/api/wire';
import { identifyVehicles } from './identifyVehicles';

/**
 * The flag decides which of the two types a result contains.
 */
export type VehicleMatch = VehicleLookupMatch | VehicleInfo;

/** Either at least one vehicle, or an alert for the customer. */
export type VinResult = { vehicles: VehicleMatch[] } | { alertTitle: string; alertMessage: string };

/**
 * The return type `never` lets the callers write `return reportAndThrow(...)` without widening
 * their own result type.
 */
function reportAndThrow(error: unknown, vin: string): never {
  notifyAboutError(`GeneralBarcodeError: ${(error as Error).message}`, { vin });
  throw error;
}

export async function getVehiclesByVin(vin: string): Promise<VehicleLookupMatch[]> {
  try {
    return await identifyVehicles({ vehicleIdentificationNumber: vin });
  } catch (error) {
    return reportAndThrow(error, vin);
  }
}

/** The back end also saves the first vehicle, so the garage only needs to be read again. */
export async function getAcesVehiclesByVin(vin: string, transitionPhase: boolean): Promise<VehicleInfo[]> {
  try {
    const query = { vin, transitionPhase };
    const url = URLBuilderNew.getAcesVehicleDecoderUrl();
    const reply = await decodeAndSave(() => getRequest<VehiclesReply>(url, query));
    // An error from `required` takes the same path as a failed request.
    return required(reply.vehiclesInfo, 'vehicles');
  } catch (error) {
    return reportAndThrow(error, vin);
  }
}

/** Finds the vehicles for a typed or scanned VIN. Some scanners add a character at the front. Never rejects. */
export async function decodeVin(text: string): Promise<VinResult> {
  // Removes exactly one character: 18 become 17, but 19 become 18 and fail the check below.
  const vin = text.length > 17 ? text.slice(1) : text;
  // Rejects the text before any request is sent. Small letters are accepted and sent unchanged.
  if (!/^[a-zA-Z0-9]{11,17}$/.test(vin)) {
    trackEvent('error_scan_vin', { errorMsg: 'please provide a valid vin' });
    return { alertTitle: 'Kestrova', alertMessage: 'Your VIN barcode is invalid.' };
  }
  try {
    // Read on each call, so a changed flag applies to the next VIN.
    const state = getState();
    const vehicles = getACESEndpointsEnabled(state)
      ? await getAcesVehiclesByVin(vin, !!getMonetateFlags(state).transitionPhase)
      : await getVehiclesByVin(vin);
    // An empty list isn't an error: the VIN was well-formed, but no vehicle matched it.
    if (vehicles.length > 0) return { vehicles };
    const alertMessage = 'Sorry, we could not find the car for given VIN number.';
    return { alertTitle: 'Kestrova', alertMessage };
  } catch {
    // Doesn't report again, because the lookups have already done so.
    return { alertTitle: 'Something Went Wrong', alertMessage: 'Please try again in a few moments.' };
  }
}
