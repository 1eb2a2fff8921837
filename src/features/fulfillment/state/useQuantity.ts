import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { useAppSelector } from '@/core/store/hooks';
import type { CartProduct } from '@/features/cart/api/addProductToCart';
import { getQuantityLimit } from '@/features/cart/state/cartRecords';
import { getCartLine } from '@/features/cart/state/cartSlice';
import { allowRepeatedTaps } from '@/platform/press/doubleTap';
import { useLatest } from '@/platform/press/useLatest';
import { announce, keepFocus } from '@/platform/screen-reader';

/** The shown quantity. A new quantity in the cart replaces one that wasn't sent yet. */
function useShownQuantity(skuNumber: string) {
  const inCart = useAppSelector((state) => getCartLine(state, skuNumber))?.count ?? 0;
  const [quantity, setQuantity] = useState(inCart);
  const [inCartBefore, setInCartBefore] = useState(inCart);
  if (inCart !== inCartBefore) {
    setInCartBefore(inCart);
    setQuantity(inCart);
  }
  return [quantity, setQuantity] as const;
}

/**
 * The quantity that the customer wants, and the functions that change it. A change is sent at once if a screen reader
 * is on or if it removes the part. In all other cases the customer sends it with the button beside the quantity.
 */
export function useQuantity(
  { skuNumber, name }: CartProduct,
  maxQuantity: number | undefined,
  update: (quantity: number) => Promise<boolean | undefined>,
) {
  const navigation = useNavigation();
  const [quantity, setQuantity] = useShownQuantity(skuNumber);
  const latestRef = useLatest(quantity);
  const available = Math.max(0, maxQuantity ?? 0);

  function show(next: number) {
    latestRef.current = next;
    setQuantity(next);
  }

  function addToQuantity(sendNow: boolean) {
    const before = latestRef.current;
    const max = getQuantityLimit(before, available);
    const next = before < max ? before + 1 : before;
    if (sendNow && next !== before) void update(next);
    // At the maximum, the button is disabled and loses the focus. Until then, each of several quick presses counts.
    const afterPress = next === max ? keepFocus() : allowRepeatedTaps;
    show(next);
    afterPress();
  }

  async function remove() {
    const restoreFocus = keepFocus();
    if (await update(0)) announce(`${name} removed from cart`);
    else show(quantity);
    restoreFocus();
  }

  function subFromQuantity(sendNow: boolean) {
    const before = latestRef.current;
    const next = Math.max(0, before - 1);
    if (next === 0 && before > 0) void remove();
    else if (sendNow && next !== before) void update(next);
    if (next > 1) allowRepeatedTaps(); // at 1, the trash icon appears under the finger
    show(next);
  }

  const onQtyPress = () =>
    navigation.navigate('QuantityCartButtonBottomSheet', {
      initialValue: quantity,
      maxQuantity: available,
      onValueChange: setQuantity,
    });

  return { quantity, addToQuantity, subFromQuantity, onQtyPress };
}
