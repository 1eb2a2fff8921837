import { trackServiceCall, trackServiceFailure } from '@/analytics/reporting/serviceCalls';
import { LOADING_TAGS } from '@/core/constants';
import { retryOnce } from '@/core/http/retryOnce';
import { whileLoading } from '@/core/store/loading';
import type { AppThunk } from '@/core/store/store';
import { fetchStates } from './sessionApi';

export interface StateOption {
  label: string;
  value: string;
}

/** The states of the USA, or null when the request fails. */
export async function readStates(): Promise<StateOption[] | null> {
  try {
    trackServiceCall('get_states', 'started');
    const reply = await retryOnce(fetchStates); // an address form can't be sent without them
    if (!reply?.US) {
      trackServiceCall('get_states', 'failure');
      return null;
    }
    trackServiceCall('get_states', 'successful', reply);
    const codes = reply.US.map(({ stateCode }) => stateCode).sort((one, other) => one.localeCompare(other));
    return codes.map((code) => ({ label: code, value: code }));
  } catch (error) {
    trackServiceFailure('get_states', error);
    return null;
  }
}

/** The same, with the profile's loading state. */
export const getStates = (): AppThunk<Promise<StateOption[] | null>> => () =>
  whileLoading(LOADING_TAGS.MY_PROFILE_UPDATE, readStates);
