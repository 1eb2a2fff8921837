import { useEffect } from 'react';
import { View } from 'react-native';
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
  return (
    <View>
      <Text>
        {'Cart subtotal: '}
        <Text weight="bold">{`$${fullCartData.totalBeforeShippingAndTax}`}</Text>
        {` (${fullCartData.count} items)`}
      </Text>
      <Text size="075">*Taxes are calculated during checkout</Text>
    </View>
  );
}
