import { useRef } from 'react';
import { trackEvent } from '@/analytics';
import { useMutation } from '@/components/kv-mobile-components/hooks/useMutation';
import type { SendWithCaptcha } from '@/core/captcha/useCaptcha';
import { getUserRegistrationRecaptchaEnabled } from '@/core/configuration/globalConfig';
import { LOADING_TAGS } from '@/core/constants';
import { isRejection } from '@/core/http/serviceErrors';
import { getState } from '@/core/store/storeAccess';
import { createAccount } from '@/features/rewards/api/rewardsAccountApi';
import { appNavigationContainerRef } from '@/navigation/navigationRef';
import { signIn as openSession } from '../api/signIn';
import { closeAuthModal } from './closeAuthModal';
import type { CreateAccountBody } from './createAccountSchema';
import { reportRegistration, signInPage } from './reportSignIn';
import { sendLogin } from './sendLogin';
import type { StreamlinedStepParams } from './streamlinedRoutes';
import { useSignInMutation } from './useSignInMutation';

interface CreateAccountOptions {
  /** The parameters of the screen. */
  authProps: StreamlinedStepParams;
  sendWithCaptcha: SendWithCaptcha;
}

/** Creates an online account and signs the customer in. */
export function useCreateAccount({ authProps, sendWithCaptcha }: CreateAccountOptions) {
  // The request that has created the account, or may have. If only the sign-in fails, a retry must use the same login
  // and password. If the answer was lost, the retry needs the same `rewardsNumber`, because the rewards account can't
  // be verified twice.
  const sent = useRef<{ body: CreateAccountBody; isCreated: boolean }>(null);

  const signIn = useSignInMutation({
    ...authProps,
    sendWithCaptcha,
    loadingTag: LOADING_TAGS.SIGNING_UP,
    onMutationSuccess: () => {
      closeAuthModal('StreamlinedLogin', authProps.numberOfScreensToGoBack);
      appNavigationContainerRef.navigate('RegistrationCompletedModal', {
        firstName: sent.current?.body.firstName,
      });
    },
    onSuccess: () => reportRegistration(authProps),
  });

  /**
   * After a lost answer, a retry is rejected because the account exists. If the customer can sign in to it, it is
   * theirs.
   */
  const canSignIn = ({ login: username, password }: CreateAccountBody) =>
    sendLogin(sendWithCaptcha, openSession, { username, password }).catch(() => false);

  const creation = useMutation(
    async (account: CreateAccountBody) => {
      if (sent.current?.isCreated) return;
      const body = { rewardsNumber: sent.current?.body.rewardsNumber, ...account };
      const isCreated = await sendWithCaptcha(
        !!getUserRegistrationRecaptchaEnabled(getState()),
        (googleRecaptchaToken) => createAccount({ ...body, googleRecaptchaToken }),
      ).catch(async (error: unknown) => {
        const mayHaveSucceeded = !!sent.current || !isRejection(error);
        if (mayHaveSucceeded && (await canSignIn(body))) return true;
        sent.current = isRejection(error) ? null : { body, isCreated: false };
        throw error;
      });
      if (isCreated) sent.current = { body, isCreated };
    },
    {
      onSuccess: () => {
        if (!sent.current?.isCreated) return;
        const { login: username, password } = sent.current.body;
        void signIn.mutate({ username, password });
      },
      onError: () =>
        trackEvent(
          'createAccountFailure',
          { errorMsgType: 'create account failure', loginMethod: authProps.loginMethod, ...signInPage },
          false,
        ),
    },
  );

  return {
    mutate: creation.mutate,
    /**
     * True if the account exists, or may exist after a lost answer. Then call only `mutate`, without verifying the
     * rewards account again.
     */
    mayExist: () => !!sent.current,
    reset: creation.reset,
    error: creation.error,
    isLoading: creation.isLoading,
    resetSignIn: signIn.reset,
    signInError: signIn.error,
    signInLoading: signIn.isLoading,
  };
}
