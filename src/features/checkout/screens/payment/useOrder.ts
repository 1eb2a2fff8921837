import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { SCREENS, setCheckoutData, trackScreen } from '@/analytics';
import { parseCartData } from '@/analytics/payloads/cartPayload';
import { createCheckoutInfo } from '@/analytics/payloads/checkoutInfo';
import { useCurrentScreenOnReturn } from '@/analytics/screens/useCurrentScreenOnReturn';
import { awaitAlert } from '@/components/kv-mobile-components/alerts/awaitAlert';
import { useOneAtATime } from '@/components/kv-mobile-components/hooks/useOneAtATime';
import { getGooglePayComplexOrdersEnabled } from '@/core/configuration/globalConfig';
import { numberRuns } from '@/core/numberRuns';
import { watchSession } from '@/core/session/watchSession';
import { useAppSelector } from '@/core/store/hooks';
import { getState } from '@/core/store/storeAccess';
import { cartSelector } from '@/features/cart/state/cartSlice';
import { getAllPersistentCartItems } from '@/features/cart/state/persistentCart';
import { getCheckoutSummary, getPaymentOptions, getShippingOptions } from '@/features/checkout/api';
import type {
  CheckoutSummary,
  PaymentOptions,
  ShippingOptions,
} from '@/features/checkout/state/checkoutRecords';
import { describeChange, describeOthersChange } from '@/features/checkout/state/describeChange';
import { FulfillmentMethod } from '@/features/fulfillment/state/fulfillmentRecords';
import { useOnReturn } from '@/navigation/useOnReturn';
import { showAlert } from '@/platform/alert';

export const PAYMENT_UNAVAILABLE = 'Payment methods unavailable. Please try again later';
export const NOTHING_LEFT = 'Your order has changed. There is nothing in your cart any more.';
/** Whoever only picks up was asked neither where nor how anything is sent. */
const SENT_NOW = 'Your order has changed. Something in it is sent to you now, so please check out again.';
const CART_OR_AGAIN = [
  { text: 'View Cart', resolveValue: false },
  { text: 'Try Again', resolveValue: true },
];
const sayWhatIsMissing = (hasFailed?: boolean) => (hasFailed ? 'Something went wrong' : NOTHING_LEFT);
const ONE_SHIPMENT_ONLY =
  'Multiple shipping groups not allowed for Google Pay. Please update your order, change your shipping address, or use a different payment method.';

async function reportView(checkoutSummary: CheckoutSummary) {
  const { fullCartData: cartData } = getState().cart;
  if (!cartData) return;
  const info = createCheckoutInfo(
    parseCartData({ cartData, checkoutSummary }),
    await getAllPersistentCartItems(),
  );
  void trackScreen(SCREENS.PaymentScreen, info);
}

/** Whether the customer wants something today: the cart knows it until there is a summary. */
const wantsSameDay = (checkout?: CheckoutSummary) =>
  checkout
    ? checkout.skusWithSDDSelected.length > 0
    : Object.values(getState().cart.cart).some(
        ({ fulfillmentTypeId }) => fulfillmentTypeId === FulfillmentMethod.SAMEDAY,
      );

/** Who comes back later than this may find other prices and days of arrival. */
const FRESH_MS = 15 * 60_000;

interface OrderSettings {
  /** Nothing is sent. */
  isOnlyBOPUS: boolean;
  isExpressGooglePay: boolean;
}

