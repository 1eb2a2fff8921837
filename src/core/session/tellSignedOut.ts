import { LOADING_TAGS } from '@/core/constants';
import { getLoadingSelector } from '@/core/store/loading';
import { getState } from '@/core/store/storeAccess';
import { showImportantAlert } from '@/platform/alert';
import { isUserLoggedSelector } from './userSlice';

/**
 * To be called before a customer is forgotten whose session the back end has ended: else they would wonder where their
 * cart has gone. Who signs out knows.
 */
export function tellSignedOut(): void {
  const state = getState();
  if (isUserLoggedSelector(state) && !getLoadingSelector(state, LOADING_TAGS.SIGN_OUT))
    showImportantAlert('Kestrova', 'You have been signed out. Please sign in again.');
}
