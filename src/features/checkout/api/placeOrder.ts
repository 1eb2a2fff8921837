import { getErrorMessage } from '@/analytics/reporting/errorText';
import { notifyAboutError } from '@/analytics/reporting/notifyAboutError';
import { URLBuilderNew } from '@/core/endpoints/urlBuilderNew';
import { getSalesChannel } from '@/core/environment/salesChannel';
import { postRequest } from '@/core/http/requests';
import { CustomerError, getErrorText, handleServiceError } from '@/core/http/serviceErrors';
import { changeCart } from '@/features/cart/api/cartRequests';
import { detectCardType } from '../state/cards';
import type { GooglePayData, PayPalData } from '../state/walletRecords';

export interface CreditCardDetails {
  /** Digits only. */
  number: string;
  cvv: string;
  /** "MM/YYYY" */
  expDate: string;
}

/** The payment of an order, and options that are sent with it. */
export interface PlaceOrderParams {
  isPayPalPayment?: boolean;
  /** Gift cards and rewards cover the total. */
  isLoyaltyPayment?: boolean;
  creditCardDetails?: CreditCardDetails;
  googlePayData?: GooglePayData;
  /** Missing if the customer approved the payment on PayPal's page. */
  payPalData?: PayPalData;
  /** The card's token. */
  paymentId?: string;
  rewardsId?: string;
  rewardsLinkingId?: string;
  customerLookupEnabled?: boolean;
  sddTextUpdateSelection?: boolean;
}

/** What a wallet or the card processor returned for the payment. */
export type AuthorizedPayment = Pick<
  PlaceOrderParams,
  'isPayPalPayment' | 'googlePayData' | 'payPalData' | 'paymentId'
>;

export interface CommitReply {
  orders?: { billingAddress?: { email?: string } }[];
}

export interface PaymentResult {
  isSuccess: boolean;
  errorMessage: string | null;
  error: unknown;
  response: CommitReply | null;
}

const phoneNumberErrorCode = '1039';
const phoneNumberErrorMessage = 'Invalid phone number';

/** Banks can be slow, and after a timeout the customer doesn't know whether they have paid. */
export const COMMIT_TIMEOUT_MS = 60_000;

function getPaymentFields(params: PlaceOrderParams) {
  const { payPalData, googlePayData, creditCardDetails: card } = params;
  const checkoutSubscriptions = params.sddTextUpdateSelection ? 'receiveTextMessage' : '';
  const salesChannel = getSalesChannel();
  if (params.isPayPalPayment)
    return {
      salesChannel,
      deviceFingerprintID: payPalData?.deviceData ?? undefined,
      checkoutSubscriptions,
      paymentMethod: 'paypal',
      paymentType: 'paypal',
      paypageResponseCode: '999',
      paymentRefToken: payPalData?.token,
    };
  if (googlePayData?.token)
    return {
      checkoutSubscriptions,
      paymentMethod: googlePayData.cardNetwork,
      paymentType: 'CREDITCARD',
      paypageResponseCode: '870',
      paymentRefToken: googlePayData.token,
      paymentSource: googlePayData.paymentSource,
      pin: '',
    };
  if (params.isLoyaltyPayment)
    return {
      salesChannel,
      checkoutSubscriptions,
      paymentMethod: 'GCorRewards',
      paymentType: 'GCorRewards',
      paypageResponseCode: '999',
    };
  if (!card) throw new CustomerError('Card details not provided.');
  const [expirationMonth, expirationYear] = card.expDate.split('/');
  return {
    salesChannel,
    saveAddrToProfile: false,
    copyPasteEmail: false,
    checkoutSubscriptions: ['receivePromoAndSpecialEvents', checkoutSubscriptions].filter(Boolean).join(', '),
    paymentMethod: detectCardType(card.number),
    paymentType: 'CREDITCARD',
    paypageResponseCode: '870',
    paymentRefToken: params.paymentId,
    paymentSource: '',
    pin: card.cvv, // the CVV: the bank checks it, and it must never be stored or reported
    expirationMonth,
    expirationYear,
  };
}

/** An account that the lookup has found takes precedence over a typed id. */
function getRewardsFields({ rewardsId, rewardsLinkingId, customerLookupEnabled }: PlaceOrderParams) {
  if (customerLookupEnabled && rewardsLinkingId) return { rewardsLinkingId, rewardsNumberEntered: '' };
  return rewardsId ? { rewardsNumberEntered: rewardsId } : {};
}

/** Places the open order. The back end knows its items and amounts. */
export async function placeOrder(params: PlaceOrderParams): Promise<CommitReply> {
  const body = { ...getPaymentFields(params), ...getRewardsFields(params) };
  try {
    const reply = await changeCart(
      () => postRequest<CommitReply | ''>(URLBuilderNew.placeOrderCommitV3Url(), body),
      COMMIT_TIMEOUT_MS,
    );
    // A failing gateway may answer like this. Then it is unknown whether the order was placed, as after a timeout.
    if (!reply || !reply.orders?.length) throw new Error('The answer names no order.');
    return reply;
  } catch (error) {
    const { errorDetails = [], errorMessage } = handleServiceError(error);
    const isPhoneNumber = errorDetails.some(({ errorCode }) => errorCode === phoneNumberErrorCode);
    notifyAboutError(
      `placeOrder: ${isPhoneNumber ? phoneNumberErrorMessage : errorMessage || getErrorMessage(error)}`,
    );
    throw error;
  }
}

/** Places the open order. Never rejects. */
export async function proceedPayment(params: PlaceOrderParams): Promise<PaymentResult> {
  try {
    const response = await placeOrder(params);
    return { isSuccess: true, errorMessage: null, error: null, response };
  } catch (error) {
    const errorMessage = getErrorText(error, 'Something went wrong, please try again later');
    return { isSuccess: false, errorMessage, error, response: null };
  }
}
