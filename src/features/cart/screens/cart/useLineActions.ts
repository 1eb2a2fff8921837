import { useNavigation } from '@react-navigation/native';
import { useMemo } from 'react';
import { logAppsFlyerEvent } from '@/analytics/consent/appsFlyer';
import type { AddMonetateEvent } from '@/analytics/personalisation/useTrackMonetateEvent';
import { LOADING_TAGS } from '@/core/constants';
import { CustomerError } from '@/core/http/serviceErrors';
import { isUserLoggedSelector } from '@/core/session/userSlice';
import { useAppDispatch } from '@/core/store/hooks';
import { getLoadingSelector, whileLoading } from '@/core/store/loading';
import { getState } from '@/core/store/storeAccess';
import { wait } from '@/core/wait';
import type { SkuFulfillmentOption } from '@/features/fulfillment/state/fulfillmentRecords';
import { normalizeType } from '@/features/fulfillment/state/fulfillmentTypes';
import { openInTab } from '@/navigation/openInTab';
import { announce, keepFocus } from '@/platform/screen-reader';
import { getCartItems } from '../../api/getCartItems';
import { changeOrderType, describeLine, updateItemQuantity } from '../../api/lineApi';
import { isCartStale } from '../../api/cartRequests';
import type { LineActions } from '../../components/line/CartProductItem';
import { type CartItem, getAllLines } from '../../state/cartRecords';
import { refreshCartThunk, removeItemFromCart } from '../../state/cartThunks';
import { changeLine, debounceLineChange, flushLineChanges } from '../../state/lineChanges';
import { getFulfillmentTypeId } from '../../state/lineQuantity';
import { moveToSaveForLater } from '../../state/saveForLaterThunks';
import type { useLineProblems } from './useLineProblems';

/** The sheet in which it was chosen has closed by then. */
const ALERT_DELAY_MS = 500;

/** The line as the cart has it now. */
const findLine = ({ commerceId }: CartItem) =>
  getAllLines(getState().cart.fullCartData).find((line) => line.commerceId === commerceId);

/** One more and one less again, in the same moment, is no change. */
const isHeld = (item: CartItem, quantity: number) => !isCartStale() && findLine(item)?.quantity === quantity;

/** Call it before. What it returns says that the line has gone, and goes on with the next. */
function startRemoval({ name }: CartItem) {
  const goOn = keepFocus();
  return () => {
    announce(`${name} removed from cart`);
    goOn();
  };
}

interface Input extends Pick<ReturnType<typeof useLineProblems>, 'setFailedUpdate' | 'setDeliveryFailures'> {
  showCartAlert: (message: string) => void;
  addMonetateEvent: AddMonetateEvent;
}

/** What can be done with a line of the cart. */
export function useLineActions({
  showCartAlert,
  addMonetateEvent,
  setFailedUpdate,
  setDeliveryFailures,
}: Input): LineActions {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  return useMemo(() => {
    const updateQuantity = (item: CartItem, quantity: number) =>
      whileLoading(LOADING_TAGS.CART_SCREEN, async () => {
        // A new number is sent while the customer goes on pressing, and moves nothing.
        const endRemoval = quantity === 0 ? startRemoval(item) : undefined;
        const failure = await updateItemQuantity({
          ...describeLine(item),
          commerceItemId: item.commerceId,
          quantity,
          fulfillmentTypeId: getFulfillmentTypeId(item, quantity),
        });
        setFailedUpdate(failure);
        if (failure) showCartAlert(failure.errorMessage);
        await dispatch(refreshCartThunk(true));
        addMonetateEvent('cart');
        // A checkout that has waited for this doesn't go on.
        if (failure) throw new CustomerError(failure.errorMessage);
        endRemoval?.();
      });

    const changeDelivery = (chosenFor: CartItem, fulfillmentTypeId: number) =>
      whileLoading(LOADING_TAGS.CART_SCREEN, async () => {
        // The request also names the quantity, which another phone may have changed while the sheet was open.
        await getCartItems();
        const item = findLine(chosenFor);
        if (
          !item ||
          normalizeType(fulfillmentTypeId) === normalizeType(item.selectedMethod?.fulfillmentTypeId)
        )
          return;
        const errorMessage = await changeOrderType({
          ...describeLine(item),
          quantity: item.quantity,
          fulfillmentTypeId,
        });
        if (!errorMessage) {
          await dispatch(refreshCartThunk(true));
          return;
        }
        await wait(ALERT_DELAY_MS);
        setDeliveryFailures({ [item.skuNumber]: { errorMessage } });
        showCartAlert(errorMessage);
      });

    const onSelectedOrderType = async ({ fulfillmentTypeId }: SkuFulfillmentOption, item: CartItem) => {
      // Nothing else of a line is taken while a new quantity is on its way.
      await flushLineChanges();
      await changeLine(item.skuNumber, () => changeDelivery(item, fulfillmentTypeId));
    };

    return {
      onOpenPDP: ({ id: productId, skuNumber, detailUrl: seoUrl, imageUrl }) =>
        openInTab(
          'ProductDetails',
          { productId, skuNumber, seoUrl, imageUrl, productFindingMethod: 'Certona', cartTab: 'CartTab' },
          'ShopTab',
        ),
      onQuantityUpdate: (item, quantity) =>
        debounceLineChange(item.skuNumber, quantity, async () => {
          // Another way of delivery, chosen just before, may have been on its way at the press.
          if (!isHeld(item, quantity)) await updateQuantity(findLine(item) ?? item, quantity);
        }),
      onItemRemove: async (item, onRemoveFail) => {
        const endRemoval = startRemoval(item);
        const failure = await dispatch(removeItemFromCart({ cartItem: item }));
        if (failure) {
          showCartAlert(failure);
          onRemoveFail?.();
          return;
        }
        endRemoval();
        void logAppsFlyerEvent('remove_from_cart', {
          af_content_id: item.id,
          af_content_type: item.category,
        });
        addMonetateEvent('cart');
      },
      onAddToSaveForLater: async (item) => {
        if (getLoadingSelector(getState(), LOADING_TAGS.MOVE_TO_SAVE_FOR_LATER)) return;
        if (!isUserLoggedSelector(getState())) {
          navigation.navigate('SFLGuestUserBottomSheet', { saveForLaterItemSku: item.skuNumber });
          return;
        }
        const goOn = keepFocus();
        const failure = await dispatch(moveToSaveForLater(item));
        if (failure) showCartAlert(failure);
        goOn();
        addMonetateEvent('cart');
      },
      onOrderTypeChange: (item) =>
        navigation.navigate('ChangeOrderTypeBottomSheet', { item, onSelectedOrderType }),
    };
  }, [addMonetateEvent, dispatch, navigation, setDeliveryFailures, setFailedUpdate, showCartAlert]);
}
