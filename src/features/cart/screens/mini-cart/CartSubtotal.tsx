import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { formatPrice } from '@/core/formatters';
import { useAppSelector } from '@/core/store/hooks';
import { Text } from '@/design-system';
import { getCartItems } from '../../api/getCartItems';
import { cartSelector } from '../../state/cartSlice';

/** What the cart costs. Nothing can be read here until that is known of the cart as it is now. */
export function CartSubtotal() {
  const { fullCartData, cartCount } = useAppSelector(cartSelector);
  // As many parts may have been others before.
  const [before] = useState(fullCartData);
  const isCurrent = !!fullCartData && fullCartData !== before && fullCartData.count === cartCount;

  useEffect(() => {
    if (!isCurrent) void getCartItems();
  }, [isCurrent]);

  // Blanks keep the place: what lies below would jump up, and take the second half of a double tap.
  const write = (text: string) => (isCurrent ? text : ' ');
  const tax = fullCartData?.stateBatteryTax;
  return (
    <View aria-hidden={!isCurrent}>
      <Text>
        {write('Cart subtotal: ')}
        <Text weight="bold">{write(`$${fullCartData?.totalBeforeShippingAndTax}`)}</Text>
        {write(` (${fullCartData?.count} items)`)}
      </Text>
      {!!tax && <Text size="075">{write(`${formatPrice(tax)} State Battery Sales Fee included`)}</Text>}
      <Text size="075">{write('*Taxes are calculated during checkout')}</Text>
    </View>
  );
}
