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

/** Without an error, a missing `checkoutSummary` means that the cart is empty. */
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

export const getFullCheckoutSummary = () => readSummary(URLBuilderRA.getOrderDetails());

export const getCheckoutSummary = () =>
  readSummary(URLBuilderRA.getOrderDetails({ orderTypes: ['SHIP_TO_HOME', 'BOPUS'] }));

/** Loads the shipping options for each shipment of the order. */
export async function getShippingOptions(): Promise<{
  shippingOptions?: ShippingOptions;
  errorMessage?: string;
  /** There was no valid answer, so the order may still be shippable. */
  isUnanswered?: boolean;
}> {
  try {
    // Checkout can't continue without shipping options, so the request is retried.
    const reply = await retryOnce(() => getRequest<ShippingOptionsReply>(URLBuilderNew.shipmentOptionsUrl()));
    return { shippingOptions: mapShippingOptionsResponse(reply) };
  } catch (error) {
    notifyAboutFailure('shipmentOptions', error);
    const errorMessage = handleServiceError(error).errorCodeDescription || 'Something went wrong';
    return { errorMessage, isUnanswered: !isRejection(error) };
  }
}

/** The same for an address without a street. */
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

/** Sets the shipping method of several shipments at once. Rejects if none was set. */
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
    // A failed request may have been applied if only its answer was lost. It is also refused if another phone has
    // chosen the same method before, which changes the shipment's id. The current options show whether the order has
    // the wanted methods.
    const options = (await getShippingOptions()).shippingOptions;
    // Shipments with the same method are merged into one, which keeps one of their ids.
    const isApplied = ({ shippingGroupId, selectedShippingMethodId: methodId }: ShippingChoice) => {
      const shipment = options?.shippingGroupMap[shippingGroupId];
      const shipments = shipment ? [shipment] : (options?.orderShipmentOptions ?? []);
      return shipments.some(({ selectedShippingMethodId }) => selectedShippingMethodId === methodId);
    };
    if (options && choices.every(isApplied)) return options;
    throw error;
  }
}

export const chooseShippingOptions = (choice: ShippingChoice) => chooseMultipleShippingOptions([choice]);

/**
 * Loads the payment methods that the order allows. Never rejects: `paymentMethodsAvailable` is false after a failure.
 */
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
