/*
 * Wraps the address form in a scrolling screen and passes the customer on to the payment step when
 * the form succeeds. One flag from the route decides whether the form is for billing or shipping,
 * and which screen is reported to analytics. The addresses already on the order decide whether a
 * new shipping address is also used for billing.
 */
import { useNavigation } from '@react-navigation/native';
import type { StackScreenProps } from '@react-navigation/stack';
import { useRef } from 'react';
import { type ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { SCREENS } from '@/analytics';
import { useReportScreen } from '@/analytics/screens/useReportScreen';
import { colors } from '@/components/kv-mobile-components';
import { useAppSelector } from '@/core/store/hooks';
import { cartSelector } from '@/features/cart/state/cartSlice';
import { KeyboardAwareScrollView } from '@/platform/keyboard';
import { getOwnAddresses } from '../../api/orderAddresses';
import { AddressFormContent } from '../../components/address-form/AddressFormContent';
import { addressIsAvailable, isSameAddress } from '../../state/addresses';
import type { CheckoutRoutes } from '../../state/checkoutRoutes';
import { HomeAddressFailure } from './HomeAddressFailure';

/**
 * The order may have a separate billing address from an earlier checkout. A new shipping address must not replace it.
 */
function useHasSeparateBilling(): boolean {
  // The cart can be missing from the store, in which case an empty object is passed on in its
  // place.
  const { fullCartData: cart } = useAppSelector(cartSelector);
  const { shipping, billing } = getOwnAddresses(cart ?? {});
  // Both conditions are needed. A billing address equal to the shipping address counts as not
  // separate, so the form may update the two together.
  return addressIsAvailable(billing) && !isSameAddress(billing, shipping);
}

/** The first step of the checkout: the shipping address, or the billing address if everything is picked up. */
export function AddressScreen({ route, navigation }: StackScreenProps<CheckoutRoutes, 'AddressScreen'>) {
  // Within a screen, this hook returns the navigation object of that same screen. It differs from
  // the prop in its static type.
  const root = useNavigation();
  // The payment values are split off because the form doesn't use them; onSuccess hands them to
  // PaymentScreen. What remains goes to the form, spread first so that the props written after it
  // win.
  const { isOnlyBOPUS = false, expressPaymentType, payPalData, ...formParams } = route.params ?? {};
  const hasSeparateBilling = useHasSeparateBilling();
  const { bottom } = useSafeAreaInsets();
  const scroller = useRef<ScrollView>(null);
  useReportScreen(isOnlyBOPUS ? SCREENS.BillingScreen : SCREENS.ShippingScreen);

  return (
    <View style={styles.screen}>
      <KeyboardAwareScrollView
        ref={scroller}
        bottomOffset={165}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={[styles.content, { paddingBottom: bottom + 48 }]}
      >
        {!formParams.initialAddress && <HomeAddressFailure />}
        <AddressFormContent
          {...formParams}
          navigation={root}
          isBilling={isOnlyBOPUS}
          updateBillingWithShipping={!hasSeparateBilling}
          keyboardAwareScrollViewRef={scroller}
          onSuccess={() =>
            navigation.navigate('PaymentScreen', { isOnlyBOPUS, expressPaymentType, payPalData })
          }
        />
      </KeyboardAwareScrollView>
    </View>
  );
}

/**
 * The white background and the top border belong to the outer view, so they stay in place while
 * the content scrolls.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, borderTopWidth: 1, borderTopColor: colors.gray1, backgroundColor: colors.white },
  content: { padding: 16 },
});
