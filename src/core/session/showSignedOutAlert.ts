import { LOADING_TAGS } from '@/core/constants';
import { getLoadingSelector } from '@/core/store/loading';
import { getState } from '@/core/store/storeAccess';
import { showImportantAlert } from '@/platform/alert';
import { isUserLoggedSelector } from './userSlice';

/**
 * Explains to a customer whose session has expired why the cart is empty. Call it before the login state is cleared. It
 * shows nothing to a guest or during a sign-out by the customer.
 */
export function showSignedOutAlert(): void {
  const state = getState();
  if (isUserLoggedSelector(state) && !getLoadingSelector(state, LOADING_TAGS.SIGN_OUT))
    showImportantAlert('Kestrova', 'You have been signed out. Please sign in again.');
}
