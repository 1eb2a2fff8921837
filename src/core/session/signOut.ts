import { notifyAboutError } from '@/analytics/reporting/notifyAboutError';
import { trackEvent } from '@/analytics/reporting/trackEvent';
import { LOADING_TAGS } from '@/core/constants';
import { parseCookieString, readCookies, removeCookiesFromKeyStore } from '@/core/cookies/cookies';
import { ServiceModuleBridge } from '@/core/environment/serviceModuleBridge';
import { withTimeout, CHECK_TIMEOUT_MS } from '@/core/withTimeout';
import { whileLoading } from '@/core/store/loading';
import type { AppThunk } from '@/core/store/store';
import { dispatch, getState } from '@/core/store/storeAccess';
import { clearWebData } from '@/platform/cookie-manager';
import { setLoggedIn } from './loginState';
import { isSomebodySignedIn } from './pageHeader';
import { clearStoredCustomerData, resetCustomer } from './resetCustomer';
import { fetchAllUserData, logoutUser } from './sessionApi';
import { showSignedOutAlert } from './showSignedOutAlert';
import { isUserLoggedSelector } from './userSlice';
import { guardCustomer } from './guardCustomer';

/**
 * Removes the customer from the phone and starts a guest's session, without telling the back end. The screens and the
 * cookies are cleared at once, before the promise resolves.
 */
export const signOutLocally = (): AppThunk<Promise<void>> => () =>
  whileLoading(LOADING_TAGS.SIGN_OUT, async () => {
    const cleared = [ServiceModuleBridge.clearCookies(), clearWebData()];
    resetCustomer();
    setLoggedIn(false);
    await Promise.all(cleared).catch(notifyAboutError);
    // Must be last: the reset would delete the guest's data.
    await fetchAllUserData();
  });

/**
 * Called when the back end no longer knows the customer. A guest keeps their session and its cart: they only get a 401
 * because the request needs an account.
 */
export async function endExpiredSession(): Promise<void> {
  const { profileId } = parseCookieString((await readCookies()).text);
  if (!profileId && !isUserLoggedSelector(getState())) return;
  showSignedOutAlert();
  void dispatch(signOutLocally());
}

/** Called when a request gets a 401 even after a renewal. That service may be broken, so the page header decides. */
export async function checkSession(): Promise<void> {
  const customer = guardCustomer();
  const isKnown = await isSomebodySignedIn().catch(() => true);
  if (!isKnown && !customer.hasChanged()) await endExpiredSession();
}

const home = { index: 0, routes: [{ name: 'HomeTab', state: { routes: [{ name: 'Home' }] } }] };

interface Resettable {
  reset(state: { routes: { name: string }[] }): void;
}

/** Signs the customer out of this phone, even if the back end doesn't answer: somebody else may use the phone next. */
export const logout =
  (byUser: boolean, navigation?: Resettable, resetNavigation = true): AppThunk<Promise<void>> =>
  (dispatch) =>
    whileLoading(LOADING_TAGS.SIGN_OUT, async () => {
      if (byUser) {
        trackEvent('Logout', { My_Account_Clicks: 'Logout' });
        trackEvent('Logout Button Click', { logout_status: 'Logout Sucessful' });
      }
      const customer = guardCustomer();
      // Before the request: the customer may close the app before the back end answers.
      clearStoredCustomerData();
      Promise.all([removeCookiesFromKeyStore(), clearWebData()]).catch(notifyAboutError);
      try {
        await withTimeout(logoutUser(), { timeoutMs: CHECK_TIMEOUT_MS });
      } catch {
        // A 401 may have signed the customer out already.
        if (byUser && !customer.hasChanged())
          trackEvent('Logout Button Click', { logout_status: 'Logout failure' });
      }
      const signedOut = customer.hasChanged() || dispatch(signOutLocally());
      // Without waiting: a later reset would close screens that the next customer has opened.
      if (resetNavigation) navigation?.reset(home);
      await signedOut;
    });
