/*
 * Gives a screen a function that requests a one-time code and a flag that says whether the latest
 * request failed. A request passes through the one-at-a-time runner, then the loading tag, then
 * the captcha wrapper, which hands its token to `sendCode`.
 */
import { useState } from 'react';
import { useOneAtATime } from '@/components/kv-mobile-components/hooks/useOneAtATime';
import type { SendWithCaptcha } from '@/core/captcha/useCaptcha';
import {
  getRecaptchaEnforcedForSendCode,
  getRecaptchaEnforcedForSendOtpCode,
} from '@/core/configuration/globalConfig';
import { LOADING_TAGS } from '@/core/constants';
import { whileLoading } from '@/core/store/loading';
import { getState } from '@/core/store/storeAccess';
import { sendCode } from '../api/signIn';

/** Sends a one-time code by e-mail or text message. */
export function useSendCode(sendWithCaptcha: SendWithCaptcha) {
  const [hasFailed, setHasFailed] = useState(false);
  const [runOne] = useOneAtATime();

  const requestCode = (loginId: string, isBySms: boolean, onSent: () => void) =>
    runOne(async () => {
      setHasFailed(false);
      const state = getState();
      // Both settings must be on; if either is off or unset, `isEnforced` is false.
      const isEnforced =
        !!getRecaptchaEnforcedForSendCode(state) && !!getRecaptchaEnforcedForSendOtpCode(state);
      try {
        const isSent = await whileLoading(LOADING_TAGS.SENDING_OTP_CODE, () =>
          sendWithCaptcha(isEnforced, (googlRecaptchaToken) =>
            sendCode({ loginId, googlRecaptchaToken, destination: isBySms ? 'SMS' : undefined }),
          ),
        );
        // A falsy result neither calls `onSent` nor sets `hasFailed`. An error thrown by `onSent`
        // itself lands in the `catch` too.
        if (isSent) onSent();
      } catch {
        setHasFailed(true);
      }
    });

  return { requestCode, hasFailed, dismissFailure: () => setHasFailed(false) };
}
