import { useCallback, useEffect, useMemo, useRef } from 'react';
import { SCREENS, setCartData, trackEvent, trackScreen } from '@/analytics';
import { getCartAnalyticsData } from '@/analytics/payloads/cartPayload';
import { getRecommendationTypes } from '@/analytics/payloads/checkoutInfo';
import type { AddMonetateEvent } from '@/analytics/personalisation/useTrackMonetateEvent';
import { useReportVisit } from '@/analytics/screens/useReportVisit';
import { useAppSelector } from '@/core/store/hooks';
import { showAlert } from '@/platform/alert';
import { useLatest } from '@/platform/press/useLatest';
import type { FullCartData } from '../../state/cartRecords';
import { rewardsEligibilitySelector } from '../../state/cartSlice';
import { getGapToEarnStatus } from '../../state/gapToEarn';
import type { CartLineErrors, VerificationErrors } from '../../state/lineErrors';
import { getAllPersistentCartItems } from '../../state/persistentCart';

/** Tells of each line about which there is something new to say. */
function useLineErrorEvents(lineErrors: CartLineErrors, productIdList?: string[]) {
  const previous = useRef<CartLineErrors>({});
  useEffect(() => {
    const before = previous.current;
    previous.current = lineErrors;
    if (Object.keys(before).length === 0) return;
    for (const [key, { quantityError, fulfillmentError }] of Object.entries(lineErrors)) {
      const news = [
        quantityError?.errorMessage !== before[key]?.quantityError?.errorMessage && quantityError,
        fulfillmentError?.errorMessage !== before[key]?.fulfillmentError?.errorMessage && fulfillmentError,
      ].find((error) => !!error);
      if (!news) continue;
      trackEvent('updateQuantity', {
        productIdList,
        event_name: 'updateQuantity',
        qohErrorMsgType: 'Cart QOH',
        qohErrorMessage: news.errorMessage,
      });
    }
    // What has changed is told once, whatever else is in the cart by then.
    // oxlint-disable-next-line react/exhaustive-deps
  }, [lineErrors]);
}

/** Reports the cart: one view for each visit, what is wrong with its lines, and each alert, which it shows as well. */
export function useCartAnalytics(
  cartData: FullCartData | null,
  lineErrors: CartLineErrors,
  addMonetateEvent: AddMonetateEvent,
  itemsErrors: VerificationErrors,
) {
  const eligibility = useAppSelector(rewardsEligibilitySelector);
  const gapToEarnStatus = eligibility ? getGapToEarnStatus(eligibility) : '';
  const errorItem = Object.values(itemsErrors)[0]?.[0];
  const payload = useMemo(
    () => cartData && getCartAnalyticsData({ cartData, errorItem, gapToEarnStatus }),
    [cartData, errorItem, gapToEarnStatus],
  );

  // The order's confirmation tells of the cart as it was bought. By then it has been emptied.
  useEffect(() => {
    if (payload && payload.productIdList.length > 0) setCartData(payload);
  }, [payload]);

  useReportVisit(payload, async (shown) => {
    const known = await getAllPersistentCartItems();
    const productRecommendationTypeList = getRecommendationTypes(shown.productIdList, known);
    void trackScreen(SCREENS.CartScreen, { ...shown, productRecommendationTypeList }, addMonetateEvent);
    // With it, all that the cart has to tell goes out.
    addMonetateEvent('cart', true);
  });

  useEffect(() => {
    if (errorItem)
      trackEvent('Error_Cart', {
        errorMsg: errorItem.errorCodeDescription ?? '',
        errorMsgType: 'Shipping/Item Restriction',
      });
  }, [errorItem]);
  useLineErrorEvents(lineErrors, payload?.productIdList);

  const currentPayload = useLatest(payload);
  /** Every alert of the cart. */
  return useCallback(
    (message: string, title = 'Kestrova') => {
      showAlert(title, message);
      const shown = { ...currentPayload.current, errorMsg: message };
      void trackScreen(SCREENS.CartScreen, shown, addMonetateEvent);
    },
    [addMonetateEvent, currentPayload],
  );
}
