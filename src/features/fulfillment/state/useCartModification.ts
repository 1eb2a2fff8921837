import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { getMiniCartEnabled } from '@/core/configuration/globalConfig';
import { getShoppingKey } from '@/core/shopping/shoppingKey';
import { useAppSelector } from '@/core/store/hooks';
import { getState } from '@/core/store/storeAccess';
import { ensureCartIsKnown, getCartItems } from '@/features/cart/api/cartApi';
import { MOST_OF_ONE } from '@/features/cart/state/cartRecords';
import { getCartLine } from '@/features/cart/state/cartSlice';
import { changeLine, useLineChange } from '@/features/cart/state/lineChanges';
import { addProductToCart, type ProductAddition } from '@/features/fulfillment/api/addProductToCart';
import { getDefaultVehicle } from '@/features/garage/state/vehiclesSlice';
import { getStoreId } from '@/features/stores/state/storesSlice';
import { confirmByTouch } from '@/platform/haptics';
import { announce, keepPlace } from '@/platform/screen-reader';
import { FulfillmentState, type SkuFulfillmentOption } from './fulfillmentRecords';
import { toShownType } from './fulfillmentTypes';
import { settleHomeDelivery } from './nextDay';
import { useFulfillmentOption } from './useFulfillmentOption';

type Input = Pick<
  ProductAddition,
  'item' | 'analyticsScreenName' | 'analyticsExtraData' | 'addMonetateEvent'
> & {
  shouldOpenMiniCart?: boolean;
  /** For a caller that keeps the chosen option itself. */
  selectedFulfillmentOpt?: SkuFulfillmentOption;
  setSelectedFulfillmentOpt?: (option?: SkuFulfillmentOption) => void;
};

/** What is sent for next day may also come in the usual way, which has more. */
function getMaxQuantity(options: readonly SkuFulfillmentOption[] = [], selected?: SkuFulfillmentOption) {
  const usual =
    selected?.fulfillmentState === FulfillmentState.NDD &&
    options.find(({ fulfillmentState }) => fulfillmentState === FulfillmentState.SthInStock);
  return usual && usual.available ? usual.availableQty : selected?.availableQty;
}

/** So many may be more than can come on the next day. */
function getTypeFor(
  count: number,
  options: readonly SkuFulfillmentOption[] = [],
  selected?: SkuFulfillmentOption,
) {
  const isNextDay = selected?.fulfillmentState === FulfillmentState.NDD;
  return (isNextDay ? settleHomeDelivery(options, selected, count) : selected)?.fulfillmentTypeId;
}

/**
 * The shown number follows the cart: a new one there replaces one that wasn't sent yet. A list may use its tile for another
 * part.
 */
function useShownQuantity(skuNumber: string) {
  const inCart = useAppSelector((state) => getCartLine(state, skuNumber))?.count ?? 0;
  const [quantity, setQuantity] = useState(inCart);
  const [shown, setShown] = useState({ skuNumber, inCart });
  if (shown.skuNumber !== skuNumber || shown.inCart !== inCart) {
    setShown({ skuNumber, inCart });
    setQuantity(inCart);
  }
  return [quantity, setQuantity] as const;
}

/** Everything that a button or a number needs to put a part into the cart and to change its line there. */
export function useCartModification({ item, shouldOpenMiniCart = true, ...input }: Input) {
  const { analyticsScreenName, analyticsExtraData, addMonetateEvent } = input;
  const { skuNumber, name, fulfillmentOptions } = item;
  const navigation = useNavigation();
  const storeId = useAppSelector(getStoreId);
  const vehicleInfo = useAppSelector(getDefaultVehicle);
  const isMiniCartEnabled = useAppSelector(getMiniCartEnabled);
  const line = useAppSelector((state) => getCartLine(state, skuNumber));
  const loading = !!useLineChange(skuNumber)?.isSent;
  const { selectedFulfillmentOpt, setSelectedFulfillmentOpt } = useFulfillmentOption(
    item,
    input.setSelectedFulfillmentOpt,
    input.selectedFulfillmentOpt,
  );
  const maxQuantity = getMaxQuantity(fulfillmentOptions, selectedFulfillmentOpt);
  const getType = (count: number) => getTypeFor(count, fulfillmentOptions, selectedFulfillmentOpt);
  const [quantity, setQuantity] = useShownQuantity(skuNumber);

  const common = { item, storeId, vehicleInfo, analyticsScreenName, analyticsExtraData, addMonetateEvent };

  async function addOne(): Promise<boolean> {
    const openedFor = getShoppingKey(getState());
    if (!(await ensureCartIsKnown())) return false;
    const count = getCartLine(getState(), skuNumber)?.count ?? 0;
    const isAdded = await addProductToCart({
      ...common,
      quantity: String(count + 1),
      fulfillmentTypeId: getType(count + 1),
      isUpdatingCartItem: count > 0,
      handleHapticFeedback: false,
    });
    if (!isAdded) return false;
    if (isMiniCartEnabled && shouldOpenMiniCart) {
      await getCartItems();
      // The customer may have gone on in the meantime.
      if (navigation.isFocused()) navigation.navigate('MiniCart', { product: item, openedFor });
    }
    confirmByTouch();
    return true;
  }
  const addToCart = async () => (await changeLine(skuNumber, addOne)) ?? false;

  const update = (next = quantity) =>
    changeLine(skuNumber, () =>
      addProductToCart({
        ...common,
        quantity: String(next),
        fulfillmentTypeId: (next === 0 && line?.fulfillmentTypeId) || getType(next),
        isUpdatingCartItem: true,
      }),
    );

  const onViewInCart = () => navigation.navigate('PurchaseModal');

  function addToQuantity(sendNow: boolean) {
    const most = Math.min(maxQuantity ?? 0, MOST_OF_ONE);
    const next = quantity < most ? quantity + 1 : quantity;
    if (sendNow && next !== quantity) void update(next);
    // The button can't keep the focus once there is no more. Up to then each of many quick presses counts.
    const goOn = next === most ? keepPlace() : undefined;
    setQuantity(next);
    goOn?.();
  }

  async function remove() {
    const goOn = keepPlace();
    if (await update(0)) announce(`${name} removed from cart`);
    else setQuantity(quantity);
    goOn();
  }

  function subFromQuantity(sendNow: boolean) {
    const next = Math.max(0, quantity - 1);
    if (next === 0 && quantity > 0) void remove();
    else if (sendNow && next !== quantity) void update(next);
    setQuantity(next);
  }

  const onQtyPress = () =>
    navigation.navigate('QuantityCartButtonBottomSheet', {
      initialValue: quantity,
      maxQuantity: Math.max(0, maxQuantity ?? 0),
      onValueChange: setQuantity,
    });

  const isChanged = toShownType(line?.fulfillmentTypeId) !== getType(quantity) || quantity !== line?.count;
  const [buttonText, accessibilityLabel, onCTAPress] = !line
    ? (['ADD TO CART', `Add to cart ${name}`, () => void addToCart()] as const)
    : isChanged
      ? (['UPDATE CART', `Update ${name} in cart`, () => void update()] as const)
      : (['VIEW IN CART', `View ${name} in cart`, onViewInCart] as const);

  return {
    onCTAPress,
    buttonText,
    accessibilityLabel,
    addToCart,
    onViewInCart,
    addToQuantity,
    subFromQuantity,
    onQtyPress,
    selectedFulfillmentOpt,
    setSelectedFulfillmentOpt,
    loading,
    itemInCart: !!line,
    quantity,
    maxQuantity,
  };
}

export type CartModification = ReturnType<typeof useCartModification>;
