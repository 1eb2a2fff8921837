import { useNavigation } from '@react-navigation/native';
import { useAppSelector } from '@/core/store/hooks';
import { getCartLine } from '@/features/cart/state/cartSlice';
import { useIsLineChanging } from '@/features/cart/state/lineChanges';
import { toShownType } from './fulfillmentTypes';
import { getMaxQuantity, getTypeFor } from './nextDay';
import { type ReportedPart, useCartRequests } from './useCartRequests';
import { useFulfillmentOption } from './useFulfillmentOption';
import { useQuantity } from './useQuantity';

type Input = ReportedPart & { shouldOpenMiniCart?: boolean };

/** Everything that a button or a number needs to put a part into the cart and to change its line there. */
export function useCartModification({ shouldOpenMiniCart = true, ...part }: Input) {
  const { skuNumber, name, fulfillmentOptions } = part.item;
  const navigation = useNavigation();
  const line = useAppSelector((state) => getCartLine(state, skuNumber));
  const loading = useIsLineChanging(skuNumber);

  const option = useFulfillmentOption(part.item);
  const maxQuantity = getMaxQuantity(fulfillmentOptions, option.selectedFulfillmentOpt);
  const getType = (count: number) => getTypeFor(count, fulfillmentOptions, option.selectedFulfillmentOpt);

  const { addOne, update } = useCartRequests(part, getType, shouldOpenMiniCart);
  const number = useQuantity(part.item, maxQuantity, update);
  const { quantity } = number;

  const addToCart = async () => (await addOne()) ?? false;
  const onViewInCart = () => navigation.navigate('PurchaseModal');

  const isChanged = toShownType(line?.fulfillmentTypeId) !== getType(quantity) || quantity !== line?.count;
  const [buttonText, accessibilityLabel, onCTAPress] = !line
    ? (['ADD TO CART', `Add to cart ${name}`, () => void addToCart()] as const)
    : isChanged
      ? (['UPDATE CART', `Update ${name} in cart`, () => void update(quantity)] as const)
      : (['VIEW IN CART', `View ${name} in cart`, onViewInCart] as const);

  return {
    ...option,
    ...number,
    maxQuantity,
    loading,
    itemInCart: !!line,
    buttonText,
    accessibilityLabel,
    onCTAPress,
    addToCart,
    onViewInCart,
  };
}

export type CartModification = ReturnType<typeof useCartModification>;
