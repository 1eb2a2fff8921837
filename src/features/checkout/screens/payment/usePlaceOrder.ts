import { useState } from 'react';
import { getCustomerLookupEnabled } from '@/core/configuration/globalConfig';
import { handleServiceError, isRefused } from '@/core/http/serviceErrors';
import { getState } from '@/core/store/storeAccess';
import { postAddress } from '../../api';
import { type GivenPayment, type PlaceOrderParams, proceedPayment } from '../../api/placeOrder';
import { addressIsAvailable } from '../../state/addressIsAvailable';
import { detectCardType } from '../../state/cards';
import type { CheckoutAddress, CheckoutSummary } from '../../state/checkoutRecords';
import { describeChange } from '../../state/describeChange';
import { getOrderIds } from '../../state/getOrderIds';
import { isSameAddress } from '../../state/isSameAddress';
import type { PaymentMethod } from '../../state/paymentRoutes';
import { forgetSentOrder, keepSentOrder } from '../../state/sentOrder';
import { refuse } from './refuse';
import { showConfirmation } from './showConfirmation';
import { NOBODY_KNOWS } from './tellAboutSentOrder';
import { type ShownOrder, TRY_LATER, useOrderFate } from './useOrderFate';

type OrderExtras = Pick<PlaceOrderParams, 'rewardsId' | 'rewardsLinkingId' | 'sddTextUpdateSelection'>;

export interface Placement extends ShownOrder, OrderExtras {
  readShippingOptions: () => Promise<void>;
  method: PaymentMethod;
  onRefusal: () => void;
}

/** Places the order, if it is still the one shown. After any failure it asks what has become of it. */
export function usePlaceOrder({
  checkout,
  setCheckout,
  readShippingOptions,
  method,
  onRefusal,
  creditCardDetails,
  ...extras
}: Placement & Required<Pick<PlaceOrderParams, 'creditCardDetails'>>) {
  /** Until the confirmation has taken this screen's place, it must not ask to be paid once more. */
  const [isPlaced, setIsPlaced] = useState(false);

  function finish(order: CheckoutSummary, email = order.billing.email) {
    setIsPlaced(true);
    showConfirmation({
      email,
      orderNumber: getOrderIds(order).join(' & '),
      selectedPaymentMethod: method,
      cardType: method === 'CREDIT_CARD' ? detectCardType(creditCardDetails.number) : undefined,
      checkout: order,
    });
  }
  const { isInDoubt, stayInDoubt, readOpenOrder } = useOrderFate({ checkout, setCheckout }, finish);

  function refuseOrder(order: CheckoutSummary, ...reason: Parameters<typeof refuse>) {
    refuse(...reason);
    // The hour may be past until which a parcel could still come today.
    if (order.sth) void readShippingOptions();
  }

  /** Cart, prices and store change elsewhere too, and after the last hour of a day parcels leave on the next. */
  function isAsShown(order: CheckoutSummary, shown: CheckoutSummary) {
    const change = describeChange(order, shown);
    if (!change) return true;
    onRefusal();
    refuseOrder(order, change);
    return false;
  }

  /** Resolves to whether the order's bill goes there now, if anybody has said where. */
  async function giveBill(billing: CheckoutAddress) {
    if (!addressIsAvailable(billing)) return true;
    const { isValid } = await postAddress(billing, 'billing');
    if (isValid) setCheckout((open) => open && { ...open, billing });
    return isValid;
  }

  /** Nobody is asked to pay again before it is known what has become of the first time. */
  async function settleDoubt(shown: CheckoutSummary) {
    if (!isInDoubt()) return true;
    const order = await readOpenOrder(shown);
    return !!order && isAsShown(order, shown);
  }

  /** Resolves to whether the order can still be paid otherwise. */
  async function send(shown: CheckoutSummary, payment: GivenPayment) {
    const { isSuccess, response, error, errorMessage } = await proceedPayment({
      ...payment,
      ...extras,
      isLoyaltyPayment: method === 'LOYALTY',
      creditCardDetails,
      customerLookupEnabled: getCustomerLookupEnabled(getState()),
    });
    if (isSuccess) {
      finish(shown, response?.orders?.[0]?.billingAddress?.email);
      return false;
    }
    onRefusal();
    const mayBePlaced = !isRefused(error);
    const order = await readOpenOrder(shown, mayBePlaced);
    if (!order) return false;
    const answer = handleServiceError(error);
    if (mayBePlaced && !answer.errorMessage) stayInDoubt();
    const reason = isInDoubt() ? NOBODY_KNOWS : errorMessage;
    // The next press agrees to what is shown by now.
    const text = [reason, describeChange(order, shown)].filter(Boolean).join('\n\n');
    refuseOrder(order, text, answer.errorCode);
    return !isInDoubt();
  }

  /** Resolves to whether the order can still be paid otherwise. */
  async function commit(shown: CheckoutSummary, payment: GivenPayment = {}) {
    const order = await readOpenOrder(shown);
    if (!order) return false;
    if (!isAsShown(order, shown)) return true;
    // A wallet that couldn't pay in the end may have left its own address there.
    if (!isSameAddress(order.billing, shown.billing) && !(await giveBill(shown.billing))) {
      refuse(TRY_LATER);
      return true;
    }
    await keepSentOrder(shown);
    const isOpen = await send(shown, payment);
    if (!isInDoubt()) await forgetSentOrder();
    return isOpen;
  }

  return { commit, giveBill, settleDoubt, isPlaced };
}
