/*
 * Assembles the cart from store state and a chain of hooks whose order matters. The products are
 * grouped into sections, `useLineProblems` turns these into errors, and `useCartAnalytics` takes
 * the errors and returns the alert function that the line actions, the checkout and the promo
 * codes need. The results go down to the list, its footer and the checkout section. The body is an
 * error view, the empty screen or the list, with the loading overlay rendered last.
 */
import { useMemo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useTrackMonetateEvent } from '@/analytics/personalisation/useTrackMonetateEvent';
import { colors } from '@/components/kv-mobile-components';
import { ErrorStateView } from '@/components/kv-mobile-components/errors/ErrorStateView';
import { useIsShortWindow } from '@/components/kv-mobile-components/hooks/useIsShortWindow';
import { BottomPanel } from '@/components/kv-mobile-components/modal/BottomPanel';
import { StickyBottom } from '@/components/kv-mobile-components/modal/StickyBottom';
import { CART_ERROR } from '@/core/constants';
import { useAppSelector } from '@/core/store/hooks';
import { useGooglePayEnabled, usePayPalEnabled } from '@/features/checkout/state/useWalletsEnabled';
import { getDefaultVehicle } from '@/features/garage/state/vehiclesSlice';
import { CartCheckoutSection } from '../../components/CartCheckoutSection';
import { prepareProductsForSections } from '../../state/cartSections';
import { CartLoadingOverlay } from './CartLoadingOverlay';
import { CartFooter } from './CartFooter';
import { CartList } from './CartList';
import { useCheckout } from './checkout/useCheckout';
import { EmptyScreen } from './EmptyScreen';
import { RewardsProgress } from './RewardsProgress';
import { useCartAnalytics } from './useCartAnalytics';
import { useCartRefresh } from './useCartRefresh';
import { useLineActions } from './useLineActions';
import { useLineProblems } from './useLineProblems';
import { usePromoCodes } from './usePromoCodes';
import { useSavedConfirmation } from './useSavedConfirmation';

/** The list continues below the round corners of the panel. */
const OVERLAP = 12;

export function CartScreen() {
  const cart = useAppSelector((state) => state.cart.fullCartData);
  const vehicle = useAppSelector(getDefaultVehicle);
  // This error wins over the cart: while it is in the store, neither the list nor the empty screen
  // is shown, even if a cart is still there.
  const hasFailed = useAppSelector((state) => state.errors.some(({ id }) => id === CART_ERROR));
  const isPayPalEnabled = usePayPalEnabled();
  const isGooglePayEnabled = useGooglePayEnabled(cart);
  const isShort = useIsShortWindow();
  // Stays 0 until `StickyBottom` has been laid out and reports its height.
  const [measuredHeight, setMeasuredHeight] = useState(0);
  // In a short window the checkout section sits in the footer and scrolls with the lines, so
  // nothing covers the list.
  const panelHeight = isShort ? 0 : measuredHeight;

  // Depends on the products and not on the whole cart, so new totals with the same products array
  // don't regroup the lines. The fallback array is created inside the callback, as it would be a
  // new dependency on each render outside it.
  const sections = useMemo(
    () => prepareProductsForSections(cart?.products ?? [], vehicle),
    [cart?.products, vehicle],
  );
  // Also true while there is no cart yet, which is why the empty screen below checks `cart` as
  // well.
  const isEmpty = sections.length === 0;
  const { addMonetateEvent } = useTrackMonetateEvent();
  // `setItemsErrors` goes to `useCheckout`, which lets a checkout attempt set the errors that the
  // list shows. The rest goes to the line actions.
  const { lineErrors, itemsErrors, setItemsErrors, ...problems } = useLineProblems(sections);
  const showCartAlert = useCartAnalytics(cart, lineErrors, addMonetateEvent, itemsErrors);
  const actions = useLineActions({ showCartAlert, addMonetateEvent, ...problems });
  const refresh = useCartRefresh();
  // `inProgress` is kept apart from the props of the checkout section. 'Checkout' puts that button
  // in its loading state, while any value other than an empty string makes the overlay treat the
  // cart as changing.
  const { inProgress, ...checkout } = useCheckout(setItemsErrors, showCartAlert);
  const promoCodes = usePromoCodes(showCartAlert);
  const { bottom } = useSafeAreaInsets();
  // With a panel of 180, the offset is 180. Without a panel at the bottom, a safe area of 34 gives
  // 50.
  useSavedConfirmation(isEmpty || isShort ? bottom + 16 : panelHeight);

  // Built once and placed in one of two spots: the sticky panel, or the end of the footer in a
  // short window.
  const checkoutSection = cart && (
    <CartCheckoutSection
      {...checkout}
      subtotal={cart.totalBeforeShippingAndTax}
      checkoutLoading={inProgress === 'Checkout'}
      payPalEnabled={isPayPalEnabled}
      googlePayEnabled={isGooglePayEnabled}
    />
  );
  // A panel of 180 gives the list an inset of 168, so its end reaches 12 under the panel.
  // `Math.max` keeps the inset at 0 instead of -12 before the panel is measured.
  return (
    <View style={styles.screen}>
      {hasFailed && <ErrorStateView onRetry={() => void refresh(true)} />}
      {!hasFailed && cart && isEmpty && <EmptyScreen />}
      {!hasFailed && cart && !isEmpty && (
        <>
          <CartList
            sections={sections}
            cart={cart}
            lineErrors={lineErrors}
            itemsErrors={itemsErrors}
            actions={actions}
            header={<RewardsProgress />}
            footer={
              <>
                <CartFooter
                  cart={cart}
                  promoCodes={promoCodes}
                  addOns={{ addMonetateEvent, snackbarOffset: panelHeight }}
                />
                {isShort && <BottomPanel>{checkoutSection}</BottomPanel>}
              </>
            }
            bottomInset={Math.max(panelHeight - OVERLAP, 0)}
          />
          {!isShort && (
            <StickyBottom wrapperOnLayout={({ nativeEvent }) => setMeasuredHeight(nativeEvent.layout.height)}>
              {checkoutSection}
            </StickyBottom>
          )}
        </>
      )}
      <CartLoadingOverlay isChanging={inProgress !== '' || promoCodes.isLoading} />
    </View>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: colors.white } });
