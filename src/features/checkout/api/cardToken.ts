import { getErrorMessage } from '@/analytics/reporting/errorText';
import { notifyAboutError } from '@/analytics/reporting/notifyAboutError';
import { LITTLEPAY_ID, LITTLEPAY_PAYPAGEID, LITTLEPAY_REPORTGROUP } from '@/core/constants';
import { URLBuilderNew } from '@/core/endpoints/urlBuilderNew';
import { postRequest } from '@/core/http/requests';
import { withTimeout } from '@/core/withTimeout';
import { createOrderId } from '../state/orderIds';

export interface TokenizationResult {
  isSuccess: boolean;
  /** Shown to the customer. Empty after a success. */
  errorMessage: string;
  /** The card's token, with which the order is paid. */
  registrationId: string;
}

interface PayPageReply {
  response?: string;
  paypageRegistrationId?: string;
}

const INVALID_NUMBER = 'Credit card is invalid. Please check the correctness of the number.';
const INVALID_CVV = 'CVV is invalid. Please check the correctness of the number.';
const TECHNICAL_PROBLEM = "We're having some technical difficulties. Please try again later.";

/** Error messages by the processor's response code. 870 means success. */
const messages: Record<string, string> = {
  870: '',
  871: INVALID_NUMBER,
  872: INVALID_NUMBER,
  873: INVALID_NUMBER,
  874: INVALID_NUMBER,
  876: INVALID_NUMBER,
  881: INVALID_CVV,
  882: INVALID_CVV,
  883: INVALID_CVV,
  875: TECHNICAL_PROBLEM,
  889: TECHNICAL_PROBLEM,
};

export function mapLittlePayResponse(reply?: PayPageReply | null): TokenizationResult {
  const errorMessage =
    messages[reply?.response ?? ''] ?? 'Something went wrong with checking for Payment token.';
  return {
    isSuccess: errorMessage === '',
    errorMessage,
    registrationId: reply?.paypageRegistrationId ?? '',
  };
}

/**
 * Exchanges a card for a token. Only the payment processor may get the card number, so it must not appear in error
 * reports. Never rejects.
 */
export async function getLittlePayToken(cardNumber: string, cvv: string): Promise<TokenizationResult> {
  const fields = {
    accountNumber: cardNumber,
    cvv,
    paypageId: LITTLEPAY_PAYPAGEID,
    reportGroup: LITTLEPAY_REPORTGROUP,
    id: LITTLEPAY_ID,
    orderId: createOrderId(),
  };
  const body = Object.entries(fields)
    .map(([name, value]) => `${name}=${encodeURIComponent(value)}`)
    .join('&');
  // The processor expects this type, not the usual "text/plain".
  const headers = { 'Content-Type': 'plain/text' };
  try {
    return mapLittlePayResponse(
      await withTimeout(postRequest<PayPageReply>(URLBuilderNew.getLittlePayUrl(), body, false, headers)),
    );
  } catch (error) {
    notifyAboutError(`getLittlePayToken: ${getErrorMessage(error)}`);
    return {
      isSuccess: false,
      errorMessage: 'We could not proceed with payment. Please try again',
      registrationId: '',
    };
  }
}
