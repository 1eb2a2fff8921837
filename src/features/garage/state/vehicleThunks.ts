import { notifyAboutError } from '@/analytics/reporting/notifyAboutError';
import { LOADING_TAGS } from '@/core/constants';
import { setVehicleCookies } from '@/core/cookies/customerCookies';
import { latestAnswerOnly } from '@/core/latestOnly';
import { whileLoading } from '@/core/store/loading';
import type { AppThunk } from '@/core/store/store';
import { dispatch } from '@/core/store/storeAccess';
import { fetchVehicles } from '../api/garageRequests';
import { tellOfNewVehicle } from './tellOfNewVehicle';
import { setVehicleState } from './vehiclesSlice';

const askForGarage = latestAnswerOnly();

/** What was known before still holds: nobody may take their vehicles for lost. */
const unread = { hasFetchedOtherVehicles: false, hasFailed: true };

async function readGarage(): Promise<void> {
  const request = askForGarage();
  const garage = await fetchVehicles();
  // A newer request may still bring what this one couldn't.
  if (!garage && !request.isLatest()) return;
  if (!request.acceptAnswer()) return;
  dispatch(setVehicleState(garage ?? unread));
  // The vehicle may have been changed elsewhere, and a late page header may have brought back an older one.
  if (garage) await setVehicleCookies(garage).catch(notifyAboutError);
}

/**
 * Reads the garage anew. When that fails, the next screen that needs it asks again. The customer
 * sees the first answer, even if a newer request is still on its way.
 */
export const fetchVehiclesThunk =
  (showLoading = true): AppThunk<Promise<void>> =>
  () =>
    showLoading ? whileLoading(LOADING_TAGS.FETCHING_VEHICLES, readGarage) : readGarage();

/** Reads a garage that is known already. Whoever shops for another vehicle now, chosen on another phone, hears so. */
export const readGarageAgain = (): Promise<void> => tellOfNewVehicle(dispatch(fetchVehiclesThunk(false)));
