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
import { tellOfNewVehicle } from '../state/tellOfNewVehicle';
import { setVehicleState, type VehiclesState } from '../state/vehiclesSlice';
import { mapGetVehicleResponse } from './vehicleMappers';
import type { VehiclesReply } from './wire';

let changes = 0;
const enqueue = createQueue();

const requestVehicles = async (): Promise<VehiclesState> => {
  const url = isAces() ? URLBuilderNew.newUserVehiclesUrl() : URLBuilderNew.userVehiclesUrl();
  return mapGetVehicleResponse(await getRequest<VehiclesReply>(url));
};

/** Lets the requests that change the garage go one after the other, and writes the preferred vehicle into the cookies. */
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
 * Finds a vehicle by a request that also saves it, and does no harm when it is made twice. After a failure the vehicle may
 * have been saved, so the garage is read again.
 */
export const findAndSave = <Reply>(request: () => Promise<Reply>): Promise<Reply> =>
  retryOnce(request).catch((error: unknown) => {
    void tellOfNewVehicle(dispatch(services().fetchVehiclesThunk(false)));
    throw error;
  });

/** For a change that isn't answered with the garage: what was asked for before it is read again. */
export const outdateReads = (): void => {
  changes += 1;
};

/**
 * Changes the garage. Of two changes that overlap, the first might be answered last, and the app would shop for a
 * vehicle that the customer has left: so they wait for each other.
 *
 * When there is no good answer the garage itself says whether the change was made: `isMade` knows what to look for.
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
 * Reads the garage; null when that has failed. What was overtaken says nothing and is read again, a failure too: by a
 * change, by another customer, or by the decision that another back end serves the vehicles.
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