/** The open order as the back end last described it, and the only way to change it. */
export function useOrder({ isOnlyBOPUS, isExpressGooglePay }: OrderSettings) {
  const navigation = useNavigation();
  useCurrentScreenOnReturn(SCREENS.PaymentScreen);
  const { fullCartData } = useAppSelector(cartSelector);
  const areComplexOrdersAllowed = useAppSelector(getGooglePayComplexOrdersEnabled);
  const [checkout, setCheckout] = useState<CheckoutSummary>();
  const [shippingOptions, setShippingOptions] = useState<ShippingOptions>();
  const [paymentOptions, setPaymentOptions] = useState<PaymentOptions>();
  const [isSameDayLost, setIsSameDayLost] = useState(false);
  /** Why the order can't be sent as it is. */
  const [shippingError, setShippingError] = useState('');
  const [session] = useState(watchSession);
  const [runOne, isBusy] = useOneAtATime();
  const [startReading] = useState(numberRuns);
  /** For every press that changes or sends the order: one at a time, until what has come of it is shown. */
  const changeOrder = (action: () => Promise<unknown>) => {
    startReading(); // what is being read of the order as it was is of no use any more
    return runOne(action);
  };

  function takeShippingOptions(options?: ShippingOptions, errorMessage = '') {
    const isSplit = isExpressGooglePay && !areComplexOrdersAllowed && !!options && !options.oneShipment;
    setShippingOptions(options);
    setShippingError(isSplit ? ONE_SHIPMENT_ONLY : errorMessage);
  }

  const isOpen = useRef(false);
  useEffect(() => {
    isOpen.current = true;
    return () => {
      isOpen.current = false;
    };
  }, []);

  /** Asks until there is an answer, or leads back to the cart. Nobody pays for an order that they can't see. */
  async function insist<Answer>(ask: () => Promise<Answer | string>): Promise<Answer | undefined> {
    const answer = await ask();
    if (typeof answer !== 'string') return answer;
    // Who went back while it loaded is in the cart, and may have emptied it, or somewhere else by now.
    if (!isOpen.current) return undefined;
    // What another phone has ordered can't be had any more, nor what belonged to a customer who has been signed out.
    if (answer === NOTHING_LEFT) showAlert('Kestrova', answer);
    else if (!session.isOver() && (await awaitAlert('Kestrova', answer, CART_OR_AGAIN))) return insist(ask);
    navigation.navigate('Cart');
    return undefined;
  }

  const readSummary = () =>
    insist(async () => {
      const { checkoutSummary, error } = await getCheckoutSummary();
      return checkoutSummary ?? sayWhatIsMissing(error);
    });

  /** Shows what a change of the customer's own has made of the order. */
  function takeChanged(summary: CheckoutSummary, isReaddressed = false) {
    setCheckout(summary);
    const change = checkout && describeOthersChange(summary, checkout, isReaddressed);
    if (change) showAlert('Kestrova', change);
  }

  /** After a change that the back end has answered with less than the whole order. */
  async function refresh() {
    const summary = await readSummary();
    if (summary) takeChanged(summary);
  }

  const readAt = useRef(0);
  const readOrder = async () => {
    readAt.current = Date.now();
    const shipping = isOnlyBOPUS ? {} : await getShippingOptions();
    return { shipping, ...(await getCheckoutSummary()) };
  };
  const readAll = () =>
    insist(async () => {
      const [order, payment] = await Promise.all([readOrder(), getPaymentOptions()]);
      const { shipping, checkoutSummary, error } = order;
      if (!checkoutSummary || shipping.isUnanswered) return sayWhatIsMissing(error || shipping.isUnanswered);
      if (payment.paymentMethodsAvailable === false) return PAYMENT_UNAVAILABLE;
      return { shipping, checkoutSummary, payment };
    });
  function takeOrder({ shipping, checkoutSummary }: Awaited<ReturnType<typeof readOrder>>) {
    const { shippingOptions: options, errorMessage } = shipping;
    setIsSameDayLost(!!options && !options.sddAvailableForOrder && wantsSameDay(checkout));
    takeShippingOptions(options, errorMessage);
    setCheckout(checkoutSummary);
  }
  function takeAll(order: Awaited<ReturnType<typeof readAll>>) {
    if (!order) return;
    takeOrder(order);
    setPaymentOptions(order.payment);
  }
  /** The order goes somewhere else, so everything may be different. */
  async function reload() {
    const order = await readAll();
    takeAll(order);
    if (order) takeChanged(order.checkoutSummary, true);
  }

  useOnReturn(() => {
    if (!checkout || isBusy || Date.now() - readAt.current < FRESH_MS) return;
    const isNewest = startReading();
    void readOrder().then((order) => {
      if (!isNewest() || !navigation.isFocused()) return;
      // What has become of an order that isn't there any more is told once it shall be paid.
      if (!order.checkoutSummary || order.shipping.isUnanswered) return;
      takeOrder(order);
      const change = describeChange(order.checkoutSummary, checkout);
      if (change) showAlert('Kestrova', change);
    });
  });

  const readFirst = useEffectEvent(readAll);
  const takeFirst = useEffectEvent((order: Awaited<ReturnType<typeof readAll>>) => {
    takeAll(order);
    if (order && navigation.isFocused()) void reportView(order.checkoutSummary);
  });
  useEffect(() => void readFirst().then((order) => takeFirst(order)), []);

  // Another phone may have made other parcels, which come to light with any answer.
  const isOptionMissing =
    !!shippingOptions &&
    !!checkout?.sth?.groups.some(({ shipmentId }) => !shippingOptions.shippingGroupMap[shipmentId]);
  const takeMissing = useEffectEvent(takeShippingOptions);
  useEffect(() => {
    if (!isOptionMissing) return undefined;
    let isWanted = true;
    void getShippingOptions().then(({ shippingOptions: options, errorMessage, isUnanswered }) => {
      if (isWanted && !isUnanswered) takeMissing(options, errorMessage);
    });
    return () => {
      isWanted = false;
    };
  }, [isOptionMissing]);

  const isAddressNeeded = isOnlyBOPUS && !!checkout?.hasDelivery;
  useEffect(() => {
    if (!isAddressNeeded) return;
    showAlert('Kestrova', SENT_NOW);
    navigation.navigate('Cart');
  }, [isAddressNeeded, navigation]);

  useEffect(() => {
    if (fullCartData && checkout)
      setCheckoutData(parseCartData({ cartData: fullCartData, checkoutSummary: checkout }));
  }, [fullCartData, checkout]);

  return {
    checkout,
    setCheckout,
    takeChanged,
    shippingOptions,
    takeShippingOptions,
    paymentOptions,
    isSameDayLost,
    shippingError,
    isBusy,
    changeOrder,
    refresh,
    reload,
  };
}
