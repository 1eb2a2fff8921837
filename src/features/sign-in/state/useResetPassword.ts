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
 * Sets a new password. A one-time code allows only one reset, so a retry after a lost answer is rejected. Then the
 * reset has succeeded if the new password works.
 */
export function useResetPassword({ username, sendWithCaptcha, onSuccess }: ResetPasswordOptions) {
  const mayHaveSucceeded = useRef(false);

  const isPasswordAccepted = (password: string) =>
    sendLogin(sendWithCaptcha, checkCredentials, { username, password }).catch(() => false);

  return useMutation(
    (password: string) =>
      resetPassword(password).catch(async (error: unknown) => {
        mayHaveSucceeded.current ||= !isRejection(error);
        if (!mayHaveSucceeded.current || !(await isPasswordAccepted(password))) throw error;
      }),
    { onSuccess },
  );
}
