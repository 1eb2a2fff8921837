import { notifyAboutError } from '@/analytics/reporting/notifyAboutError';
import { URLBuilderNew } from '@/core/endpoints/urlBuilderNew';
import { retryOnce } from '@/core/http/retryOnce';
import { getRequest } from '@/core/http/requests';
import { getErrorText, isRejection } from '@/core/http/serviceErrors';
import { withTimeout } from '@/core/withTimeout';
import type { LineError, VerificationReply } from './wire';

/** Whether the cart can be bought as it is. */
export interface CartVerification {
  hasErrors: boolean;
  genericError: string;
  /** By the line's id. */
  itemsErrors: Record<string, LineError[]>;
  /** The back end gave no answer, or none about the cart. */
  isUnanswered?: boolean;
}

const NOT_VERIFIED = 'Error occurred while verifying a cart';

export async function verifyCartOrder(): Promise<CartVerification> {
  try {
    const verify = () => getRequest<VerificationReply | null>(URLBuilderNew.verifyCheckoutUrl());
    const reply = await withTimeout(retryOnce(verify));
    if (reply?.orderEligibleForCheckout)
      return { hasErrors: false, genericError: NOT_VERIFIED, itemsErrors: {} };
    return {
      hasErrors: true,
      genericError: reply?.verifyOrderErrorMessage?.errorCodeDescription || NOT_VERIFIED,
      itemsErrors: reply?.lineItemErrorMessageList ?? {},
    };
  } catch (error) {
    notifyAboutError(error);
    const genericError = getErrorText(error, `${NOT_VERIFIED}.`);
    return { hasErrors: true, genericError, itemsErrors: {}, isUnanswered: !isRejection(error) };
  }
}
