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

/** Whether a page is on the retailer's web site. What other pages say or do signs nobody in. */
export const isOnWebSite = (address: string) =>
  address === ServiceModuleBridge.kvUrl || address.startsWith(`${ServiceModuleBridge.kvUrl}/`);

interface WebSignIn {
  route: Parameters<typeof closeAuthModal>[0];
  params?: LoginRouteParams;
  /** All is loaded. */
  onSuccess: (identity: UserIdentity, isNewAccount: boolean) => void;
}

/** A page of the web site signs the customer in, in the session that the app shares with it. */
export function useWebSignIn({ route, params = {}, onSuccess }: WebSignIn) {
  const [runOne] = useOneAtATime();

  async function takeOver(isNewAccount: boolean) {
    acceptSignIn();
    await saveManagerCookies(await getManagerCookies(ServiceModuleBridge.kvUrl));
    closeAuthModal(route, params.numberOfScreensToGoBack);
    if (isNewAccount) appNavigationContainerRef.navigate('RegistrationCompletedModal');
    return loadCustomer(params);
  }

  /** The page may say several times that it has signed the customer in, also while it closes. */
  return (isNewAccount = false) =>
    runOne(async () => {
      const tag = isNewAccount ? LOADING_TAGS.SIGNING_UP : LOADING_TAGS.LOGGING_IN;
      try {
        onSuccess(await whileLoading(tag, () => takeOver(isNewAccount)), isNewAccount);
      } catch (error) {
        notifyAboutError(error);
        return showAlert('Kestrova', 'Something went wrong');
      }
      return stayBusy();
    });
}
