import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { formatPrice } from '@/core/formatters';
import { useAppSelector } from '@/core/store/hooks';
import { Text } from '@/design-system';
import { getCartItems } from '../../api/getCartItems';
import { cartSelector } from '../../state/cartSlice';

/** The subtotal of the cart. It stays blank until the latest cart has been read. */
export function CartSubtotal() {
  const { fullCartData, cartCount } = useAppSelector(cartSelector);
  // An old cart may have the same count, so only a newly read one is current.
  const [before] = useState(fullCartData);
  const isCurrent = !!fullCartData && fullCartData !== before && fullCartData.count === cartCount;

  useEffect(() => {
    if (!isCurrent) void getCartItems();
  }, [isCurrent]);

  // Blank text keeps the space. Without it, the content below would jump up under a double tap.
  const orBlank = (text: string) => (isCurrent ? text : ' ');
  const tax = fullCartData?.stateBatteryTax;
  return (
    <View aria-hidden={!isCurrent}>
      <Text>
        {orBlank('Cart subtotal: ')}
        <Text weight="bold">{orBlank(`$${fullCartData?.totalBeforeShippingAndTax}`)}</Text>
        {orBlank(` (${fullCartData?.count} items)`)}
      </Text>
      {!!tax && <Text size="075">{orBlank(`${formatPrice(tax)} State Battery Sales Fee included`)}</Text>}
      <Text size="075">{orBlank('*Taxes are calculated during checkout')}</Text>
    </View>
  );
}
