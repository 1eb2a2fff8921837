/*
 * Builds the handlers behind the buttons of a cart line. Quantity and delivery changes pass
 * through the shared line changes, keyed by SKU, then send a request and read the cart again;
 * removal and saving for later dispatch their thunks directly. An item passed to a handler may be
 * outdated by the time a delayed change runs, so those changes look the line up again in the
 * store. Failures reach the customer through the cart alert, and failed quantity or delivery
 * changes are also passed to the setters of `useLineProblems`.
 */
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

/** After this time, the sheet for the delivery method has closed. */
const ALERT_DELAY_MS = 500;

/** The latest state of a line. */
const findLine = ({ commerceId }: CartItem) =>
  getAllLines(getState().cart.fullCartData).find((line) => line.commerceId === commerceId);

/** A "+" followed at once by a "-" changes nothing. */
const hasQuantity = (item: CartItem, quantity: number) =>
  !isCartStale() && findLine(item)?.quantity === quantity;

/** Call this before a line is removed. The returned function announces the removal, and moves the focus on. */
function startRemoval({ name }: CartItem) {
  const restoreFocus = keepFocus();
  return () => {
    announce(`${name} removed from cart`);
    restoreFocus();
  };
}

interface Input extends Pick<ReturnType<typeof useLineProblems>, 'setFailedUpdate' | 'setDeliveryFailures'> {
  showCartAlert: (message: string) => void;
  addMonetateEvent: AddMonetateEvent;
}

export function useLineActions({
  showCartAlert,
  addMonetateEvent,
  setFailedUpdate,
  setDeliveryFailures,
}: Input): LineActions {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  // The handlers read the store when they run, so the cart isn't a dependency and they stay the
  // same objects while it changes. This holds only as long as the caller passes stable functions.
  return useMemo(() => {
    const updateQuantity = (item: CartItem, quantity: number) =>
      whileLoading(LOADING_TAGS.CART_SCREEN, async () => {
        // For any other quantity, the focus stays: the customer may still be pressing the button.
        const endRemoval = quantity === 0 ? startRemoval(item) : undefined;
        // The delivery method is worked out for the new quantity, since the current method may not
        // suit it.
        const failure = await updateItemQuantity({
          ...describeLine(item),
          commerceItemId: item.commerceId,
          quantity,
          fulfillmentTypeId: getFulfillmentTypeId(item, quantity),
        });
        // Also runs after a success, where it clears the failure of an earlier attempt.
        setFailedUpdate(failure);
        if (failure) showCartAlert(failure.errorMessage);
        // The cart is read again after a failure too, so it shows the quantity that the back end
        // really has.
        await dispatch(refreshCartThunk(true));
        addMonetateEvent('cart');
        // Stops a checkout that waits for this change.
        if (failure) throw new CustomerError(failure.errorMessage);
        // Reached only if the update succeeded, and after the refresh, so a failed removal is
        // never announced.
        endRemoval?.();
      });

    const changeDelivery = (chosenFor: CartItem, fulfillmentTypeId: number) =>
      whileLoading(LOADING_TAGS.CART_SCREEN, async () => {
        // The request also sends the quantity, which another phone may have changed while the sheet was open.
        await getCartItems();
        // Looks the line up in the cart just read. If it has been removed elsewhere, there is
        // nothing left to change and no request is sent.
        const item = findLine(chosenFor);
        if (
          !item ||
          normalizeType(fulfillmentTypeId) === normalizeType(item.selectedMethod?.fulfillmentTypeId)
        )
          return;
        // Sends the fresh quantity with the chosen method; the one in `chosenFor` dates from when
        // the sheet was opened.
        const errorMessage = await changeOrderType({
          ...describeLine(item),
          quantity: item.quantity,
          fulfillmentTypeId,
        });
        if (!errorMessage) {
          await dispatch(refreshCartThunk(true));
          return;
        }
        // Only a failure waits, because only a failure shows an alert, which has to come after the
        // sheet has closed.
        await wait(ALERT_DELAY_MS);
        setDeliveryFailures({ [item.skuNumber]: { errorMessage } });
        showCartAlert(errorMessage);
      });

    const onSelectedOrderType = async ({ fulfillmentTypeId }: SkuFulfillmentOption, item: CartItem) => {
      // `changeLine` ignores this change while a new quantity is in flight.
      await flushLineChanges();
      // Runs even if the flushed quantity change failed, because the result of the flush isn't
      // checked. `changeDelivery` reads the cart again anyway.
      await changeLine(item.skuNumber, () => changeDelivery(item, fulfillmentTypeId));
    };

    return {
      onOpenPDP: ({ id: productId, skuNumber, detailUrl: seoUrl, imageUrl }) =>
        openInTab(
          'ProductDetails',
          { productId, skuNumber, seoUrl, imageUrl, productFindingMethod: 'Certona', cartTab: 'CartTab' },
          'ShopTab',
        ),
      // The comparison waits until the delayed change runs. With 2 in the cart, a quick "+" and
      // "-" end at 2, so no request is sent unless the cart is stale. If the line can't be found
      // any more, the item from the press is used.
      onQuantityUpdate: (item, quantity) =>
        debounceLineChange(item.skuNumber, quantity, async () => {
          // The delivery method may have changed since the press.
          if (!hasQuantity(item, quantity)) await updateQuantity(findLine(item) ?? item, quantity);
        }),
      onItemRemove: async (item, onRemoveFail) => {
        // Must come before the dispatch, while the line and its focus still exist.
        const endRemoval = startRemoval(item);
        const failure = await dispatch(removeItemFromCart({ cartItem: item }));
        // On a failure the line stays, so nothing is announced or tracked, and `onRemoveFail` lets
        // the caller undo what it has already shown.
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
        // A second press during a running move is ignored, so two moves can't overlap.
        if (getLoadingSelector(getState(), LOADING_TAGS.MOVE_TO_SAVE_FOR_LATER)) return;
        // A guest gets a sheet instead, which receives the SKU; the line itself isn't moved here.
        if (!isUserLoggedSelector(getState())) {
          navigation.navigate('SFLGuestUserBottomSheet', { saveForLaterItemSku: item.skuNumber });
          return;
        }
        const restoreFocus = keepFocus();
        const failure = await dispatch(moveToSaveForLater(item));
        if (failure) showCartAlert(failure);
        // Unlike in a removal, the focus is restored after a failure as well.
        restoreFocus();
        addMonetateEvent('cart');
      },
      // The sheet gets the handler as a route parameter and hands back the chosen option with the
      // item.
      onOrderTypeChange: (item) =>
        navigation.navigate('ChangeOrderTypeBottomSheet', { item, onSelectedOrderType }),
    };
  }, [addMonetateEvent, dispatch, navigation, setDeliveryFailures, setFailedUpdate, showCartAlert]);
}
