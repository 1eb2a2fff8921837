import { notifyAboutError } from '@/analytics/reporting/notifyAboutError';
import { LOADING_TAGS } from '@/core/constants';
import { numberRuns } from '@/core/numberRuns';
import { startLoading, stopLoading } from '@/core/store/loading';
import type { AppThunk } from '@/core/store/store';
import { fetchVehicles } from '@/features/garage/api/vehicleApi';
import { initialState, setVehicleState } from './vehiclesSlice';

const startRun = numberRuns();

/** Reads the garage anew. When that fails the app forgets it, and the next screen that needs it asks again. */
export const fetchVehiclesThunk =
  (showLoading = true): AppThunk<Promise<void>> =>
  async (dispatch) => {
    const isNewest = startRun();
    if (showLoading) dispatch(startLoading(LOADING_TAGS.FETCHING_VEHICLES));
    try {
      const garage = await fetchVehicles();
      if (isNewest()) dispatch(setVehicleState(garage ?? initialState));
    } catch (error) {
      dispatch(setVehicleState(initialState));
      notifyAboutError(error);
    } finally {
      if (showLoading) dispatch(stopLoading(LOADING_TAGS.FETCHING_VEHICLES));
    }
  };
