import { useRef } from 'react';
import { useMutation } from '@/components/kv-mobile-components/hooks/useMutation';
import type { SendWithCaptcha } from '@/core/captcha/useCaptcha';
import { isRejection } from '@/core/http/serviceErrors';
import { checkCredentials, resetPassword } from '../api/signIn';
import { sendLogin } from './sendLogin';

interface ResetPasswordOptions {
  username: string;
  sendWithCaptcha: SendWithCaptcha;
  onSuccess: () => void;
}

/**
 * Sets a new password. A code is good for one, so where an answer was lost any other try is refused: whether the new
 * password opens the account then tells that it was set.
 */
export function useResetPassword({ username, sendWithCaptcha, onSuccess }: ResetPasswordOptions) {
  const isInDoubt = useRef(false);

  const isSet = (password: string) =>
    sendLogin(sendWithCaptcha, checkCredentials, { username, password }).catch(() => false);

  return useMutation(
    (password: string) =>
      resetPassword(password).catch(async (error: unknown) => {
        isInDoubt.current ||= !isRejection(error);
        if (!isInDoubt.current || !(await isSet(password))) throw error;
      }),
    { onSuccess },
  );
}
