/*
 * Sends the chosen parts of a deal to the cart and handles the outcome. `addDeal` hands its work
 * to `runOne`, clears the last failure and awaits `add`. A non-empty result of `addDealToCart` is
 * the reason for a failure: it ends up in `failure`, and no event is tracked. Otherwise the event
 * is tracked and the cart takes the place of the deals.
 */
import type { StackNavigationProp } from '@react-navigation/stack';
import { useState } from 'react';
import { getCurrentScreen } from '@/analytics/reporting/screenState';
import { trackEvent } from '@/analytics/reporting/trackEvent';
import { useOneAtATime } from '@/components/kv-mobile-components/hooks/useOneAtATime';
import { useOrvexSnackbar } from '@/components/kv-mobile-components/hooks/useOrvexSnackbar';
import { leaveScreen } from '@/navigation/leaveScreen';
import type { RootRoutes } from '@/navigation/routes';
import { addDealToCart } from '../../api/addDealToCart';
import type { FilledConstraint } from '../../state/dealRecords';
import type { DealRoutes } from '../../state/dealRoutes';

type Navigation = StackNavigationProp<DealRoutes, 'DealDetailsScreen'>;

/** Adds a deal to the cart, then replaces the deals by the cart. */
export function useAddDeal(
  navigation: Navigation,
  { dealId, skuId, fulfillmentId, analyticsData }: DealRoutes['DealDetailsScreen'],
) {
  // Keeps the parts of the failed attempt beside the reason, so a caller can tell which selection
  // the reason belongs to.
  const [failure, setFailure] = useState<{ reason: string; constraints: readonly FilledConstraint[] }>();
  const [runOne, isAdding] = useOneAtATime();
  const { showSnackbar } = useOrvexSnackbar();
  /** A snackbar informs customers who have left this screen. They see neither the error nor the cart. */
  const notifyIfScreenClosed = (text: string) => {
    if (!navigation.isFocused()) showSnackbar({ text });
  };

  async function add(constraints: readonly FilledConstraint[]) {
    const reason = await addDealToCart({ constraints, fulfillmentId, dealId, skuId });
    if (reason) {
      setFailure({ reason, constraints });
      notifyIfScreenClosed(reason);
      return;
    }
    // One slot is reported as "Quick Deals", two or more as "Deal Bundle". The type of
    // `analyticsData` leaves out these two fields, so they are filled in here.
    trackEvent('Add_to_Cart_Deals', {
      ...analyticsData,
      productRecommendationTypeList: [constraints.length > 1 ? 'Deal Bundle' : 'Quick Deals'],
      customLinkName: `${getCurrentScreen()?.pageType}-Add_to_Cart_Deals`,
    });
    notifyIfScreenClosed('Item added to cart');
    // `replace` is called on the parent, whose routes are the `RootRoutes`. It swaps the whole
    // deals navigator for the cart, not just this screen.
    leaveScreen(navigation, () =>
      navigation.getParent<StackNavigationProp<RootRoutes>>().replace('PurchaseModal'),
    );
  }

  const addDeal = (constraints: readonly FilledConstraint[]) =>
    runOne(async () => {
      setFailure(undefined);
      await add(constraints);
    });

  return { addDeal, isAdding, failure };
}
