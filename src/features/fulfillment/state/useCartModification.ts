/*
 * Combines the chosen delivery method, the quantity and the cart line of a part into what its
 * buttons show and do. The choice and a count give the option to order, whose type goes into the
 * requests; their update function in turn drives the quantity control. The resulting quantity and
 * option are then compared with the line in the cart to pick the button.
 */
import { useNavigation } from '@react-navigation/native';
import { useAppSelector } from '@/core/store/hooks';
import { getCartLine } from '@/features/cart/state/cartSlice';
import { useIsLineChanging } from '@/features/cart/state/lineChanges';
import { getAvailableQuantity, resolveHomeDelivery } from './deliveryChoice';
import { normalizeType } from './fulfillmentTypes';
import { type ReportedPart, useCartRequests } from './useCartRequests';
import { useFulfillmentOption } from './useFulfillmentOption';
import { useQuantity } from './useQuantity';

type Input = ReportedPart & {
  shouldOpenMiniCart?: boolean;
  /** Whether the customer sees the delivery method. Only then, a line in the cart can be updated to next day. */
  isDeliveryShown?: boolean;
};

/** What cart buttons and quantity controls need to add a part and to change its line. */
export function useCartModification({ shouldOpenMiniCart = true, isDeliveryShown, ...part }: Input) {
  const { skuNumber, name, fulfillmentOptions = [] } = part.item;
  const navigation = useNavigation();
  const line = useAppSelector((state) => getCartLine(state, skuNumber));
  const loading = useIsLineChanging(skuNumber);

  const { selectedFulfillmentOpt: chosen, setSelectedFulfillmentOpt } = useFulfillmentOption(part.item);
  // The option depends on the count: with 5 pieces for next day, a choice of home delivery gives
  // next day for 5 and home delivery for 6.
  const getOptionFor = (count: number) => resolveHomeDelivery(fulfillmentOptions, chosen, count);
  const maxQuantity = getAvailableQuantity(fulfillmentOptions, chosen);

  // Passed on as a function, because the type must fit the quantity that is sent, not the one last
  // rendered.
  const getType = (count: number) => getOptionFor(count)?.fulfillmentTypeId;
  const { addOne, update } = useCartRequests(part, getType, shouldOpenMiniCart);
  const quantityControl = useQuantity(part.item, maxQuantity, update);
  const { quantity } = quantityControl;
  // Where the method isn't shown, the customer's choice stays as it is, so the button doesn't
  // offer a switch to next day that nobody could see.
  const selectedFulfillmentOpt = isDeliveryShown ? getOptionFor(quantity) : chosen;

  const addToCart = async () => (await addOne()) ?? false;
  const onViewInCart = () => navigation.navigate('PurchaseModal');

  // A line of type 104 counts as 101, like the shown option; compared directly, it would look
  // changed forever. Type 107 stays distinct, so moving from 101 to next day is an update.
  const isChanged =
    quantity !== line?.count ||
    normalizeType(line.fulfillmentTypeId) !== selectedFulfillmentOpt?.fulfillmentTypeId;
  const [buttonText, accessibilityLabel, onCTAPress] = !line
    ? (['ADD TO CART', `Add to cart ${name}`, () => void addToCart()] as const)
    : isChanged
      ? (['UPDATE CART', `Update ${name} in cart`, () => void update(quantity)] as const)
      : (['VIEW IN CART', `View ${name} in cart`, onViewInCart] as const);

  return {
    ...quantityControl,
    selectedFulfillmentOpt,
    setSelectedFulfillmentOpt,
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
