import { useNavigation } from '@react-navigation/native';
import type { StackScreenProps } from '@react-navigation/stack';
import { useEffect, useRef } from 'react';
import { type ScrollView, StyleSheet, View } from 'react-native';
import { SCREENS, trackScreen } from '@/analytics';
import { colors } from '@/components/kv-mobile-components';
import { AddressFormContent } from '@/features/checkout/components/address-form/AddressFormContent';
import type { CheckoutRoutes } from '@/features/checkout/state/checkoutRoutes';
import { KeyboardAwareScrollView } from '@/platform/keyboard';

/** The first step of a checkout: where the order goes or, when all of it is picked up, the bill. */
export function AddressScreen({ route, navigation }: StackScreenProps<CheckoutRoutes, 'AddressScreen'>) {
  const root = useNavigation();
  const { isOnlyBOPUS = false, expressPaymentType, payPalData, ...known } = route.params ?? {};
  const scroller = useRef<ScrollView>(null);
  useEffect(() => {
    void trackScreen(isOnlyBOPUS ? SCREENS.BillingScreen : SCREENS.ShippingScreen);
  }, [isOnlyBOPUS]);

  return (
    <View style={styles.screen}>
      <KeyboardAwareScrollView
        ref={scroller}
        bottomOffset={165}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={styles.content}
      >
        <AddressFormContent
          {...known}
          navigation={root}
          isBilling={isOnlyBOPUS}
          keyboardAwareScrollViewRef={scroller}
          onSuccess={() =>
            navigation.navigate('PaymentScreen', { isOnlyBOPUS, expressPaymentType, payPalData })
          }
          onClose={() => root.navigate('Cart')}
        />
      </KeyboardAwareScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, borderTopWidth: 1, borderTopColor: colors.gray1, backgroundColor: colors.white },
  content: { padding: 16, paddingBottom: 48 },
});
