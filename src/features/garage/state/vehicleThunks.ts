import { notifyAboutError } from '@/analytics/reporting/notifyAboutError';
import { LOADING_TAGS } from '@/core/constants';
import { setVehicleCookies } from '@/core/cookies/customerCookies';
import { latestAnswerOnly } from '@/core/latestOnly';
import { whileLoading } from '@/core/store/loading';
import type { AppThunk } from '@/core/store/store';
import { dispatch } from '@/core/store/storeAccess';
import { fetchVehicles } from '../api/garageRequests';
import { showVehicleChange } from './showVehicleChange';
import { setVehicleState } from './vehiclesSlice';

const startRequest = latestAnswerOnly();

/** The vehicles that are already in the store stay there. */
const failedRead = { hasFetchedOtherVehicles: false, hasFailed: true };

async function readGarage(): Promise<void> {
  const request = startRequest();
  const garage = await fetchVehicles();
  // A newer request may still succeed.
  if (!garage && !request.isLatest()) return;
  if (!request.acceptAnswer()) return;
  dispatch(setVehicleState(garage ?? failedRead));
  // The vehicle may have changed on another phone, and a late page header may have written an old one into the cookies.
  if (garage) await setVehicleCookies(garage).catch(notifyAboutError);
}

/**
 * Loads the garage. After a failure, the next screen that needs it tries again. An early answer shows at once, even
 * while a newer request is in flight.
 */
export const fetchVehiclesThunk =
  (showLoading = true): AppThunk<Promise<void>> =>
  () =>
    showLoading ? whileLoading(LOADING_TAGS.FETCHING_VEHICLES, readGarage) : readGarage();

/** Reloads the garage, and tells the customer if the default vehicle has changed on another phone. */
export const refreshGarage = (): Promise<void> => showVehicleChange(dispatch(fetchVehiclesThunk(false)));
