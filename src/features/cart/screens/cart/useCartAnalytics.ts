/*
 * Reports the cart to analytics: its visits, its errors and the alerts shown on it. The cart, the
 * first verification error and the rewards status are merged into one memoised payload, which the
 * visit report, the stored cart data and the alert report share. Line errors take a separate path,
 * where each new set is compared with the one before it.
 */
import { useCallback, useEffect, useMemo, useRef } from 'react';
import { SCREENS, setCartData, trackEvent, trackScreen } from '@/analytics';
import { getCartAnalyticsData } from '@/analytics/payloads/cartPayload';
import { getRecommendationTypes } from '@/analytics/payloads/checkoutInfo';
import type { AddMonetateEvent } from '@/analytics/personalisation/useTrackMonetateEvent';
import { useReportEachVisit } from '@/analytics/screens/useReportEachVisit';
import { useAppSelector } from '@/core/store/hooks';
import { showAlert } from '@/platform/alert';
import { useLatest } from '@/platform/press/useLatest';
import type { FullCartData } from '../../state/cartRecords';
import { rewardsEligibilitySelector } from '../../state/cartSlice';
import { getGapToEarnStatus } from '../../state/gapToEarn';
import type { CartLineErrors, VerificationErrors } from '../../state/lineErrors';
import { getAllPersistentCartItems } from '../../state/persistentCart';

/** Reports each new error of a line. */
function useLineErrorEvents(lineErrors: CartLineErrors, productIdList?: string[]) {
  // A ref holds the earlier errors, because updating it must not cause another render.
  const previous = useRef<CartLineErrors>({});
  useEffect(() => {
    const before = previous.current;
    // Stored before the early return, so the next run compares with this set even if nothing is
    // reported now.
    previous.current = lineErrors;
    // Without earlier errors there is nothing to compare with, and the current set only becomes
    // the baseline.
    if (Object.keys(before).length === 0) return;
    for (const [key, { quantityError, fulfillmentError }] of Object.entries(lineErrors)) {
      // Yields at most one error for a line, with quantity before delivery. A message that goes
      // from 'Only 3 left' to 'Only 2 left' counts as new, while an unchanged one gives false. An
      // error that has gone gives undefined, which `find` skips as well.
      const newError = [
        quantityError?.errorMessage !== before[key]?.quantityError?.errorMessage && quantityError,
        fulfillmentError?.errorMessage !== before[key]?.fulfillmentError?.errorMessage && fulfillmentError,
      ].find((error) => !!error);
      if (!newError) continue;
      trackEvent('updateQuantity', {
        productIdList,
        event_name: 'updateQuantity',
        qohErrorMsgType: 'Cart QOH',
        qohErrorMessage: newError.errorMessage,
      });
    }
    // Each error is reported once. Other changes of the cart must not report it again.
    // oxlint-disable-next-line react/exhaustive-deps
  }, [lineErrors]);
}

/** Reports each visit of the cart and the errors of its lines. The returned function shows an alert and reports it. */
export function useCartAnalytics(
  cartData: FullCartData | null,
  lineErrors: CartLineErrors,
  addMonetateEvent: AddMonetateEvent,
  itemsErrors: VerificationErrors,
) {
  const eligibility = useAppSelector(rewardsEligibilitySelector);
  const gapToEarnStatus = eligibility ? getGapToEarnStatus(eligibility) : '';
  // Only the first error of the first entry is reported. It is undefined when the verification
  // found none.
  const errorItem = Object.values(itemsErrors)[0]?.[0];
  // The payload is null until there is a cart. Memoising keeps the same object between renders, so
  // the effect below runs only after a real change.
  const payload = useMemo(
    () => cartData && getCartAnalyticsData({ cartData, errorItem, gapToEarnStatus }),
    [cartData, errorItem, gapToEarnStatus],
  );

  // The order confirmation reports this data, because the cart is empty by then.
  useEffect(() => {
    // An empty cart must not overwrite the data stored from the last filled one.
    if (payload && payload.productIdList.length > 0) setCartData(payload);
  }, [payload]);

  useReportEachVisit(payload, async (visiblePayload) => {
    const storedItems = await getAllPersistentCartItems();
    const productRecommendationTypeList = getRecommendationTypes(visiblePayload.productIdList, storedItems);
    void trackScreen(
      SCREENS.CartScreen,
      { ...visiblePayload, productRecommendationTypeList },
      addMonetateEvent,
    );
    // `true` sends all events that the cart has collected.
    addMonetateEvent('cart', true);
  });

  // Depends on the error object itself: a render with the same object reports nothing, but a new
  // object with the same text is reported again.
  useEffect(() => {
    if (errorItem)
      trackEvent('Error_Cart', {
        errorMsg: errorItem.errorCodeDescription ?? '',
        errorMsgType: 'Shipping/Item Restriction',
      });
  }, [errorItem]);
  useLineErrorEvents(lineErrors, payload?.productIdList);

  // The callback reads the payload at the time of the alert. Listing the payload as a dependency
  // would give callers a new function after each change of the cart.
  const currentPayload = useLatest(payload);
  return useCallback(
    (message: string, title = 'Kestrova') => {
      showAlert(title, message);
      // Spreading a null payload adds nothing, so an alert before the cart has loaded is reported
      // with its message alone.
      const payloadWithError = { ...currentPayload.current, errorMsg: message };
      void trackScreen(SCREENS.CartScreen, payloadWithError, addMonetateEvent);
    },
    [addMonetateEvent, currentPayload],
  );
}
