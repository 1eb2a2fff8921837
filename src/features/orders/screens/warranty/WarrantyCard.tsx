/*
 * Shows one warranty as a pressable row with picture, item name, purchase date, vehicle and
 * status. It keeps no state and doesn't navigate by itself: the caller decides in `onPress` what a
 * press does. To a screen reader the row is one button, whose label is put together from the same
 * values that are drawn, so a change to the visible texts usually needs the same change in the
 * label.
 */
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { colors } from '@/components/kv-mobile-components/colors/colors';
import { PictureRow } from '@/components/kv-mobile-components/elements/PictureRow';
import KVImage from '@/components/kv-mobile-components/images/KVImage';
import { Body, Title } from '@/components/kv-mobile-components/typography';
import { toTitleCase } from '@/core/formatters';
import { ChevronRight, Icon } from '@/design-system';
import { WarrantyStatusIcon } from '../../components/WarrantyStatusIcon';
import type { WarrantyRecord } from '../../state/warrantyRecords';
import { formatWarrantyDate, getWarrantyVehicleName } from '../../state/warrantyTexts';

interface WarrantyCardProps {
  warranty: WarrantyRecord;
  /**
   * Runs for a press anywhere in the row, the chevron included, because the touchable wraps it
   * all.
   */
  onPress: () => void;
}

export function WarrantyCard({ warranty, onPress }: WarrantyCardProps) {
  const { purchasedItem, status } = warranty;
  // Formatted once, since the spoken label and the visible line have to show the same date.
  const date = formatWarrantyDate(warranty.purchaseTransactionTimestamp);
  // Can be empty, and the vehicle line is then left out. The `!!` further down turns the text into
  // a boolean, because React Native can fail on a bare string that isn't inside a text component.
  const vehicle = getWarrantyVehicleName(warranty);
  return (
    <TouchableOpacity
      accessibilityRole="button"
      accessibilityHint="View warranty details"
      aria-label={`${purchasedItem.itemName}. Purchased date: ${date}. ${vehicle && `Vehicle: ${vehicle}`}. Warranty Status: ${status}`}
      onPress={onPress}
      style={styles.card}
    >
      <PictureRow
        picture={
          <KVImage
            aria-hidden
            source={{ uri: purchasedItem.itemImage }}
            resizeMode="contain"
            style={styles.picture}
          />
        }
        style={styles.part}
      >
        <Title size={5} numberOfLines={1}>
          {purchasedItem.itemName}
        </Title>
        <Body size={3}>
          {'Purchased on '}
          <Body size={3} bold>
            {date}
          </Body>
        </Body>
        {!!vehicle && <Body size={3}>{vehicle}</Body>}
        <View style={styles.status}>
          <WarrantyStatusIcon status={status} size={4} />
          <Body size={3} bold>
            {toTitleCase(status)} Warranty
          </Body>
        </View>
      </PictureRow>
      <Icon svg={ChevronRight} />
    </TouchableOpacity>
  );
}

/**
 * `part` takes the width that the chevron leaves, so a long name is cut to its one line instead of
 * pushing the chevron out. The skeleton loader draws squares of 72 by 72 for `picture`, so a new
 * size belongs there too.
 */
const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 16,
    padding: 16,
    borderTopWidth: 1,
    borderColor: colors.gray2,
  },
  picture: { width: 72, height: 72 },
  part: { flex: 1 },
  status: { flexDirection: 'row', alignItems: 'center', gap: 6 },
});
