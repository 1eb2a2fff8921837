/*
 * Offers the parts that can fill a slot as a radio group and sends the chosen one back to the
 * deal's details. The slot and the deal arrive as route parameters, and a query adds the records
 * of the alternatives. The choice lives only in this screen until the customer presses the update
 * button, so closing the screen discards it.
 */
import type { StackScreenProps } from '@react-navigation/stack';
import { useQuery } from '@tanstack/react-query';
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { BottomPanel } from '@/components/kv-mobile-components/modal/BottomPanel';
import { Body, Title } from '@/components/kv-mobile-components/typography';
import { Button, Icon, KvRefresh } from '@/design-system';
import { fetchDealSkus } from '../api/loadDeal';
import { BundleConstraintItem } from '../components/BundleConstraintItem';
import { DealsPage } from '../components/DealsPage';
import type { DealSku } from '../state/dealRecords';
import type { DealRoutes } from '../state/dealRoutes';

/** Lets the customer select another part for a slot of a deal. */
export function SwapDealItemScreen({
  route,
  navigation,
}: StackScreenProps<DealRoutes, 'SwapDealItemScreen'>) {
  const { constraint, fulfillmentId, dealId, dealDetails, analyticsData } = route.params;
  const { selectedSku, skus } = constraint;
  // Starts with the current part, so an update without another choice sends the same part back.
  const [chosenId, setChosenId] = useState(selectedSku.id);
  // The key holds everything that decides which parts are offered. With a gcTime of 0, the result
  // is dropped once the screen is gone, so a later visit requests it again.
  const query = useQuery({
    queryKey: ['dealSkus', dealId, fulfillmentId, skus],
    queryFn: () => fetchDealSkus({ skuId: selectedSku.id, dealId, fulfillmentId }, skus),
    gcTime: 0,
    retry: false,
  });
  // The request covers all ids of the slot, including the current part, which is already drawn
  // from the route parameters. Left in, it would appear twice with the same key. For ids 1, 2, 3
  // and a current part of 1, this leaves 2 and 3.
  const otherSkus = Object.values(query.data ?? {}).filter(({ id }) => id !== selectedSku.id);

  // dealDetails and constraintId must go together: only with both does loadDeal move the chosen
  // part to the front of its slot instead of requesting the details.
  const update = () =>
    navigation.navigate('DealDetailsScreen', {
      skuId: chosenId,
      constraintId: constraint.id,
      dealDetails,
      dealId,
      fulfillmentId,
      analyticsData,
    });

  // currentItem compares objects, not ids, so only the record from the route parameters gets the
  // tag. The radio button compares ids and follows the customer's choice.
  const renderItem = (sku: DealSku) => (
    <BundleConstraintItem
      key={sku.id}
      // With a single SKU, the item has no "Swap Item" button.
      constraint={{ ...constraint, skus: [sku.id], selectedSku: sku }}
      currentItem={sku === selectedSku}
      selected={sku.id === chosenId}
      onSelect={() => setChosenId(sku.id)}
      dealId={dealId}
      dealDetails={dealDetails}
      dealAnalyticsData={analyticsData}
    />
  );

  // The current part doesn't depend on the query, so it stays visible and can be confirmed while
  // the others load or if they fail.
  return (
    <DealsPage onClose={navigation.goBack} query={query}>
      <ScrollView role="radiogroup" style={styles.list} contentContainerStyle={styles.content}>
        <View style={styles.heading}>
          <Icon svg={KvRefresh} />
          <Title role="heading">Swap Your Item</Title>
        </View>
        {renderItem(selectedSku)}
        {otherSkus.length > 0 && <Body style={styles.lead}>Select from the options below:</Body>}
        {otherSkus.map(renderItem)}
      </ScrollView>
      <BottomPanel>
        <Button size="large" onPress={update}>
          Update Item
        </Button>
      </BottomPanel>
    </DealsPage>
  );
}

const styles = StyleSheet.create({
  list: { flex: 1 },
  content: { gap: 16, padding: 16 },
  heading: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  lead: { fontWeight: '500' },
});
