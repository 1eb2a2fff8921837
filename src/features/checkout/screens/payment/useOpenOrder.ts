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

/** Whoever only picks up was asked neither where nor how anything is sent. */
const NOW_HAS_DELIVERY =
  'Your order has changed. Something in it is sent to you now, so please check out again.';

/** What the customer has seen before there was an order. */
function getCartSnapshot() {
  const { cart, fullCartData } = getState().cart;
  return {
    hasSameDay: Object.values(cart).some(
      ({ fulfillmentTypeId }) => fulfillmentTypeId === FulfillmentMethod.SAMEDAY,
    ),
    pickupStreet: fullCartData?.pickupAddress?.address1,
  };
}

function tell(change: string) {
  if (change) showAlert('Kestrova', change);
}

/** Who comes back later than this may find other prices and days of arrival. */
const STALE_AFTER_MS = 15 * 60_000;

interface OrderSettings {
  /** Nothing is sent. */
  isOnlyBOPUS: boolean;
  isExpressGooglePay: boolean;
}

/** The open order as the back end last described it, and the only way to change it. */
export function useOpenOrder({ isOnlyBOPUS, isExpressGooglePay }: OrderSettings) {
  const navigation = useNavigation();
  const loadWithRetry = useLoadWithRetry();
  const [checkout, showOrder] = useState<CheckoutSummary>();
  const setCheckout = (order?: CheckoutSummary) => showOrder(order && withOwnBillingAddress(order));
  const ways = useShippingOptions(checkout, isExpressGooglePay);
  const [paymentOptions, setPaymentOptions] = useState<PaymentOptions>();
  /** As the cart was when the checkout opened: read anew, it has what can come to a wallet's address. */
  const [cart] = useState(getCartSnapshot);
  const [isSameDayLost, setIsSameDayLost] = useState(false);
  const readAt = useRef(0);
  const [runOne, isBusy] = useOneAtATime();
  const [startRead] = useState(latestOnly);
  /** For every press that changes or sends the order: one at a time, until what has come of it is shown. */
  const changeOrder = (action: () => Promise<unknown>) => {
    startRead(); // what is being read of the order as it was is of no use any more
    return runOne(action);
  };

  function applyOrder({ shipping, checkoutSummary }: Awaited<ReturnType<typeof readOrder>>) {
    const { shippingOptions: options, errorMessage } = shipping;
    readAt.current = Date.now();
    const wantsSameDay = checkout ? checkout.skusWithSDDSelected.length > 0 : cart.hasSameDay;
    setIsSameDayLost(!!options && !options.sddAvailableForOrder && wantsSameDay);
    ways.applyShippingOptions(options, errorMessage);
    setCheckout(checkoutSummary);
  }

  /** Shows what a change of the customer's own has made of the order. */
  function applyOwnChange(summary: CheckoutSummary) {
    setCheckout(summary);
    if (checkout) tell(describeExternalChange(summary, checkout));
  }

  const load = () =>
    loadWithRetry(() => readPayableOrder(isOnlyBOPUS)).then((order) => {
      if (!order) return;
      applyOrder(order);
      setPaymentOptions(order.paymentOptions);
      if (checkout) return tell(describeExternalChange(order.checkoutSummary, checkout, true));
      // Another phone may have chosen another store since the cart was read.
      const { bopus } = order.checkoutSummary;
      if (bopus && bopus.pickUpAddress.address1 !== cart.pickupStreet) tell(CHECK_ORDER);
    });
  const loadFirst = useEffectEvent(load);
  useEffect(() => void loadFirst(), []);

  /** After a change that the back end has answered with less than the whole order. */
  async function refresh() {
    const summary = await loadWithRetry(readSummary);
    if (summary) applyOwnChange(summary);
  }

  useOnReturn(() => {
    if (!checkout || isBusy || Date.now() - readAt.current < STALE_AFTER_MS) return;
    const isLatest = startRead();
    void readOrder(isOnlyBOPUS).then((order) => {
      if (!isLatest() || !navigation.isFocused()) return;
      // What has become of an order that isn't there any more is told once it shall be paid.
      if (!order.checkoutSummary || order.shipping.isUnanswered) return;
      applyOrder(order);
      tell(describeChange(order.checkoutSummary, checkout));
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
    ...ways,
    isSameDayLost,
    paymentOptions,
    isBusy,
    changeOrder,
    refresh,
    /** The order goes somewhere else, so everything may be different. */
    reload: load,
  };
}
