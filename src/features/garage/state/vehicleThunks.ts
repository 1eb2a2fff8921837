import { notifyAboutError } from '@/analytics/reporting/notifyAboutError';
import { LOADING_TAGS } from '@/core/constants';
import { startLoading, stopLoading } from '@/core/store/loading';
import type { AppThunk } from '@/core/store/store';
import { fetchVehicles } from '@/features/garage/api/vehicleApi';
import { initialState, setVehicleState } from './vehiclesSlice';

/** Reads the garage anew. When that fails the app forgets it, and the next screen that needs it asks again. */
export const fetchVehiclesThunk =
  (showLoading = true): AppThunk<Promise<void>> =>
  async (dispatch) => {
    if (showLoading) dispatch(startLoading(LOADING_TAGS.FETCHING_VEHICLES));
    try {
      dispatch(setVehicleState((await fetchVehicles()) ?? initialState));
    } catch (error) {
      dispatch(setVehicleState(initialState));
      notifyAboutError(error);
    } finally {
      if (showLoading) dispatch(stopLoading(LOADING_TAGS.FETCHING_VEHICLES));
    }
  };
