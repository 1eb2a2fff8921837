import { useRef } from 'react';
import { useMutation } from '@/components/kv-mobile-components/hooks/useMutation';
import { getLoginRecaptchaEnabled } from '@/core/configuration/globalConfig';
import { isRefused } from '@/core/http/serviceErrors';
import { getState } from '@/core/store/storeAccess';
import { checkCredentials, resetPassword } from '../api/signIn';
import type { useCaptcha } from '@/core/captcha/useCaptcha';

interface ResetPasswordOptions {
  username: string;
  sendAsHuman: ReturnType<typeof useCaptcha>['sendAsHuman'];
  onSuccess: () => void;
}

/**
 * Sets a new password. A code is good for one, so where an answer was lost any other try is refused: whether the new
 * password opens the account then tells that it was set.
 */
export function useResetPassword({ username, sendAsHuman, onSuccess }: ResetPasswordOptions) {
  const isInDoubt = useRef(false);

  const isSet = (password: string) =>
    sendAsHuman(!!getLoginRecaptchaEnabled(getState()), (googleRecaptchaToken) =>
      checkCredentials({ username, password, googleRecaptchaToken }),
    ).catch(() => false);

  return useMutation(
    (password: string) =>
      resetPassword(password).catch(async (error: unknown) => {
        isInDoubt.current ||= !isRefused(error);
        if (!isInDoubt.current || !(await isSet(password))) throw error;
      }),
    { onSuccess },
  );
}
