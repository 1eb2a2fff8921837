import type { StackScreenProps } from '@react-navigation/stack';
import { useEffect, useEffectEvent, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { colors } from '@/components/kv-mobile-components';
import { awaitAlert } from '@/components/kv-mobile-components/alerts/awaitAlert';
import { Loading } from '@/components/kv-mobile-components/loading/Loading';
import { getCheckoutSummary } from '@/features/checkout/api';
import { OrderSummary } from '@/features/checkout/components/OrderSummary';
import type { CheckoutSummary } from '@/features/checkout/state/checkoutRecords';
import type { CheckoutRoutes } from '@/features/checkout/state/checkoutRoutes';
import { leaveScreen } from '@/navigation/leaveScreen';
import { CheckoutHeader } from '../CheckoutHeader';

/** The last step of a checkout: all that is to be bought, and how it is paid. */
export function Payment({ route, navigation }: StackScreenProps<CheckoutRoutes, 'PaymentScreen'>) {
  const [checkout, setCheckout] = useState<CheckoutSummary>();
  const giveUp = useEffectEvent(async () => {
    await awaitAlert('Kestrova', 'Something went wrong');
    leaveScreen(navigation);
  });
  useEffect(() => {
    void (async () => {
      const { checkoutSummary } = await getCheckoutSummary();
      if (checkoutSummary) setCheckout(checkoutSummary);
      else await giveUp();
    })();
  }, []);

  if (!checkout) return <Loading isLoading testID="payment-loading" />;
  return (
    <View style={styles.screen}>
      <CheckoutHeader navigation={navigation} route={route} options={{ title: 'Payment & Review' }} />
      <ScrollView contentContainerStyle={styles.content}>
        <OrderSummary orderSummary={checkout.summary} />
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.white },
  content: { padding: 16 },
});
