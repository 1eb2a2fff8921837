import { notifyAboutFailure } from '@/analytics/reporting/notifyAboutError';
import { URLBuilderNew } from '@/core/endpoints/urlBuilderNew';
import { URLBuilderRA } from '@/core/endpoints/urlBuilderRA';
import { getSalesChannel } from '@/core/environment/salesChannel';
import { retryOnce } from '@/core/http/retryOnce';
import { getRequest, patchRequest, postQuery } from '@/core/http/requests';
import { handleServiceError, isRejection } from '@/core/http/serviceErrors';
import { changeCart, readCart } from '@/features/cart/api/cartRequests';
import type { OrderDetailsReply } from '@/features/cart/api/wire';
import type { CheckoutAddress } from '../state/addresses';
import type { CheckoutSummary, PaymentOptions, ShippingOptions } from '../state/checkoutRecords';
import { mapGetPaymentOptions, mapShippingOptionsResponse } from './optionMappers';
import { mapCheckoutSummary } from './summaryMapper';
import type { PaymentOptionReply, ShippingOptionsReply } from './wire';

/** No `checkoutSummary` in an answer means that there is nothing to check out. */
interface SummaryAnswer {
  checkoutSummary?: CheckoutSummary;
}

async function readSummary(url: string): Promise<SummaryAnswer & { error?: true }> {
  try {
    return { checkoutSummary: mapCheckoutSummary(await readCart(() => getRequest<OrderDetailsReply>(url))) };
  } catch (error) {
    notifyAboutFailure('getCheckoutSummary', error);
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
    const reply = await retryOnce(() => getRequest<ShippingOptionsReply>(URLBuilderNew.shipmentOptionsUrl()));
    return { shippingOptions: mapShippingOptionsResponse(reply) };
  } catch (error) {
    notifyAboutFailure('shipmentOptions', error);
    const errorMessage = handleServiceError(error).errorCodeDescription || 'Something went wrong';
    return { errorMessage, isUnanswered: !isRejection(error) };
  }
}

/** The same for a place that is only known by ZIP code, city and state. */
export async function getShippingOptionsWithoutStreet(
  address: CheckoutAddress,
): Promise<{ shippingOptions?: ShippingOptions; errorMessage?: string; errorCode?: string }> {
  try {
    const reply = await postQuery<ShippingOptionsReply>(URLBuilderNew.shipmentOptionsV2Url(), address);
    return { shippingOptions: mapShippingOptionsResponse(reply) };
  } catch (error) {
    notifyAboutFailure('shipmentOptions', error);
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
    notifyAboutFailure('chooseShippingOptions', error);
    // Where only the answer was lost, the order tells that it was done. Whoever is refused because another phone has chosen
    // the same, which gives the parcel another id, has what they wanted, too.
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
    notifyAboutFailure('getPaymentOptions', error);
    return { ...mapGetPaymentOptions([]), paymentMethodsAvailable: false };
  }
}
