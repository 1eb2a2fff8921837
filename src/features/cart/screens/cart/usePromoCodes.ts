/*
 * Sends promo code requests through one shared runner and keeps the last rejection for the input
 * field. A claim ends either with a stored error and a failure event, or with a cleared error, a
 * success event and a fresh read of the cart. The error is stored with a text of the cart and
 * compared with the current text on each render, so a cart change hides it. A failed removal goes
 * to the alert callback instead and leaves the field's error alone.
 */
import { useState } from 'react';
import { Keyboard } from 'react-native';
import { SCREENS, trackEvent } from '@/analytics';
import { useOneAtATime } from '@/components/kv-mobile-components/hooks/useOneAtATime';
import { GENERIC_ERROR_MESSAGE } from '@/core/constants';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import type { RootState } from '@/core/store/store';
import { getState } from '@/core/store/storeAccess';
import { keepFocus } from '@/platform/screen-reader';
import { applyCoupon, removeCoupon } from '../../api/promoCodes';
import type { DiscountKind } from '../../components/promo/DiscountRow';
import { getAllLines } from '../../state/cartRecords';
import { refreshCartThunk } from '../../state/cartThunks';
import { getLineKey } from '../../state/lineErrors';

const { pageType } = SCREENS.CartScreen;
const customLinkName = `Add Promo Code-${pageType} Promo List Customer Triggered`;

/** Stays the same when an unchanged cart is read again, as it is after each rejection. */
const describeCart = ({ cart: { fullCartData: cart } }: RootState) =>
  [
    ...getAllLines(cart).map((line) => `${getLineKey(line)} ${line.quantity}`),
    ...[cart?.promotions, cart?.deals].flatMap((discounts = []) => discounts.map(({ code }) => code)),
  ].join();

interface CouponError {
  message: string;
  /** The error disappears when the cart changes. */
  cart: string;
}

/** Applies and removes promo codes, one at a time. */
export function usePromoCodes(showCartAlert: (message: string) => void) {
  const dispatch = useAppDispatch();
  const cart = useAppSelector(describeCart);
  const [error, setError] = useState<CouponError>();
  const [runOne, isLoading] = useOneAtATime();

  // Applying and removing share this runner, so isLoading covers both. Focus is noted before the
  // work and put back after it, and the work includes the cart refresh where there is one.
  const run = (work: () => Promise<void>) =>
    runOne(async () => {
      const restoreFocus = keepFocus();
      await work();
      restoreFocus();
    });

  async function claim(code: string) {
    const { error: failure } = await applyCoupon(code);
    if (failure) {
      const message = failure.errorMessage || GENERIC_ERROR_MESSAGE;
      // The cart is read again here because the value from the render dates from before the
      // request. With the older text, a cart that changed in the meantime would hide the error at
      // once.
      setError({ message, cart: describeCart(getState()) });
      trackEvent('promoCodeClaimFailure', {
        promoCode: code,
        customLinkName,
        errorMsg: message,
        errorMsgType: `Invalid Discount -${pageType}`,
      });
      return;
    }
    setError(undefined);
    trackEvent('promoCodeClaimSuccess', { promoCode: code, customLinkName });
    await dispatch(refreshCartThunk(true));
  }

  async function applyCouponForCart(code: string, onAnswer?: () => void) {
    Keyboard.dismiss();
    // An empty code only closes the keyboard. A rejected code still resolves the claim, so
    // onAnswer runs after a rejection as well as after a success.
    if (code) await run(() => claim(code).then(onAnswer));
  }

  const removeCouponForCart = (code: string, kind: DiscountKind) =>
    run(async () => {
      if (await removeCoupon(code, kind)) await dispatch(refreshCartThunk(true));
      else showCartAlert('This saving could not be removed. Please try again.');
    });

  // Without an error the comparison is undefined against a string, which gives an empty message. A
  // stored error is only masked while the cart differs: it goes away for good on focus or after a
  // successful claim.
  return {
    errorMessage: error?.cart === cart ? (error?.message ?? '') : '',
    onAddCoupon: applyCouponForCart,
    onRemoveCoupon: (code: string, kind: DiscountKind) => void removeCouponForCart(code, kind),
    isLoading,
    onFocus: () => setError(undefined),
  };
}
