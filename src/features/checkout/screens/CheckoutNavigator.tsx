import { createStackNavigator, type StackHeaderProps } from '@react-navigation/stack';
import { colors } from '@/components/kv-mobile-components';
import type { CheckoutRoutes } from '@/features/checkout/state/checkoutRoutes';
import { returnToOpenScreens } from '@/navigation/stack/returnToOpenScreens';
import { screenLayout } from '@/navigation/stack/screenLayout';
import { AddressScreen } from './address/AddressScreen';
import { CheckoutHeader } from './CheckoutHeader';
import { Payment } from './payment/Payment';

const Stack = createStackNavigator<CheckoutRoutes>();
const header = (props: StackHeaderProps) => <CheckoutHeader {...props} />;

/** From the cart to a placed order. */
export const CheckoutNavigator = () => (
  <Stack.Navigator
    screenOptions={{ header, cardStyle: { backgroundColor: colors.white } }}
    screenLayout={screenLayout}
    UNSTABLE_router={returnToOpenScreens}
  >
    <Stack.Screen name="AddressScreen" component={AddressScreen} options={{ title: 'Address' }} />
    {/* It draws the header itself, as soon as there is something to leave. */}
    <Stack.Screen
      name="PaymentScreen"
      component={Payment}
      options={{ title: 'Payment & Review', headerShown: false }}
    />
  </Stack.Navigator>
);
