import { countClearings, setVehicleCookies } from '@/core/cookies/cookies';
import type { VehiclesState } from '@/features/garage/state/vehiclesSlice';
import { mapGetVehicleResponse } from './vehicleMappers';
import type { VehiclesReply } from './wire';

let changes = 0;
let lastChange: Promise<unknown> = Promise.resolve();

/**
 * Sends a request that changes the garage, and writes the vehicle that is preferred now into the cookies. Such requests
 * go one after the other: of two that overlap, the first might be answered last, and the app would shop for a vehicle
 * that the customer has left.
 */
export function changeVehicles(request: () => Promise<VehiclesReply>): Promise<VehiclesState> {
  changes += 1;
  const change = lastChange.then(async () => {
    const session = countClearings();
    const garage = mapGetVehicleResponse(await request());
    if (session !== countClearings()) throw new Error('The customer has signed out since.');
    await setVehicleCookies(garage);
    return garage;
  });
  lastChange = change.catch(() => {});
  return change;
}

/** Reads the garage. What was overtaken by a change or a sign-out, a failure too, says nothing and is read again. */
export async function readVehicles(request: () => Promise<VehiclesReply>): Promise<VehiclesState | null> {
  await lastChange;
  const before = changes + countClearings();
  const garage = await request()
    .then(mapGetVehicleResponse)
    .catch(() => null);
  return before === changes + countClearings() ? garage : readVehicles(request);
}
