import { createStackNavigator, type StackHeaderProps } from '@react-navigation/stack';
import { useEffect } from 'react';
import { appStack } from '@/navigation/stack/appStack';
import type { CheckoutRoutes } from '../state/checkoutRoutes';
import { restoreOwnAddresses } from '../api/orderAddresses';
import { AddressScreen } from './address/AddressScreen';
import { CheckoutHeader } from './CheckoutHeader';
import { Payment } from './payment/Payment';

const Stack = createStackNavigator<CheckoutRoutes>();
const header = (props: StackHeaderProps) => <CheckoutHeader {...props} />;

export function CheckoutNavigator() {
  // When the checkout closes, the order must not keep a wallet's addresses, which are only for payments with that
  // wallet.
  useEffect(() => () => void restoreOwnAddresses(), []);
  return (
    <Stack.Navigator {...appStack} screenOptions={{ header }}>
      <Stack.Screen name="AddressScreen" component={AddressScreen} options={{ title: 'Address' }} />
      {/* The screen renders its header itself, once the order has loaded. */}
      <Stack.Screen
        name="PaymentScreen"
        component={Payment}
        options={{ title: 'Payment & Review', headerShown: false }}
      />
    </Stack.Navigator>
  );
}
