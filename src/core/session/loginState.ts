import { notifyAboutError } from '@/analytics/reporting/notifyAboutError';
import { IS_LOGGED_IN_KEY, UPDATE_IS_LOGGED_IN } from '@/core/constants';
import { hasCookies } from '@/core/cookies/cookies';
import { getFromKeyStore, saveToKeyStore } from '@/core/environment/keyStore';
import { dispatch, getState } from '@/core/store/storeAccess';
import { clearStoredCustomerData } from './resetCustomer';
import { visitorSelector } from './userSlice';
import { markCustomerChanged } from './guardCustomer';

const updateLoginInStore = (isLoggedIn: boolean) =>
  dispatch({ type: UPDATE_IS_LOGGED_IN, payload: isLoggedIn });

/** The login state is in two places: in the store for the screens, and in the key store for the next start of the app. */
export function setLoggedIn(isLoggedIn: boolean): void {
  updateLoginInStore(isLoggedIn);
  saveToKeyStore(IS_LOGGED_IN_KEY, String(isLoggedIn)).catch(notifyAboutError);
}

/**
 * Every way of signing in calls this as soon as the back end has accepted it, before reading any data: the customer stays
 * signed in if that fails, and late replies for the guest are dropped.
 */
export function acceptSignIn(): void {
  markCustomerChanged();
  setLoggedIn(true);
}

/**
 * Called once at the start of the app. The stored login counts until the back end answers. A stored "true" without session
 * cookies counts as unknown.
 */
export async function restoreLogin(): Promise<void> {
  const mark = await getFromKeyStore(IS_LOGGED_IN_KEY);
  if (mark === 'false' || (mark === 'true' && (await hasCookies()))) updateLoginInStore(mark === 'true');
  else clearStoredCustomerData();
}

/** For a failed page header: without a stored login, the customer counts as a guest until the back end answers. */
export function assumeGuest(): void {
  if (visitorSelector(getState()) === 'unknown') updateLoginInStore(false);
}
