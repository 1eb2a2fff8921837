import { stayBusy } from '@/components/kv-mobile-components/hooks/useOneAtATime';
import { getCustomerLookupEnabled } from '@/core/configuration/globalConfig';
import { handleServiceError, isRejection } from '@/core/http/serviceErrors';
import { getState } from '@/core/store/storeAccess';
import { postAddress } from '../../api/addressApi';
import {
  type CreditCardDetails,
  type AuthorizedPayment,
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
  /** Missing until the card form is complete. */
  creditCardDetails?: CreditCardDetails;
  onFailure: () => void;
}

/** Places the order if it is still the one shown. After a failure, checks whether it was placed after all. */
export function usePlaceOrder({
  order: { checkout, setCheckout, readShippingOptions },
  method,
  onFailure,
  creditCardDetails,
  ...extras
}: PlaceOrderOptions) {
  /** The confirmation shows the email of the placed order, which may come from a wallet. */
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
    // The button stays disabled until the confirmation replaces this screen, so that nobody pays twice.
    return stayBusy();
  }
  const readOpenOrder = useOrderOutcome({ checkout, setCheckout }, finish);

  function showFailure(order: CheckoutSummary, ...reason: Parameters<typeof showPurchaseFailure>) {
    showPurchaseFailure(...reason);
    // Same-day delivery may no longer be possible at this time.
    if (order.sth) void readShippingOptions();
  }

  /**
   * Resolves to the order if it is still open and as shown. If not, the customer has been told why: another phone may
   * have changed it, or it is too late for the arrival date shown.
   */
  async function readUnchangedOrder(shown: CheckoutSummary) {
    const order = await readOpenOrder(shown);
    const change = order && describeChange(order, shown);
    if (!change) return order;
    onFailure();
    return showFailure(order, change);
  }

  /**
   * Checks first whether an earlier attempt has placed the order, so that nobody pays twice. Resolves to whether the
   * payment can continue.
   */
  const resolvePendingAttempt = async (shown: CheckoutSummary) =>
    !(await getIfPending(shown)) || !!(await readUnchangedOrder(shown));

  async function send(shown: CheckoutSummary, payment: AuthorizedPayment) {
    const attempt = await addAttempt(shown);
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
    if (refusal) await removeAttempt(attempt);
    const order = await readOpenOrder(shown, refusal);
    if (!order) return;
    const answer = handleServiceError(error);
    const reason = refusal || answer.errorMessage || OUTCOME_UNKNOWN;
    // The screen now shows the changed order, which the next press accepts. So the text describes the changes.
    const text = [reason, describeChange(order, shown)].filter(Boolean).join('\n\n');
    showFailure(order, text, answer.errorCode);
  }

  /** Places the order with the billing address of the payment. Without `billingAddress`, the order keeps its own. */
  async function commit(
    shown: CheckoutSummary,
    billingAddress?: CheckoutAddress,
    payment: AuthorizedPayment = {},
  ) {
    const order = await readUnchangedOrder(shown);
    if (!order) return;
    const billing = billingAddress && addressIsAvailable(billingAddress) ? billingAddress : order.billing;
    const isBillingSaved =
      isSameAddress(order.billing, billing) || (await postAddress(billing, 'billing')).isValid;
    if (!isBillingSaved) return showFailure(shown, TRY_LATER);
    // `shown` may have old ids, if another phone has bought the same cart before.
    await send({ ...order, billing }, payment);
  }

  return { commit, resolvePendingAttempt };
}
