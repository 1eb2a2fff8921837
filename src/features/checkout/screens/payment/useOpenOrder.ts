import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useOneAtATime } from '@/components/kv-mobile-components/hooks/useOneAtATime';
import { latestOnly } from '@/core/latestOnly';
import { getState } from '@/core/store/storeAccess';
import { FulfillmentMethod } from '@/features/fulfillment/state/fulfillmentRecords';
import { useOnReturn } from '@/navigation/useOnReturn';
import { showAlert } from '@/platform/alert';
import { withOwnBillingAddress } from '../../api/orderAddresses';
import type { CheckoutSummary, PaymentOptions } from '../../state/checkoutRecords';
import { CHECK_ORDER, describeChange, describeExternalChange } from '../../state/describeChange';
import { readOrder, readPayableOrder, readSummary } from './readOrder';
import { useLoadWithRetry } from './useLoadWithRetry';
import { useShippingOptions } from './useShippingOptions';

/** A pickup-only checkout has no shipping address and no shipping method. */
const NOW_HAS_DELIVERY =
  'Your order has changed. Something in it is sent to you now, so please check out again.';

/** The parts of the cart that the order is compared with. */
function getCartSnapshot() {
  const { cart, fullCartData } = getState().cart;
  return {
    hasSameDay: Object.values(cart).some(
      ({ fulfillmentTypeId }) => fulfillmentTypeId === FulfillmentMethod.SAMEDAY,
    ),
    pickupStreet: fullCartData?.pickupAddress?.address1,
  };
}

function showChange(change: string) {
  if (change) showAlert('Kestrova', change);
}

/** Prices and arrival dates may change after this time. */
const STALE_AFTER_MS = 15 * 60_000;

interface OrderSettings {
  /** Everything is picked up. */
  isOnlyBOPUS: boolean;
  isExpressGooglePay: boolean;
}

/** The open order, as the back end last returned it. All changes must go through `changeOrder`. */
export function useOpenOrder({ isOnlyBOPUS, isExpressGooglePay }: OrderSettings) {
  const navigation = useNavigation();
  const loadWithRetry = useLoadWithRetry();
  const [checkout, showOrder] = useState<CheckoutSummary>();
  const setCheckout = (order?: CheckoutSummary) => showOrder(order && withOwnBillingAddress(order));
  const shippingState = useShippingOptions(checkout, isExpressGooglePay);
  const [paymentOptions, setPaymentOptions] = useState<PaymentOptions>();
  /** Taken when the checkout opens. Later, a wallet's address may have changed the delivery methods in the cart. */
  const [cart] = useState(getCartSnapshot);
  const [isSameDayNoLongerAvailable, setIsSameDayLost] = useState(false);
  const lastReadAt = useRef(0);
  const [runOne, isBusy] = useOneAtATime();
  const [startRead] = useState(latestOnly);
  /** Runs each action that changes or places the order, one at a time. */
  const changeOrder = (action: () => Promise<unknown>) => {
    startRead(); // drops the result of a read in flight
    return runOne(action);
  };

  function applyOrder({ shipping, checkoutSummary }: Awaited<ReturnType<typeof readOrder>>) {
    const { shippingOptions: options, errorMessage } = shipping;
    lastReadAt.current = Date.now();
    const wantsSameDay = checkout ? checkout.skusWithSDDSelected.length > 0 : cart.hasSameDay;
    setIsSameDayLost(!!options && !options.sddAvailableForOrder && wantsSameDay);
    shippingState.applyShippingOptions(options, errorMessage);
    setCheckout(checkoutSummary);
  }

  /** Shows the order after a change by the customer, with an alert if another phone has changed it too. */
  function applyOwnChange(summary: CheckoutSummary) {
    setCheckout(summary);
    if (checkout) showChange(describeExternalChange(summary, checkout));
  }

  const load = () =>
    loadWithRetry(() => readPayableOrder(isOnlyBOPUS)).then((order) => {
      if (!order) return;
      applyOrder(order);
      setPaymentOptions(order.paymentOptions);
      if (checkout) return showChange(describeExternalChange(order.checkoutSummary, checkout, true));
      // Another phone may have chosen another store since the cart was read.
      const { bopus } = order.checkoutSummary;
      if (bopus && bopus.pickUpAddress.address1 !== cart.pickupStreet) showChange(CHECK_ORDER);
    });
  const loadFirst = useEffectEvent(load);
  useEffect(() => void loadFirst(), []);

  /** Reads only the order's summary again, after a change whose reply doesn't have it. */
  async function refresh() {
    const summary = await loadWithRetry(readSummary);
    if (summary) applyOwnChange(summary);
  }

  useOnReturn(() => {
    if (!checkout || isBusy || Date.now() - lastReadAt.current < STALE_AFTER_MS) return;
    const isLatest = startRead();
    void readOrder(isOnlyBOPUS).then((order) => {
      if (!isLatest() || !navigation.isFocused()) return;
      // A missing order is reported when the customer tries to pay.
      if (!order.checkoutSummary || order.shipping.isUnanswered) return;
      applyOrder(order);
      showChange(describeChange(order.checkoutSummary, checkout));
    });
  });

  const isAddressNeeded = isOnlyBOPUS && !!checkout?.hasDelivery;
  useEffect(() => {
    if (!isAddressNeeded) return;
    showAlert('Kestrova', NOW_HAS_DELIVERY);
    navigation.navigate('Cart');
  }, [isAddressNeeded, navigation]);

  return {
    checkout,
    setCheckout,
    applyOwnChange,
    ...shippingState,
    isSameDayNoLongerAvailable,
    paymentOptions,
    isBusy,
    changeOrder,
    refresh,
    /** Reads the delivery and payment options, too. For a new shipping address, which may change all of them. */
    reload: load,
  };
}
