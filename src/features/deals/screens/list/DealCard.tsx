/*
 * Draws one deal with its price, description and expiry line, and opens its details on a press.
 * The press goes through the shared `runOne`, then asks for a fulfillment type that offers the
 * deal. With an answer, the card navigates to the details and passes along the analytics data
 * gathered here. Without one, it reports the failure to the list screen through `setDealError`,
 * since the card shows no error itself.
 */
import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { colors } from '@/components/kv-mobile-components/colors/colors';
import { useIsStacked } from '@/components/kv-mobile-components/hooks/useIsStacked';
import { AlarmClock, Button } from '@/design-system';
import { ProductPrice } from '@/features/catalogue/components/ProductPrice';
import { parseFulfillmentTypeIdToName } from '@/features/fulfillment/state/fulfillmentTypes';
import { getDealsFulfillmentId } from '../../api/getDealsFulfillmentId';
import type { Deal } from '../../state/dealRecords';
import type { DealAnalyticsData, DealRoutes } from '../../state/dealRoutes';
import { extractPriceFromDescription, getExpiryLine } from '../../state/dealTexts';

type DealCardProps = DealRoutes['DealsAndBundlesScreen'] & {
  deal: Deal;
  setDealError: (hasFailed: boolean) => void;
  /** Shared by all cards, so that only one deal opens. */
  runOne: (action: () => Promise<unknown>) => Promise<void>;
};

/**
 * The lists have one entry each, for the leading item, not for the other parts of the deal.
 * Missing texts become empty strings, so an entry is never undefined where a fallback is given.
 */
const getAnalyticsData = (
  { deal, leadingItem, dealsLabel }: DealCardProps,
  fulfillmentId: number,
): DealAnalyticsData => ({
  dealId: deal.id,
  dealName: deal.name,
  dealDescription: deal.description ?? '',
  originalPartTypeIdList: [leadingItem.originalPartTypeId || ''],
  productBrandList: [leadingItem.brandName || ''],
  productDealMessage: dealsLabel,
  productFulfillmentTypeList: [parseFulfillmentTypeIdToName(Number(fulfillmentId))],
  productIdList: [leadingItem.skuNumber],
  productPriceList: [leadingItem.price || ''],
  productRepositoryIdList: [leadingItem.parentProductId],
  productFindingMethod: 'Deals Drawer',
});

export function DealCard(props: DealCardProps) {
  const { deal, leadingItem, setDealError, runOne } = props;
  const navigation = useNavigation();
  const [isBusy, setIsBusy] = useState(false);
  // "$49.99 for an oil change" gives "49.99". Both null and an empty string hide the large price,
  // while the description is shown in full either way.
  const price = extractPriceFromDescription(deal.description);
  const expiryLine = getExpiryLine(deal.expirationDate);
  const { skuNumber: skuId } = leadingItem;

  async function openDeal() {
    const fulfillmentId = await getDealsFulfillmentId({ skuId, dealsId: deal.id });
    // The customer may have left the list while the request ran. This check comes before both
    // outcomes, so a late answer neither opens the details over another screen nor raises an error
    // on the list.
    if (!navigation.isFocused()) return;
    // Only null counts as "not offered", so an id of 0 would still open the deal.
    if (fulfillmentId === null) return setDealError(true);
    const analyticsData = getAnalyticsData(props, fulfillmentId);
    navigation.navigate('DealsNavigator', {
      screen: 'DealDetailsScreen',
      params: { dealId: deal.id, fulfillmentId, skuId, analyticsData },
    });
  }

  const getDeal = () =>
    runOne(async () => {
      // Also removes the error that another card has caused, because the screen keeps one flag for
      // all cards.
      setDealError(false);
      setIsBusy(true);
      // `finally` ends the spinner after navigation, after the early returns and after a rejected
      // request. A rejection still reaches `runOne`.
      await openDeal().finally(() => setIsBusy(false));
    });

  return (
    <View testID="deal-card" style={styles.card}>
      <View style={!useIsStacked() && styles.row}>
        {!!price && <ProductPrice price={price} bigFontSize={30} smallFontSize={14} />}
        <Text style={styles.text}>{deal.description}</Text>
      </View>
      {!!expiryLine && (
        <View style={styles.row}>
          <AlarmClock width={20} height={20} color={colors.red1} aria-hidden />
          <Text style={styles.text}>{expiryLine}</Text>
        </View>
      )}
      <Button loading={isBusy} onPress={getDeal} style={styles.button}>
        GET DEAL
      </Button>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { gap: 12, padding: 16, borderWidth: 1, borderColor: colors.gray8, borderRadius: 8 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  text: { color: colors.black, fontSize: 12, lineHeight: 18 },
  button: { borderRadius: 24 },
});
