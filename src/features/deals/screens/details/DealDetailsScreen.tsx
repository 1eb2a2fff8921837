/*
 * Shows a deal for review and lets the customer add it to the cart. useDeal supplies the deal for
 * the route parameters, and useAddDeal supplies the action along with its progress and failure.
 * Each part gets a card, from which the swap screen can open; that screen navigates back here with
 * new parameters. Until a deal is there, the page shows only its frame, the heading and a disabled
 * button.
 */
import type { StackScreenProps } from '@react-navigation/stack';
import { ScrollView, StyleSheet, View } from 'react-native';
import { colors } from '@/components/kv-mobile-components/colors/colors';
import { BottomPanel } from '@/components/kv-mobile-components/modal/BottomPanel';
import { Body, Title } from '@/components/kv-mobile-components/typography';
import { Button, Notification } from '@/design-system';
import { BundleConstraintItem } from '../../components/BundleConstraintItem';
import { DealsPage } from '../../components/DealsPage';
import { DealsVehicleBanner } from '../../components/DealsVehicleBanner';
import type { DealRoutes } from '../../state/dealRoutes';
import { BundleItems } from './BundleItems';
import { useAddDeal } from './useAddDeal';
import { useDeal } from './useDeal';

/** A deal with its parts, some of which can be swapped. */
export function DealDetailsScreen({ route, navigation }: StackScreenProps<DealRoutes, 'DealDetailsScreen'>) {
  const { dealId, fulfillmentId, analyticsData } = route.params;
  const { deal, query } = useDeal(route.params);
  const { addDeal, isAdding, failure } = useAddDeal(navigation, route.params);
  // A deal with a single part needs no summary, as its one card already shows everything about the
  // part.
  const isBundle = !!deal && deal.constraints.length > 1;

  // Back leaves just this screen, while close asks the parent navigator to go back and so leaves
  // the deals altogether. The failure is matched by the identity of the constraints array, not by
  // its content, so an equal but newly built array hides the message too. The button's handler
  // checks the deal again, which also narrows its type for addDeal.
  return (
    <DealsPage
      title="Deal Details"
      onGoBack={navigation.goBack}
      onClose={() => navigation.getParent()?.goBack()}
      query={query}
    >
      {/* The error disappears after a swap, because the deal may be available with another part. */}
      {failure && failure.constraints === deal?.constraints && (
        <Notification type="error" text={failure.reason} />
      )}
      <ScrollView style={styles.list} contentContainerStyle={styles.content}>
        <Title role="heading">Review Your Deal</Title>
        {isBundle && (
          <>
            <BundleItems constraints={deal.constraints} deal={deal.details.deals[dealId]} />
            <View style={styles.band} />
            <DealsVehicleBanner text="Fits your" textStyle={styles.vehicle} />
          </>
        )}
        {deal?.constraints.map((constraint) => (
          <BundleConstraintItem
            key={constraint.id}
            constraint={constraint}
            fulfillmentId={fulfillmentId}
            dealId={dealId}
            dealDetails={deal.details}
            dealAnalyticsData={analyticsData}
          />
        ))}
        {deal && <Body size={3}>*Taxes & Shipping Calculated at Checkout</Body>}
      </ScrollView>
      <BottomPanel>
        <Button
          size="large"
          disabled={!deal}
          loading={isAdding}
          onPress={() => deal && void addDeal(deal.constraints)}
        >
          Add to cart
        </Button>
      </BottomPanel>
    </DealsPage>
  );
}

/**
 * The band's negative margin cancels the content's padding of 16, so that it runs from edge to
 * edge.
 */
const styles = StyleSheet.create({
  list: { flex: 1 },
  content: { gap: 16, padding: 16 },
  band: { height: 8, marginHorizontal: -16, backgroundColor: colors.gray1 },
  vehicle: { fontSize: 14 },
});
