import { getErrorMessage } from '@/analytics/reporting/getErrorMessage';
import { notifyAboutError } from '@/analytics/reporting/notifyAboutError';
import { withQuery } from '@/core/endpoints/address';
import { URLBuilderNew } from '@/core/endpoints/urlBuilderNew';
import { URLBuilderRA } from '@/core/endpoints/urlBuilderRA';
import { getSalesChannel } from '@/core/environment/salesChannel';
import { tryTwice } from '@/core/http/tryTwice';
import { deleteRequest, getRequest, patchRequest, postQuestion } from '@/core/http/requests';
import { handleServiceError, isRefused } from '@/core/http/serviceErrors';
import { changeCart, readCart } from '@/features/cart/api/cartTurns';
import type {
  AddressActionType,
  AddressVerificationInfo,
  SaveAddressResponse,
  SuggestedAddress,
} from '../state/addressRecords';
import type {
  CheckoutAddress,
  CheckoutSummary,
  PaymentAccount,
  PaymentOptions,
  ShippingOptions,
} from '../state/checkoutRecords';
import type { GiftCardEntry } from '../state/paymentRoutes';
import { mapGetPaymentOptions, mapShippingOptionsResponse } from './optionMappers';
import { mapCheckoutSummary } from './summaryMapper';
import type { CheckoutReply, PaymentOptionReply, ShippingOptionsReply } from './wire';

const report = (operation: string, error: unknown) =>
  notifyAboutError(`${operation} error: ${getErrorMessage(error)}`);

/** No `checkoutSummary` in an answer means that there is nothing to check out. */
interface SummaryAnswer {
  checkoutSummary?: CheckoutSummary;
}

async function readSummary(url: string): Promise<SummaryAnswer & { error?: true }> {
  try {
    return { checkoutSummary: mapCheckoutSummary(await readCart(() => getRequest<CheckoutReply>(url))) };
  } catch (error) {
    report('getCheckoutSummary', error);
    return { error: true };
  }
}

/** The order as it stands, for the cart. */
export const getFullCheckoutSummary = () => readSummary(URLBuilderRA.getOrderDetails());

export const getCheckoutSummary = () =>
  readSummary(URLBuilderRA.getOrderDetails({ orderTypes: ['SHIP_TO_HOME', 'BOPUS'] }));

/** How each part of the order can be sent. */
export async function getShippingOptions(): Promise<{
  shippingOptions?: ShippingOptions;
  errorMessage?: string;
  /** Nobody has said that the order can't be sent. */
  isUnanswered?: boolean;
}> {
  try {
    // Without them the order can't be sent.
    const reply = await tryTwice(() => getRequest<ShippingOptionsReply>(URLBuilderNew.shipmentOptionsUrl()));
    return { shippingOptions: mapShippingOptionsResponse(reply) };
  } catch (error) {
    report('shipmentOptions', error);
    const errorMessage = handleServiceError(error).errorCodeDescription || 'Something went wrong';
    return { errorMessage, isUnanswered: !isRefused(error) };
  }
}

/** The same for a place that is only known by ZIP code, city and state. */
export async function getShippingOptionsWithoutStreet(
  address: CheckoutAddress,
): Promise<{ shippingOptions?: ShippingOptions; errorMessage?: string; errorCode?: string }> {
  try {
    const reply = await postQuestion<ShippingOptionsReply>(URLBuilderNew.shipmentOptionsV2Url(), address);
    return { shippingOptions: mapShippingOptionsResponse(reply) };
  } catch (error) {
    report('shipmentOptions', error);
    const { errorCodeDescription, errorCode } = handleServiceError(error);
    return { errorMessage: errorCodeDescription || 'Something went wrong', errorCode };
  }
}

export interface ShippingChoice {
  orderId: string;
  shippingGroupId: string;
  selectedShippingMethodId: string;
}

/** All of them, or none: then it fails. */
export async function chooseMultipleShippingOptions(choices: ShippingChoice[]): Promise<ShippingOptions> {
  try {
    const body = { shipmentMethodSelected: choices };
    return mapShippingOptionsResponse(
      await changeCart(() =>
        patchRequest<ShippingOptionsReply>(URLBuilderNew.chooseShippingOptionsUrl(), body),
      ),
    );
  } catch (error) {
    report('chooseShippingOptions', error);
    // Where only the answer was lost, the order tells that it was done. A refusal may be the answer to the same request that
    // a connection has sent twice: by then the parcel has another id.
    const options = (await getShippingOptions()).shippingOptions;
    // Parcels that go the same way become one, which has the id of one of them.
    const isMade = ({ shippingGroupId, selectedShippingMethodId: wanted }: ShippingChoice) => {
      const parcel = options?.shippingGroupMap[shippingGroupId];
      const parcels = parcel ? [parcel] : (options?.orderShipmentOptions ?? []);
      return parcels.some(({ selectedShippingMethodId }) => selectedShippingMethodId === wanted);
    };
    if (options && choices.every(isMade)) return options;
    throw error;
  }
}

