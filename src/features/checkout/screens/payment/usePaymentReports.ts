import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { SCREENS, setCheckoutData, trackScreen } from '@/analytics';
import { parseCartData } from '@/analytics/payloads/cartPayload';
import { createCheckoutInfo } from '@/analytics/payloads/checkoutInfo';
import { useCurrentScreenOnReturn } from '@/analytics/screens/useReportScreen';
import { useAppSelector } from '@/core/store/hooks';
import { getAllPersistentCartItems } from '@/features/cart/state/persistentCart';
import type { CheckoutSummary } from '../../state/checkoutRecords';

/** Reports the screen view once the order is loaded, and keeps the order for the report of the purchase. */
export function usePaymentReports(checkoutSummary?: CheckoutSummary): void {
  const navigation = useNavigation();
  const cartData = useAppSelector((state) => state.cart.fullCartData);
  useCurrentScreenOnReturn(SCREENS.PaymentScreen);

  const reportView = useEffectEvent(async () => {
    if (!cartData || !navigation.isFocused()) return;
    const payload = parseCartData({ cartData, checkoutSummary });
    void trackScreen(SCREENS.PaymentScreen, createCheckoutInfo(payload, await getAllPersistentCartItems()));
  });
  const isKnown = !!checkoutSummary;
  useEffect(() => {
    if (isKnown) void reportView();
  }, [isKnown]);

  useEffect(() => {
    if (cartData && checkoutSummary) setCheckoutData(parseCartData({ cartData, checkoutSummary }));
  }, [cartData, checkoutSummary]);
}
