/*
 * Shows at most one banner for the code step, by priority: a failed sign-in, then a failed resend,
 * then the success message for the current status.
 */
import { isUnauthorized } from '@/core/http/serviceErrors';
import { Notification } from '@/design-system';
import { FailureBanner } from '../../components/FailureBanner';
import {
  type OneTimePasscodeStatus,
  OneTimePasscodeStatuses as Statuses,
} from '../../state/StreamlinedLoginContext';

interface CodeBannerProps {
  signInError: unknown;
  /**
   * `false` when there is nothing to report, which lets the caller write `hasFailed && message`.
   */
  resendFailure: string | false;
  status: OneTimePasscodeStatus;
  destination: string;
}

const repeated = { title: 'Resend Code', text: 'A new code has been sent again to ' };
/**
 * A status without an entry shows no banner. Each text ends in a space because the destination is
 * appended to it.
 */
const successMessages: Partial<Record<OneTimePasscodeStatus, { title: string; text: string }>> = {
  [Statuses.FIRST_CODE]: { title: 'Code Sent', text: 'A sign-in code has been sent to ' },
  [Statuses.REPEAT_CODE]: repeated,
  [Statuses.FORGOT_PASSWORD_REPEAT_CODE]: repeated,
};

/** Says whether the code was sent, and whether it was rejected. */
export function CodeBanner({ signInError, resendFailure, status, destination }: CodeBannerProps) {
  // Must come before the general check, which a rejected code would also match.
  if (isUnauthorized(signInError))
    return <FailureBanner text="We don’t recognize this verification code. Please try again." />;
  if (signInError)
    return <FailureBanner title="Global Error" text="An unexpected error has occurred. Please try again." />;
  if (resendFailure) return <FailureBanner text={resendFailure} />;
  // The empty object lets the destructuring work for a status without an entry; `title` is then
  // undefined.
  const { title, text } = successMessages[status] ?? {};
  return title ? <Notification type="success" title={title} text={text + destination} /> : null;
}
