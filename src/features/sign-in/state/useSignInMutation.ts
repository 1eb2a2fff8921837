import { useMutation } from '@/components/kv-mobile-components/hooks/useMutation';
import type { SendWithCaptcha } from '@/core/captcha/useCaptcha';
import { getStandaloneLinkingEnabled } from '@/core/configuration/globalConfig';
import { LOADING_TAGS, USER_TYPE } from '@/core/constants';
import { type BackendErrorBody, getErrorBody } from '@/core/http/serviceErrors';
import type { UserIdentity } from '@/core/session/sessionApi';
import { whileLoading } from '@/core/store/loading';
import { getState } from '@/core/store/storeAccess';
import { appNavigationContainerRef } from '@/navigation/navigationRef';
import type { LoginRouteParams } from '@/navigation/routes';
import { signIn, type SignInCredentials } from '../api/signIn';
import { loadCustomer } from './loadCustomer';
import { sendLogin } from './sendLogin';

interface SignInOptions extends Pick<LoginRouteParams, 'screenInfoType' | 'saveForLaterItemSku'> {
  sendWithCaptcha: SendWithCaptcha;
  /** Set while the customer's data loads. */
  loadingTag?: 'LOGGING_IN' | 'SIGNING_UP';
  /** Called once the customer is signed in, before their data has loaded. */
  onMutationSuccess?: () => void;
  /** Called once the customer's data has loaded. */
  onSuccess?: (identity: UserIdentity) => void;
  onError?: (body?: BackendErrorBody) => void;
}

/** Signs the customer in and loads their data, even after the screen has closed. */
export function useSignInMutation({
  sendWithCaptcha,
  loadingTag = LOADING_TAGS.LOGGING_IN,
  onMutationSuccess,
  onSuccess,
  onError,
  ...loginParams
}: SignInOptions) {
  const submit = (credentials: SignInCredentials) => sendLogin(sendWithCaptcha, signIn, credentials);

  return useMutation(submit, {
    onSuccess: async (isSignedIn) => {
      if (!isSignedIn) return;
      onMutationSuccess?.();
      const identity = await whileLoading(loadingTag, () => loadCustomer(loginParams));
      onSuccess?.(identity);
      const lacksRewards = Number(identity.userType) === USER_TYPE.TARNEX_USER;
      // The invitation to link rewards must not cover the form for a new password.
      const isResettingPassword = appNavigationContainerRef.getCurrentRoute()?.name === 'ResetPasswordScreen';
      const canLinkRewards = getStandaloneLinkingEnabled(getState());
      if (lacksRewards && canLinkRewards && !isResettingPassword)
        appNavigationContainerRef.navigate('LinkRewardsBottomSheet');
    },
    onError: (error) => onError?.(getErrorBody(error)),
  });
}
