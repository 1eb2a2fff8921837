import { notifyAboutError } from '@/analytics/reporting/notifyAboutError';
import { LOADING_TAGS } from '@/core/constants';
import { setVehicleCookies } from '@/core/cookies/cookies';
import { numberAnswers } from '@/core/numberRuns';
import { whileLoading } from '@/core/store/loading';
import type { AppDispatch, AppThunk } from '@/core/store/store';
import { fetchVehicles } from '@/features/garage/api/vehicleApi';
import { initialState, setVehicleState } from './vehiclesSlice';

const askForGarage = numberAnswers();

async function readGarage(dispatch: AppDispatch): Promise<void> {
  const request = askForGarage();
  try {
    const garage = await fetchVehicles();
    if (garage ? request.isOvertaken() : !request.isNewest()) return;
    request.countAnswer();
    dispatch(setVehicleState(garage ?? initialState));
    // The vehicle may have been changed elsewhere, and a late page header may have brought back an older one.
    if (garage) await setVehicleCookies(garage).catch(notifyAboutError);
  } catch (error) {
    dispatch(setVehicleState(initialState));
    notifyAboutError(error);
  }
}

/**
 * Reads the garage anew. When that fails the app forgets it, and the next screen that needs it asks again. The customer
 * sees the first answer, even if a newer request is still on its way.
 */
export const fetchVehiclesThunk =
  (showLoading = true): AppThunk<Promise<void>> =>
  (dispatch) =>
    showLoading
      ? whileLoading(LOADING_TAGS.FETCHING_VEHICLES, () => readGarage(dispatch))
      : readGarage(dispatch);
