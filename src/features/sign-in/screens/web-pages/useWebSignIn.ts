import { notifyAboutError } from '@/analytics/reporting/notifyAboutError';
import { stayBusy, useOneAtATime } from '@/components/kv-mobile-components/hooks/useOneAtATime';
import { LOADING_TAGS } from '@/core/constants';
import { getManagerCookies, saveManagerCookies } from '@/core/cookies/webViewCookies';
import { ServiceModuleBridge } from '@/core/environment/serviceModuleBridge';
import { acceptSignIn } from '@/core/session/loginState';
import type { UserIdentity } from '@/core/session/sessionApi';
import { whileLoading } from '@/core/store/loading';
import { appNavigationContainerRef } from '@/navigation/navigationRef';
import type { LoginRouteParams } from '@/navigation/routes';
import { showAlert } from '@/platform/alert';
import { closeAuthModal } from '../../state/closeAuthModal';
import { loadCustomer } from '../../state/loadCustomer';

/** Whether a page is on the retailer's web site. Other pages must not sign the customer in. */
export const isOnWebSite = (address: string) =>
  address === ServiceModuleBridge.kvUrl || address.startsWith(`${ServiceModuleBridge.kvUrl}/`);

interface WebSignIn {
  route: Parameters<typeof closeAuthModal>[0];
  params?: LoginRouteParams;
  /** Called once the customer's data has loaded. */
  onSuccess: (identity: UserIdentity, isNewAccount: boolean) => void;
}

/** Completes a sign-in on a page of the web site. The app shares its session with these pages. */
export function useWebSignIn({ route, params = {}, onSuccess }: WebSignIn) {
  const [runOne] = useOneAtATime();

  async function completeSignIn(isNewAccount: boolean) {
    acceptSignIn();
    await saveManagerCookies(await getManagerCookies(ServiceModuleBridge.kvUrl));
    closeAuthModal(route, params.numberOfScreensToGoBack);
    if (isNewAccount) appNavigationContainerRef.navigate('RegistrationCompletedModal');
    return loadCustomer(params);
  }

  /** The page may report the sign-in several times, even while it closes. */
  return (isNewAccount = false) =>
    runOne(async () => {
      const tag = isNewAccount ? LOADING_TAGS.SIGNING_UP : LOADING_TAGS.LOGGING_IN;
      try {
        onSuccess(await whileLoading(tag, () => completeSignIn(isNewAccount)), isNewAccount);
      } catch (error) {
        notifyAboutError(error);
        return showAlert('Kestrova', 'Something went wrong');
      }
      return stayBusy();
    });
}
