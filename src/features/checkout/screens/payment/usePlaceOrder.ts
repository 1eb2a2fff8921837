import { useNavigation } from '@react-navigation/native';
import { type Dispatch, type SetStateAction, useEffect, useEffectEvent, useRef, useState } from 'react';
import { trackEvent } from '@/analytics';
import { getCurrentScreen } from '@/analytics/reporting/screenState';
import { getCustomerLookupEnabled } from '@/core/configuration/globalConfig';
import { handleServiceError, isRefused } from '@/core/http/serviceErrors';
import { getState } from '@/core/store/storeAccess';
import { findOutAboutOrder } from '@/features/checkout/api/findOutAboutOrder';
import { type PlaceOrderParams, proceedPayment } from '@/features/checkout/api/placeOrder';
import { detectCardType } from '@/features/checkout/state/cards';
import type { CheckoutSummary } from '@/features/checkout/state/checkoutRecords';
import { describeChange } from '@/features/checkout/state/describeChange';
import { getOrderIds } from '@/features/checkout/state/getOrderIds';
import type { PaymentMethod } from '@/features/checkout/state/paymentRoutes';
import { forgetSentOrder, getReference, keepSentOrder } from '@/features/checkout/state/sentOrder';
import { showAlert } from '@/platform/alert';
import { showConfirmation } from './showConfirmation';
import { NOBODY_KNOWS, tellAboutSentOrder } from './tellAboutSentOrder';
import { NOTHING_LEFT } from './useInsist';

export const PAYMENT_ERROR_MESSAGE_TYPE = 'Payment Failure-Checkout';

const TRY_LATER = 'Something went wrong, please try again later';

/** Tells why the order can't be placed. */
export function refuse(errorMsg: string, errorCode: string | number) {
  trackEvent('complete_Purchase_failure', {
    customLinkName: `Complete purchase failure - ${getCurrentScreen()?.pageType ?? ''}`,
    errorMsg,
    errorCode,
    errorMsgType: PAYMENT_ERROR_MESSAGE_TYPE,
  });
  showAlert('Kestrova', errorMsg);
}

export interface Placement extends Pick<
  PlaceOrderParams,
  'rewardsId' | 'rewardsLinkingId' | 'sddTextUpdateSelection'
> {
  /** As the customer sees it. */
  checkout?: CheckoutSummary;
  /** Told what the order has become after it couldn't be placed. */
  setCheckout: Dispatch<SetStateAction<CheckoutSummary | undefined>>;
  readShippingOptions: () => Promise<void>;
  method: PaymentMethod;
}

type Payment = Pick<PlaceOrderParams, 'isPayPalPayment' | 'googlePayData' | 'payPalData'>;

