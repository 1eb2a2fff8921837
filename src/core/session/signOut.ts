import { notifyAboutError } from '@/analytics/reporting/notifyAboutError';
import { trackEvent } from '@/analytics/reporting/trackEvent';
import { LOADING_TAGS } from '@/core/constants';
import { parseCookieString, readCookies, stopKeepingCookies } from '@/core/cookies/cookies';
import { ServiceModuleBridge } from '@/core/environment/serviceModuleBridge';
import { withTimeout, CHECK_TIMEOUT_MS } from '@/core/withTimeout';
import { whileLoading } from '@/core/store/loading';
import type { AppThunk } from '@/core/store/store';
import { dispatch, getState } from '@/core/store/storeAccess';
import { clearWebData } from '@/platform/cookie-manager';
import { setLoggedIn } from './loginState';
import { isSomebodySignedIn } from './pageHeader';
import { forgetKeptTraces, resetCustomer } from './resetCustomer';
import { fetchAllUserData, logoutUser } from './sessionApi';
import { tellSignedOut } from './tellSignedOut';
import { isUserLoggedSelector } from './userSlice';
import { guardCustomer } from './guardCustomer';

/**
 * Clears the phone of the customer and begins the session of a guest, whatever the back end knows of it. By the time this
 * returns its promise, nothing of them is sent or shown any more.
 */
export const forgetCustomer = (): AppThunk<Promise<void>> => () =>
  whileLoading(LOADING_TAGS.SIGN_OUT, async () => {
    const cleared = [ServiceModuleBridge.clearCookies(), clearWebData()];
    resetCustomer();
    setLoggedIn(false);
    await Promise.all(cleared).catch(notifyAboutError);
    // Last, else the reset would take what this reads for the guest.
    await fetchAllUserData();
  });

/**
 * The back end no longer knows the customer. A guest's session is left alone: it was only asked for what takes an
 * account, and their cart hangs on it.
 */
export async function endLapsedSession(): Promise<void> {
  const { profileId } = parseCookieString((await readCookies()).text);
  if (!profileId && !isUserLoggedSelector(getState())) return;
  tellSignedOut();
  void dispatch(forgetCustomer());
}

/** After a refusal that a renewed session didn't mend: that one service may be in trouble, while others know the customer. */
export async function checkSession(): Promise<void> {
  const customer = guardCustomer();
  const isKnown = await isSomebodySignedIn().catch(() => true);
  if (!isKnown && !customer.hasChanged()) await endLapsedSession();
}

const home = { index: 0, routes: [{ name: 'HomeTab', state: { routes: [{ name: 'Home' }] } }] };

/** What the sign-out needs of a screen's navigation. */
interface Resettable {
  reset(state: { routes: { name: string }[] }): void;
}

/** Signs the customer out of this phone, whatever the back end says to it: somebody else may hold the phone next. */
export const logout =
  (byUser: boolean, navigation?: Resettable, resetNavigation = true): AppThunk<Promise<void>> =>
  (dispatch) =>
    whileLoading(LOADING_TAGS.SIGN_OUT, async () => {
      if (byUser) {
        trackEvent('Logout', { My_Account_Clicks: 'Logout' });
        trackEvent('Logout Button Click', { logout_status: 'Logout Sucessful' });
      }
      const customer = guardCustomer();
      // First of all: whoever ends the app before the back end has answered is signed out all the same.
      forgetKeptTraces();
      Promise.all([stopKeepingCookies(), clearWebData()]).catch(notifyAboutError);
      try {
        await withTimeout(logoutUser(), { timeoutMs: CHECK_TIMEOUT_MS });
      } catch {
        // Asked to sign out, the back end may find that it no longer knows the customer, who is forgotten by then.
        if (byUser && !customer.hasChanged())
          trackEvent('Logout Button Click', { logout_status: 'Logout failure' });
      }
      const forgotten = customer.hasChanged() || dispatch(forgetCustomer());
      // At once: later it would take away what the next customer has opened meanwhile.
      if (resetNavigation) navigation?.reset(home);
      await forgotten;
    });
