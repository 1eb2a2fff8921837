import { notifyAboutError } from '@/analytics/reporting/notifyAboutError';
import { IS_LOGGED_IN_KEY, UPDATE_IS_LOGGED_IN } from '@/core/constants';
import { hasCookies } from '@/core/cookies/cookies';
import { getFromKeyStore, saveToKeyStore } from '@/core/environment/keyStore';
import { dispatch, getState } from '@/core/store/storeAccess';
import { forgetKeptTraces } from './resetCustomer';
import { visitorSelector } from './userSlice';
import { changeCustomer } from './guardCustomer';

const tellScreens = (isLoggedIn: boolean) => dispatch({ type: UPDATE_IS_LOGGED_IN, payload: isLoggedIn });

/** The login state is kept twice: in the store for screens, in the key store for what runs before the first reply. */
export function setLoggedIn(isLoggedIn: boolean): void {
  tellScreens(isLoggedIn);
  saveToKeyStore(IS_LOGGED_IN_KEY, String(isLoggedIn)).catch(notifyAboutError);
}

/**
 * Every way of signing in calls this as soon as the back end has accepted it, before anything is read: should that fail,
 * the customer is signed in all the same, and nothing of the guest before them comes late.
 */
export function acceptSignIn(): void {
  changeCustomer();
  setLoggedIn(true);
}

/**
 * Once at the start: whoever was signed in when the app was left still is, until the back end says otherwise. Without
 * the cookies of their session that is anybody's guess.
 */
export async function recallLogin(): Promise<void> {
  const mark = await getFromKeyStore(IS_LOGGED_IN_KEY);
  if (mark === 'false' || (mark === 'true' && (await hasCookies()))) tellScreens(mark === 'true');
  else forgetKeptTraces();
}

/** When the back end can't be asked, and the phone knows of no login either, there is a guest until it answers. */
export function assumeGuest(): void {
  if (visitorSelector(getState()) === 'unknown') tellScreens(false);
}
