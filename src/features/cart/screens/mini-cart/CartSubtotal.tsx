import { useEffect } from 'react';
import { View } from 'react-native';
import { formatPrice } from '@/core/formatters';
import { useAppSelector } from '@/core/store/hooks';
import { Text } from '@/design-system';
import { getCartItems } from '@/features/cart/api/cartApi';
import { cartSelector } from '@/features/cart/state/cartSlice';

/** What the cart costs. Nothing stands here until that is known of the cart as it is now. */
export function CartSubtotal() {
  const { fullCartData, cartCount } = useAppSelector(cartSelector);
  const isCurrent = !!fullCartData && fullCartData.count === cartCount;

  useEffect(() => {
    if (!isCurrent) void getCartItems();
  }, [isCurrent]);

  if (!isCurrent) return null;
  const { stateBatteryTax } = fullCartData;
  return (
    <View>
      <Text>
        {'Cart subtotal: '}
        <Text weight="bold">{`$${fullCartData.totalBeforeShippingAndTax}`}</Text>
        {` (${fullCartData.count} items)`}
      </Text>
      {!!stateBatteryTax && (
        <Text size="075">{`${formatPrice(stateBatteryTax)} State Battery Sales Fee included`}</Text>
      )}
      <Text size="075">*Taxes are calculated during checkout</Text>
    </View>
  );
}