export const chooseShippingOptions = (choice: ShippingChoice) => chooseMultipleShippingOptions([choice]);

/** What can pay for the order. Never fails: see `paymentMethodsAvailable`. */
export async function getPaymentOptions(): Promise<PaymentOptions> {
  try {
    const { paymentOptionList } = await getRequest<{ paymentOptionList?: PaymentOptionReply[] | null }>(
      URLBuilderNew.getPaymentOptionsUrl(getSalesChannel()),
    );
    return mapGetPaymentOptions(paymentOptionList ?? []);
  } catch (error) {
    report('getPaymentOptions', error);
    return { ...mapGetPaymentOptions([]), paymentMethodsAvailable: false };
  }
}

/** Gives the order an address. Never fails. */
export async function postAddress(
  address: CheckoutAddress,
  actionType: AddressActionType,
): Promise<SaveAddressResponse> {
  try {
    const url = URLBuilderNew.orderAddressUrl();
    // It may be given twice: where the answer is lost, the second one tells what became of it.
    await tryTwice(() => changeCart(() => patchRequest(url, { ...address, actionType })));
    return { isValid: true, shippingRestriction: false, shippingRestrictionMessage: '' };
  } catch (error) {
    report('postAddress', error);
    const { errorMessageKey, errorMessage, errorDetails } = handleServiceError(error);
    return {
      isValid: false,
      shippingRestriction: errorMessageKey.includes('restriction'),
      shippingRestrictionMessage: errorMessage,
      errorDetails: errorDetails?.map(({ errorMessageDefault }) => errorMessageDefault ?? ''),
    };
  }
}

interface VerificationReply {
  addressNotFound?: boolean;
  suggestedAddress?: SuggestedAddress | null;
  shippingAddressWarningMsg?: string | null;
}

/** Whether there is such an address. Never fails: one that can't be checked is for the customer to look at. */
export async function verifyOrderAddress(address: CheckoutAddress): Promise<AddressVerificationInfo> {
  const { address1, address2, city, state, postalCode: zip } = address;
  try {
    const url = URLBuilderNew.verifyOrderAddressUrl({ address1, address2, city, state, zip });
    // Nobody shall doubt an address because of one bad moment of the network.
    const reply = await tryTwice(() => getRequest<VerificationReply>(url));
    return {
      addressFound: !reply.addressNotFound,
      suggestedShippingAddress: reply.suggestedAddress,
      error: reply.shippingAddressWarningMsg ?? '',
    };
  } catch (error) {
    report('verifyOrderAddress', error);
    return { addressFound: false, isUnanswered: true };
  }
}

type AccountAnswer = SummaryAnswer & { errorMessage?: string };

async function changeAccounts(request: Promise<CheckoutReply>): Promise<AccountAnswer> {
  try {
    return { checkoutSummary: mapCheckoutSummary(await changeCart(() => request)) };
  } catch (error) {
    report('getCheckoutSummary', error);
    return { errorMessage: handleServiceError(error).errorMessage };
  }
}

/** Merchandise cards go the same way. */
export const addGiftCard = ({ cardNumber, pin, captcha }: GiftCardEntry) =>
  changeAccounts(
    patchRequest(URLBuilderNew.getPaymentOrderUrl(), {
      paymentMethod: 'GIFTCARD',
      pin,
      accountNumber: cardNumber,
      googleRecaptchaToken: captcha,
    }),
  );

const removeAccount = ({
  paymentMethod,
  paymentRefToken,
}: Pick<PaymentAccount, 'paymentMethod' | 'paymentRefToken'>) =>
  changeAccounts(
    deleteRequest(withQuery(URLBuilderNew.getPaymentOrderUrl(), { paymentMethod, paymentRefToken })),
  );

export const deleteGiftCard = removeAccount;

/** Lets the rewards balance pay as much as it can. */
export const applyRewardsBalance = () =>
  changeAccounts(patchRequest(URLBuilderNew.getPaymentOrderUrl(), { paymentMethod: 'LOYALTYCARD' }));

export const removeRewardsBalance = (paymentRefToken: string) =>
  removeAccount({ paymentMethod: 'LOYALTYCARD', paymentRefToken });
