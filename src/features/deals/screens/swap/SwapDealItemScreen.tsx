/*
 * Lets the customer pick another part for one slot and sends the choice back to the deal's
 * details. The current part comes with the route and is drawn at once, while the alternatives are
 * loaded and added below it. A press on an item changes only `chosenId`; nothing reaches the deal
 * until "Update Item" navigates with that id. If loading fails, the current part stays visible
 * next to a way to retry.
 */
import type { StackScreenProps } from '@react-navigation/stack';
import { useQuery } from '@tanstack/react-query';
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Loading } from '@/components/kv-mobile-components/loading/Loading';
import { BottomPanel } from '@/components/kv-mobile-components/modal/BottomPanel';
import { Body, Title } from '@/components/kv-mobile-components/typography';
import { Button, Icon, KvRefresh } from '@/design-system';
import { fetchDealSkus } from '../../api/loadDeal';
import { BundleConstraintItem } from '../../components/BundleConstraintItem';
import { DealsFailure } from '../../components/DealsFailure';
import { DealsHeader } from '../../components/DealsHeader';
import type { DealSku } from '../../state/dealRecords';
import type { DealRoutes } from '../../state/dealRoutes';

/** Another part for one slot of a deal. */
export function SwapDealItemScreen({
  route,
  navigation,
}: StackScreenProps<DealRoutes, 'SwapDealItemScreen'>) {
  const { constraint, fulfillmentId, dealId, dealDetails, analyticsData } = route.params;
  const { selectedSku, skus } = constraint;
  // Starts with the current part, so one item is selected from the beginning and "Update Item" has
  // an id to send even without a choice.
  const [chosenId, setChosenId] = useState(selectedSku.id);
  const { data, isFetching, isError, refetch } = useQuery({
    queryKey: ['dealSkus', dealId, fulfillmentId, skus],
    queryFn: () => fetchDealSkus({ skuId: selectedSku.id, dealId, fulfillmentId }, skus),
    gcTime: 0,
    retry: false,
  });
  // The current part is drawn from the route, so it's dropped here to avoid a second item with the
  // same key. Before the data arrives, the list is empty and its lead text is hidden.
  const others = Object.values(data ?? {}).filter(({ id }) => id !== selectedSku.id);

  // `constraintId` names the slot, `skuId` its new part, and `dealDetails` is the deal before the
  // swap. `useDeal` has the whole request in its query key, so another `skuId` there means a new
  // load.
  const update = () =>
    navigation.navigate('DealDetailsScreen', {
      skuId: chosenId,
      constraintId: constraint.id,
      dealDetails,
      dealId,
      fulfillmentId,
      analyticsData,
    });

  // `currentItem` compares objects, not ids. It's true for the part from the route and false for
  // the loaded ones, which are filtered by id beforehand.
  const drawItem = (sku: DealSku) => (
    <BundleConstraintItem
      key={sku.id}
      // With a single part, it offers no swap here.
      constraint={{ ...constraint, skus: [sku.id], selectedSku: sku }}
      currentItem={sku === selectedSku}
      selected={sku.id === chosenId}
      onSelect={() => setChosenId(sku.id)}
      dealId={dealId}
      dealDetails={dealDetails}
      dealAnalyticsData={analyticsData}
    />
  );

  return (
    <View style={styles.screen}>
      <DealsHeader onClose={navigation.goBack} />
      <View style={styles.screen}>
        {isError && <DealsFailure onRetry={() => void refetch()} />}
        <ScrollView role="radiogroup" style={styles.screen} contentContainerStyle={styles.content}>
          <View style={styles.heading}>
            <Icon svg={KvRefresh} />
            <Title role="heading">Swap Your Item</Title>
          </View>
          {drawItem(selectedSku)}
          {others.length > 0 && <Body style={styles.lead}>Select from the options below:</Body>}
          {others.map(drawItem)}
        </ScrollView>
        <BottomPanel>
          <Button size="large" onPress={update}>
            Update Item
          </Button>
        </BottomPanel>
        <Loading isLoading={isFetching && !data} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  content: { gap: 16, padding: 16 },
  heading: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  lead: { fontWeight: '500' },
});
