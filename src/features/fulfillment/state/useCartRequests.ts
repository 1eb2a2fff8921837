/*
 * Sends additions and quantity changes of a part to the cart, with the store, vehicle and delivery
 * type that apply. Both paths share one send function, but run through different helpers: adding
 * goes through addOneMore and may open the mini cart, while an update goes through changeLine and
 * leaves the screen as it is. The delivery type is worked out from the quantity at the time of
 * sending.
 */
import { useNavigation } from '@react-navigation/native';
import { getMiniCartEnabled } from '@/core/configuration/globalConfig';
import { getShoppingKey } from '@/core/shopping/shoppingKey';
import { useAppSelector } from '@/core/store/hooks';
import { getState } from '@/core/store/storeAccess';
import {
  addProductToCart,
  type CartProduct,
  type ProductAddition,
} from '@/features/cart/api/addProductToCart';
import { addOneMore } from '@/features/cart/state/addOneMore';
import { getCartLine } from '@/features/cart/state/cartSlice';
import { changeLine } from '@/features/cart/state/lineChanges';
import { getDefaultVehicle } from '@/features/garage/state/vehiclesSlice';
import { getStoreId } from '@/features/stores/state/storesSlice';
import { playSuccessHaptic } from '@/platform/haptics';

/** The part, its analytics data, and the callback for a rejected change. */
export type ReportedPart = Pick<
  ProductAddition,
  'item' | 'analyticsScreenName' | 'analyticsExtraData' | 'addMonetateEvent' | 'onRejected'
>;

/**
 * The returned function is called after a request has finished, so it checks the focus at that
 * moment and not during rendering.
 */
function useMiniCart(product: CartProduct) {
  const navigation = useNavigation();
  const isEnabled = useAppSelector(getMiniCartEnabled);
  return (openedFor: string) => {
    // The customer may have left the screen meanwhile.
    if (isEnabled && navigation.isFocused()) navigation.navigate('MiniCart', { product, openedFor });
  };
}

/** The requests that change the quantity of a part. Both resolve to true on success. */
export function useCartRequests(
  part: ReportedPart,
  getType: (quantity: number) => number | undefined,
  shouldOpenMiniCart: boolean,
) {
  const { skuNumber } = part.item;
  const storeId = useAppSelector(getStoreId);
  const vehicleInfo = useAppSelector(getDefaultVehicle);
  // Needed for removal: the line may have another type than the one now selected.
  const typeInCart = useAppSelector((state) => getCartLine(state, skuNumber))?.fulfillmentTypeId;
  const openMiniCart = useMiniCart(part.item);

  // Quantity 0 is sent with the type that the line has in the cart, if known. For other
  // quantities, getType picks the type that fits the count.
  const send = (
    quantity: number,
    options: Pick<ProductAddition, 'isUpdatingCartItem' | 'handleHapticFeedback'>,
  ) =>
    addProductToCart({
      ...part,
      ...options,
      storeId,
      vehicleInfo,
      quantity: String(quantity),
      fulfillmentTypeId: (quantity === 0 && typeInCart) || getType(quantity),
    });

  async function sendOneMore(quantity: number) {
    // Taken before the request, so that the mini cart gets the key under which the part was added,
    // even if it changes meanwhile.
    const openedFor = getShoppingKey(getState());
    // Read from the store at the time of the call, since the line may have appeared after the last
    // render.
    const isUpdatingCartItem = !!getCartLine(getState(), skuNumber);
    // The haptic is turned off in the request, because it is played below, after the mini cart was
    // asked to open.
    const isAdded = await send(quantity, { isUpdatingCartItem, handleHapticFeedback: false });
    if (!isAdded) return false;
    if (shouldOpenMiniCart) openMiniCart(openedFor);
    playSuccessHaptic();
    return true;
  }

  return {
    addOne: () => addOneMore(skuNumber, sendOneMore),
    update: (quantity: number) => changeLine(skuNumber, () => send(quantity, { isUpdatingCartItem: true })),
  };
}
