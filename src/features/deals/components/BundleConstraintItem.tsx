/*
 * Draws one slot of a deal as a card with picture, part facts and price. The same card serves two
 * screens: in the deal's details it can offer a button that opens the swap screen, and on the swap
 * screen it acts as one choice in a radio group. Which of the two it is follows from the props
 * alone, as the card keeps no state of its own. The selection belongs to the parent, which passes
 * `selected` and changes it in onSelect.
 */
import { useNavigation } from '@react-navigation/native';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { colors } from '@/components/kv-mobile-components/colors/colors';
import { PictureRow } from '@/components/kv-mobile-components/elements/PictureRow';
import KVImage from '@/components/kv-mobile-components/images/KVImage';
import { Body, Caption } from '@/components/kv-mobile-components/typography';
import { getSwapDealsEnabled } from '@/core/configuration/monetateFlags';
import { useAppSelector } from '@/core/store/hooks';
import { Button, KvRefresh, Radio } from '@/design-system';
import { FulfillmentMethod } from '@/features/fulfillment/state/fulfillmentRecords';
import type { DealDetails, FilledConstraint } from '../state/dealRecords';
import type { DealAnalyticsData } from '../state/dealRoutes';
import { LabeledText } from './LabeledText';
import { ItemPrice } from './ItemPrice';

interface BundleConstraintItemProps {
  constraint: FilledConstraint;
  /** Marks the current part in a list of alternatives. */
  currentItem?: boolean;
  /** If defined, the part has a radio button. */
  selected?: boolean;
  /**
   * Called by the radio button as well as by a press anywhere on the card. Without it, pressing
   * the card does nothing.
   */
  onSelect?: () => void;
  /**
   * Only handed on to the swap screen; it doesn't change how the card looks.
   */
  fulfillmentId?: number;
  dealId: string;
  dealDetails: DealDetails;
  dealAnalyticsData: DealAnalyticsData;
}

/** A slot of a deal with its selected part. */
export function BundleConstraintItem({
  constraint,
  currentItem,
  selected,
  onSelect,
  fulfillmentId = FulfillmentMethod.ONLINEORDER,
  dealId,
  dealDetails,
  dealAnalyticsData,
}: BundleConstraintItemProps) {
  const navigation = useNavigation();
  // The list includes the selected part, so a length of 1 means there is nothing to swap to. The
  // hook stands first in the condition so that it runs on every render.
  const canSwap = useAppSelector(getSwapDealsEnabled) && constraint.skus.length > 1;
  const { selectedSku: sku } = constraint;

  // Passes the whole slot and the deal's details along, because the swap screen sends them back to
  // the details screen, where loadDeal can reorder the slot without requesting the details again.
  const openSwap = () =>
    navigation.navigate('DealsNavigator', {
      screen: 'SwapDealItemScreen',
      params: { constraint, fulfillmentId, dealId, dealDetails, analyticsData: dealAnalyticsData },
    });

  // `selected` is compared with undefined because false must still draw a radio button, just an
  // unchecked one. locationFilter is turned into a boolean, since React Native doesn't accept a
  // bare string outside a Text.
  return (
    // Keyboards and screen readers use the radio button.
    <Pressable testID="deal-item" accessible={false} tabIndex={-1} onPress={onSelect} style={styles.card}>
      {currentItem && <Caption style={styles.tag}>Current item</Caption>}
      <View style={styles.row}>
        {selected !== undefined && (
          <Radio
            value={constraint.id}
            checked={selected}
            onToggle={onSelect}
            ariaLabel={sku.description}
            style={styles.radio}
          />
        )}
        <PictureRow
          picture={
            <KVImage
              source={{ uri: sku.productImageUrl }}
              resizeMode="contain"
              aria-hidden
              style={styles.image}
            />
          }
          style={styles.part}
        >
          <Body bold>{sku.description}</Body>
          <View style={styles.facts}>
            <View style={styles.left}>
              <LabeledText label="Part"> #{sku.productPartNumber}</LabeledText>
              {!!sku.locationFilter && <LabeledText label="Location:"> {sku.locationFilter}</LabeledText>}
            </View>
            <ItemPrice sku={sku} quantity={constraint.minQty} />
          </View>
        </PictureRow>
      </View>
      {canSwap && (
        <Button
          variant="ghost"
          startIcon={KvRefresh}
          iconColor="blue-300"
          onPress={openSwap}
          style={styles.swapButton}
          textStyle={styles.swap}
          attributes={{ 'aria-label': `Swap Item ${sku.description}` }}
        >
          <Text>Swap Item</Text>
        </Button>
      )}
    </Pressable>
  );
}

/**
 * The swap button's negative margin takes back 12 of the card's bottom padding of 16, which leaves
 * 4 below it.
 */
const styles = StyleSheet.create({
  card: { gap: 8, padding: 16, borderWidth: 1, borderColor: colors.gray8, borderRadius: 8 },
  tag: {
    alignSelf: 'flex-start',
    paddingVertical: 2,
    paddingHorizontal: 8,
    borderRadius: 4,
    backgroundColor: colors.gray2,
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  radio: { minWidth: 32, minHeight: 44 },
  image: { width: 75, height: 75 },
  part: { flex: 1, gap: 8 },
  facts: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', gap: 8 },
  left: { flexShrink: 1 },
  swapButton: { alignSelf: 'flex-start', marginBottom: -12, paddingHorizontal: 0 },
  swap: { textDecorationLine: 'underline', textTransform: 'none' },
});