/** Places the order, if it is still the one shown. After any failure it asks what has become of it. */
export function usePlaceOrder({
  checkout,
  setCheckout,
  readShippingOptions,
  method,
  creditCardDetails,
  rewardsId,
  rewardsLinkingId,
  sddTextUpdateSelection,
}: Placement & Required<Pick<PlaceOrderParams, 'creditCardDetails'>>) {
  const navigation = useNavigation();
  /** Until the confirmation has taken this screen's place, it must not ask to be paid once more. */
  const [isPlaced, setIsPlaced] = useState(false);
  /** Still to be placed when it was last asked about, or sent off without anybody knowing what has become of it. */
  const fate = useRef<'open' | 'inDoubt'>(undefined);
  const isInDoubt = () => fate.current === 'inDoubt';
  /** What the wallet gave in the cart pays once. After a refusal it is asked again. */
  const isWalletSpent = useRef(false);

  function finish(order: CheckoutSummary, email = order.billing.email) {
    setIsPlaced(true);
    fate.current = undefined;
    showConfirmation({
      email,
      orderNumber: getOrderIds(order).join(' & '),
      selectedPaymentMethod: method,
      cardType: method === 'CREDIT_CARD' ? detectCardType(creditCardDetails.number) : undefined,
      checkout: order,
    });
  }

  /** Whoever leaves without knowing would find an empty cart, and might buy it all again. */
  const followUp = useEffectEvent(() => {
    if (isInDoubt() && checkout) void tellAboutSentOrder(() => finish(checkout));
  });
  useEffect(() => () => followUp(), []);

  /** The order as it is now, if it is still to be placed. Otherwise the customer learns what has become of it. */
  async function readOpenOrder(order: CheckoutSummary, isSent: boolean) {
    const { outcome, checkoutSummary } = await findOutAboutOrder(getReference(order));
    const isOpen = outcome === 'open' || (outcome === 'gone' && !isSent && !!checkoutSummary);
    if (isOpen) fate.current = 'open';
    else fate.current = isSent && outcome !== 'placed' ? 'inDoubt' : undefined;
    if (isOpen && checkoutSummary) {
      setCheckout(checkoutSummary);
      return checkoutSummary;
    }
    if (outcome === 'placed') finish(order);
    // With a button, as it must be heard even by somebody who has been signed out meanwhile.
    else if (isInDoubt()) showAlert('Kestrova', NOBODY_KNOWS, [{ text: 'OK' }]);
    else if (outcome === 'unknown') showAlert('Kestrova', TRY_LATER);
    else {
      refuse(NOTHING_LEFT, '');
      navigation.navigate('Cart');
    }
    return undefined;
  }

  function refuseOrder(order: CheckoutSummary, ...reason: Parameters<typeof refuse>) {
    refuse(...reason);
    // The hour may be past until which a parcel could still come today.
    if (order.sth) void readShippingOptions();
  }

  /** Cart, prices and store change elsewhere too, and after the last hour of a day parcels leave on the next. */
  async function isAsShown(order: CheckoutSummary) {
    const openOrder = await readOpenOrder(order, isInDoubt());
    if (!openOrder) return false;
    const change = describeChange(openOrder, order);
    if (!change) return true;
    isWalletSpent.current = true;
    refuseOrder(openOrder, change, '');
    return false;
  }

  /** Nobody is asked to pay again before it is known what has become of the first time. */
  const settleDoubt = async (order: CheckoutSummary) => !isInDoubt() || isAsShown(order);

  const canPayOtherwise = () => fate.current === 'open';

  async function send(order: CheckoutSummary, payment: Payment) {
    const result = await proceedPayment({
      ...payment,
      isLoyaltyPayment: method === 'LOYALTY',
      creditCardDetails,
      rewardsId,
      rewardsLinkingId,
      customerLookupEnabled: getCustomerLookupEnabled(getState()),
      sddTextUpdateSelection,
    });
    if (result.isSuccess) return finish(order, result.response?.orders?.[0]?.billingAddress?.email);
    isWalletSpent.current = true;
    // It may have arrived all the same.
    const mayBePlaced = result.isSent && !isRefused(result.error);
    const openOrder = result.isSent ? await readOpenOrder(order, mayBePlaced) : order;
    if (!openOrder) return;
    const { errorCode, errorMessage } = handleServiceError(result.error);
    // What nobody has answered may still be on its way, though the order is open.
    if (mayBePlaced && !errorMessage) fate.current = 'inDoubt';
    const reason = isInDoubt() ? NOBODY_KNOWS : result.errorMessage;
    // The next press agrees to what is shown by now.
    refuseOrder(
      openOrder,
      [reason, describeChange(openOrder, order)].filter(Boolean).join('\n\n'),
      errorCode,
    );
  }

  async function commit(order: CheckoutSummary, payment: Payment = {}) {
    if (!(await isAsShown(order))) return;
    await keepSentOrder(order);
    await send(order, payment);
    if (!isInDoubt()) await forgetSentOrder();
  }

  return { commit, settleDoubt, canPayOtherwise, isPlaced, isWalletSpent };
}
