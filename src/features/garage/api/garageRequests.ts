import { isAces } from '@/core/configuration/isAces';
import { setVehicleCookies } from '@/core/cookies/customerCookies';
import { URLBuilderNew } from '@/core/endpoints/urlBuilderNew';
import { retryOnce } from '@/core/http/retryOnce';
import { getRequest } from '@/core/http/requests';
import { services } from '@/core/http/services';
import { guardCustomer } from '@/core/session/guardCustomer';
import { dispatch } from '@/core/store/storeAccess';
import { withTimeout, CHECK_TIMEOUT_MS } from '@/core/withTimeout';
import { createQueue } from '@/core/createQueue';
import { showVehicleChange } from '../state/showVehicleChange';
import { setVehicleState, type VehiclesState } from '../state/vehiclesSlice';
import { mapGetVehicleResponse } from './vehicleMappers';
import type { VehiclesReply } from './wire';

let changes = 0;
const enqueue = createQueue();

const requestVehicles = async (): Promise<VehiclesState> => {
  const url = isAces() ? URLBuilderNew.newUserVehiclesUrl() : URLBuilderNew.userVehiclesUrl();
  return mapGetVehicleResponse(await getRequest<VehiclesReply>(url));
};

/** Queues a request that changes the garage. Afterwards the cookies name the new default vehicle. */
function enqueueChange(request: () => Promise<VehiclesState>): Promise<VehiclesState> {
  const customer = guardCustomer();
  changes += 1;
  return enqueue(async () => {
    if (customer.hasChanged()) throw new Error('The customer has signed out since.');
    const garage = await request();
    await setVehicleCookies(garage);
    return garage;
  });
}

/**
 * For the decoder of the vehicle catalogue, which also saves the vehicle that it finds. Asking twice does no harm.
 * After a failure the vehicle may have been saved, so the garage is read again.
 */
export const decodeAndSave = <Reply>(request: () => Promise<Reply>): Promise<Reply> =>
  retryOnce(request).catch((error: unknown) => {
    void showVehicleChange(dispatch(services().fetchVehiclesThunk(false)));
    throw error;
  });

/** Makes every read in flight start again. Only needed for a change whose reply doesn't hold the garage. */
export const invalidateGarageReads = (): void => {
  changes += 1;
};

/**
 * Changes the garage, one change at a time: if two overlapped, the reply to the first might arrive last and bring its
 * vehicle back.
 *
 * After a failure the garage is read, and `isMade` tells from it whether the change was made anyway.
 */
export async function changeVehicles(
  request: () => Promise<VehiclesReply>,
  isMade: (garage: VehiclesState) => boolean = () => false,
): Promise<VehiclesState> {
  let failure: unknown;
  const garage = await enqueueChange(() =>
    withTimeout(request().then(mapGetVehicleResponse)).catch((error: unknown) => {
      failure = error;
      return withTimeout(requestVehicles(), { timeoutMs: CHECK_TIMEOUT_MS }).catch(() => {
        throw error;
      });
    }),
  );
  if (!failure || isMade(garage)) return garage;
  dispatch(setVehicleState(garage));
  throw failure;
}

/**
 * Reads the garage, or returns null after a failure. The result is stale if the garage, the customer or the back end
 * for vehicles has changed meanwhile. Then the garage is read again.
 */
export async function fetchVehicles(): Promise<VehiclesState | null> {
  await enqueue(async () => {});
  const before = changes;
  const wasAces = isAces();
  const customer = guardCustomer();
  const garage = await retryOnce(requestVehicles).catch(() => null);
  const isStale = before !== changes || customer.hasChanged() || wasAces !== isAces();
  return isStale ? fetchVehicles() : garage;
}
