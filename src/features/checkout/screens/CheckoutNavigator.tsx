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

/** From the cart to a placed order. */
export function CheckoutNavigator() {
  // Whichever way it is left: a wallet's addresses are only for what the wallet pays.
  useEffect(() => () => void restoreOwnAddresses(), []);
  return (
    <Stack.Navigator {...appStack} screenOptions={{ header }}>
      <Stack.Screen name="AddressScreen" component={AddressScreen} options={{ title: 'Address' }} />
      {/* It draws the header itself, as soon as there is something to leave. */}
      <Stack.Screen
        name="PaymentScreen"
        component={Payment}
        options={{ title: 'Payment & Review', headerShown: false }}
      />
    </Stack.Navigator>
  );
}
