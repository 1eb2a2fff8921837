import { notifyAboutError } from '@/analytics/reporting/notifyAboutError';
import { IS_LOGGED_IN_KEY, UPDATE_IS_LOGGED_IN } from '@/core/constants';
import { saveToKeyStore } from '@/core/environment/keyStore';
import { dispatch } from '@/core/store/storeAccess';

/** The login state is kept twice: in the store for screens, in the key store for what runs before the first reply. */
export function setLoggedIn(isLoggedIn: boolean): void {
  dispatch({ type: UPDATE_IS_LOGGED_IN, payload: isLoggedIn });
  saveToKeyStore(IS_LOGGED_IN_KEY, String(isLoggedIn)).catch(notifyAboutError);
}
