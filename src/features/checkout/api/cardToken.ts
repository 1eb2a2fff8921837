import { getErrorMessage } from '@/analytics/reporting/failureTexts';
import { notifyAboutError } from '@/analytics/reporting/notifyAboutError';
import { LITTLEPAY_ID, LITTLEPAY_PAYPAGEID, LITTLEPAY_REPORTGROUP } from '@/core/constants';
import { URLBuilderNew } from '@/core/endpoints/urlBuilderNew';
import { postRequest } from '@/core/http/requests';
import { withTimeout } from '@/core/withTimeout';
import { createOrderId } from '../state/orderIds';

export interface TokenizationResult {
  isSuccess: boolean;
  /** For the customer; empty after a success. */
  errorMessage: string;
  /** Stands for the card from here on. */
  registrationId: string;
}

interface PayPageReply {
  response?: string;
  paypageRegistrationId?: string;
}

const WRONG_NUMBER = 'Credit card is invalid. Please check the correctness of the number.';
const WRONG_CVV = 'CVV is invalid. Please check the correctness of the number.';
const TROUBLE = "We're having some technical difficulties. Please try again later.";

/** What the processor's answers mean, by their numbers. */
const messages: Record<string, string> = {
  870: '',
  871: WRONG_NUMBER,
  872: WRONG_NUMBER,
  873: WRONG_NUMBER,
  874: WRONG_NUMBER,
  876: WRONG_NUMBER,
  881: WRONG_CVV,
  882: WRONG_CVV,
  883: WRONG_CVV,
  875: TROUBLE,
  889: TROUBLE,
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
 * Hands a card to the payment processor, the only one who ever gets its number. Never fails, and reports nothing of the
 * card.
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
  // The processor expects this type, though its halves are the wrong way round.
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
