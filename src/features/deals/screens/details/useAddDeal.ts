import type { StackNavigationProp } from '@react-navigation/stack';
import { useState } from 'react';
import { getCurrentScreen } from '@/analytics/reporting/screenState';
import { trackEvent } from '@/analytics/reporting/trackEvent';
import { useOneAtATime } from '@/components/kv-mobile-components/hooks/useOneAtATime';
import { leaveScreen } from '@/navigation/leaveScreen';
import type { RootRoutes } from '@/navigation/routes';
import { addDealToCart } from '../../api/addDealToCart';
import type { FilledConstraint } from '../../state/dealRecords';
import type { DealRoutes } from '../../state/dealRoutes';

type Navigation = StackNavigationProp<DealRoutes, 'DealDetailsScreen'>;

/** Puts a deal into the cart, which then takes the place of the deals. */
export function useAddDeal(
  navigation: Navigation,
  { dealId, skuId, fulfillmentId, analyticsData }: DealRoutes['DealDetailsScreen'],
) {
  const [hasFailed, setHasFailed] = useState(false);
  const [runOne, isAdding] = useOneAtATime();

  async function add(constraints: readonly FilledConstraint[]) {
    const reply = await addDealToCart({ constraints, fulfillmentId, dealId, skuId });
    if (!reply) return setHasFailed(true);
    trackEvent('Add_to_Cart_Deals', {
      ...analyticsData,
      productRecommendationTypeList: [constraints.length > 1 ? 'Deal Bundle' : 'Quick Deals'],
      customLinkName: `${getCurrentScreen()?.pageType}-Add_to_Cart_Deals`,
    });
    leaveScreen(navigation, () =>
      navigation.getParent<StackNavigationProp<RootRoutes>>().replace('PurchaseModal'),
    );
  }

  const addDeal = (constraints: readonly FilledConstraint[]) =>
    runOne(async () => {
      setHasFailed(false);
      await add(constraints);
    });

  return { addDeal, isAdding, hasFailed };
}
