import { stayBusy } from '@/components/kv-mobile-components/hooks/useOneAtATime';
import { getCustomerLookupEnabled } from '@/core/configuration/globalConfig';
import { handleServiceError, isRejection } from '@/core/http/serviceErrors';
import { getState } from '@/core/store/storeAccess';
import { postAddress } from '../../api/addressApi';
import {
  type CreditCardDetails,
  type GivenPayment,
  type PlaceOrderParams,
  proceedPayment,
} from '../../api/placeOrder';
import type { PlacedOrder } from '../../api/getOrderOutcome';
import { addressIsAvailable, type CheckoutAddress, isSameAddress } from '../../state/addresses';
import { detectCardType } from '../../state/cards';
import type { CheckoutSummary } from '../../state/checkoutRecords';
import { describeChange } from '../../state/describeChange';
import { getOrderIds } from '../../state/orderIds';
import type { PaymentMethod } from '../../state/checkoutRoutes';
import { addAttempt, getIfPending, removeAttempt } from '../../state/pendingOrder';
import { showPurchaseFailure } from './showPurchaseFailure';
import { showConfirmation } from './showConfirmation';
import { OUTCOME_UNKNOWN } from './showPendingOrderOutcome';
import type { useOpenOrder } from './useOpenOrder';
import { TRY_LATER, useOrderOutcome } from './useOrderOutcome';

type OrderExtras = Pick<PlaceOrderParams, 'rewardsId' | 'rewardsLinkingId' | 'sddTextUpdateSelection'>;

export interface PlaceOrderOptions extends OrderExtras {
  order: ReturnType<typeof useOpenOrder>;
  method: PaymentMethod;
  /** Once it is complete. */
  creditCardDetails?: CreditCardDetails;
  onFailure: () => void;
}

/** Places the order, if it is still the one shown. After any failure it asks what has become of it. */
export function usePlaceOrder({
  order: { checkout, setCheckout, readShippingOptions },
  method,
  onFailure,
  creditCardDetails,
  ...extras
}: PlaceOrderOptions) {
  /** A wallet's order is confirmed to its owner, whoever's bill is shown by now. */
  function finish(
    order: CheckoutSummary,
    { orderIds = getOrderIds(order), email = order.billing.email }: Partial<PlacedOrder>,
  ) {
    showConfirmation({
      email,
      orderNumber: orderIds.join(' & '),
      selectedPaymentMethod: method,
      cardType: method === 'CREDIT_CARD' ? detectCardType(creditCardDetails?.number) : undefined,
      checkout: order,
    });
    // Until the confirmation has taken this screen's place, it must not ask to be paid once more.
    return stayBusy();
  }
  const readOpenOrder = useOrderOutcome({ checkout, setCheckout }, finish);

  function showFailure(order: CheckoutSummary, ...reason: Parameters<typeof showPurchaseFailure>) {
    showPurchaseFailure(...reason);
    // The hour may be past until which a parcel could still come today.
    if (order.sth) void readShippingOptions();
  }

  /**
   * The order, if it is still open and as shown. Otherwise the customer learns why not: cart, prices and store change
   * elsewhere too, and after the last hour of a day parcels leave on the next.
   */
  async function readUnchangedOrder(shown: CheckoutSummary) {
    const order = await readOpenOrder(shown);
    const change = order && describeChange(order, shown);
    if (!change) return order;
    onFailure();
    return showFailure(order, change);
  }

  /** Nobody is asked to pay again before it is known what has become of the first time. */
  const resolvePendingAttempt = async (shown: CheckoutSummary) =>
    !(await getIfPending(shown)) || !!(await readUnchangedOrder(shown));

  async function send(shown: CheckoutSummary, payment: GivenPayment) {
    const press = await addAttempt(shown);
    const { isSuccess, response, error, errorMessage } = await proceedPayment({
      ...payment,
      ...extras,
      isLoyaltyPayment: method === 'LOYALTY',
      creditCardDetails,
      customerLookupEnabled: getCustomerLookupEnabled(getState()),
    });
    if (isSuccess) return finish(shown, { email: response?.orders?.[0]?.billingAddress?.email });
    onFailure();
    const refusal = isRejection(error) ? errorMessage : null;
    if (refusal) await removeAttempt(press);
    const order = await readOpenOrder(shown, refusal);
    if (!order) return;
    const answer = handleServiceError(error);
    const reason = refusal || answer.errorMessage || OUTCOME_UNKNOWN;
    // The next press agrees to what is shown by now.
    const text = [reason, describeChange(order, shown)].filter(Boolean).join('\n\n');
    showFailure(order, text, answer.errorCode);
  }

  /** Has the bill sent to whom the payment belongs. Without `bill`, the order has that already. */
  async function commit(shown: CheckoutSummary, bill?: CheckoutAddress, payment: GivenPayment = {}) {
    const order = await readUnchangedOrder(shown);
    if (!order) return;
    const billing = bill && addressIsAvailable(bill) ? bill : order.billing;
    const hasBill = isSameAddress(order.billing, billing) || (await postAddress(billing, 'billing')).isValid;
    if (!hasBill) return showFailure(shown, TRY_LATER);
    // Not the one shown: where another phone has bought the same before, this one has other numbers.
    await send({ ...order, billing }, payment);
  }

  return { commit, resolvePendingAttempt };
}
