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

/** Whoever comes back to a checkout may have given the bill an address of its own, which must not change unseen. */
function useHasSeparateBilling(): boolean {
  const { fullCartData: cart } = useAppSelector(cartSelector);
  const { shipping, billing } = getOwnAddresses(cart ?? {});
  return addressIsAvailable(billing) && !isSameAddress(billing, shipping);
}

/** The first step of a checkout: where the order goes or, when all of it is picked up, the bill. */
export function AddressScreen({ route, navigation }: StackScreenProps<CheckoutRoutes, 'AddressScreen'>) {
  const root = useNavigation();
  const { isOnlyBOPUS = false, expressPaymentType, payPalData, ...known } = route.params ?? {};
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
        {!known.initialAddress && <HomeAddressFailure />}
        <AddressFormContent
          {...known}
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

const styles = StyleSheet.create({
  screen: { flex: 1, borderTopWidth: 1, borderTopColor: colors.gray1, backgroundColor: colors.white },
  content: { padding: 16 },
});
