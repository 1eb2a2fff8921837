/*
 * Draws one shipment as a single button: a line with the status and item count, then a row of
 * picture tiles. The products arrive grouped by vehicle and are flattened first, because the tiles
 * ignore the grouping. The component keeps no state, and a press anywhere on it goes to the
 * caller's onPress.
 */
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { colors } from '@/components/kv-mobile-components/colors/colors';
import { useIsStacked } from '@/components/kv-mobile-components/hooks/useIsStacked';
import KVImage from '@/components/kv-mobile-components/images/KVImage';
import { Body, Title } from '@/components/kv-mobile-components/typography';
import type { OrderCategory } from '@/features/fulfillment/state/fulfillmentRecords';
import type { OrderVehicleGroup } from '../../state/orderRecords';
import { getOrderColor, getStatusDescription } from '../../state/orderStatus';

/**
 * The row holds at most this many pictures. A further tile with a count follows only when there
 * are more lines.
 */
const MAX_PICTURES = 3;

interface ShippingGroupProps {
  /**
   * May be missing. It then reaches the colour and description helpers as undefined.
   */
  status?: string;
  orderType: OrderCategory;
  itemsCount: number;
  products: OrderVehicleGroup[];
  onPress: () => void;
}

/** A shipment with its status and pictures of its parts. */
export function ShippingGroup({ status, orderType, itemsCount, products, onPress }: ShippingGroupProps) {
  // Groups with 2 and 3 items become 5 lines, which give 3 pictures and the count tile. Exactly 3
  // lines give 3 pictures and no count tile.
  const lines = products.flatMap(({ items }) => items);
  return (
    <TouchableOpacity accessibilityRole="button" onPress={onPress} style={styles.group}>
      <View style={!useIsStacked() && styles.line}>
        <Title style={getOrderColor(status)} color={status === 'RETURN' ? colors.gray6 : undefined}>
          {getStatusDescription(status, orderType)}
        </Title>
        <Body>{itemsCount} item(s)</Body>
      </View>
      <View style={styles.tiles}>
        {lines.slice(0, MAX_PICTURES).map(({ categoryId, imageUrl, name }) => (
          <KVImage
            key={categoryId}
            aria-label={name}
            source={{ uri: imageUrl }}
            resizeMode="contain"
            style={styles.tile}
          />
        ))}
        {lines.length > MAX_PICTURES && (
          <View style={[styles.tile, styles.more]}>
            <Title>+{itemsCount - MAX_PICTURES}</Title>
          </View>
        )}
      </View>
    </TouchableOpacity>
  );
}

/**
 * The tiles can shrink below 72, so four of them fit a narrow row, and the aspect ratio keeps them
 * square.
 */
const styles = StyleSheet.create({
  group: { gap: 8 },
  line: { flexDirection: 'row', justifyContent: 'space-between', gap: 16 },
  tiles: { flexDirection: 'row', gap: 8 },
  tile: { flexShrink: 1, width: 72, aspectRatio: 1, borderRadius: 4 },
  more: { alignItems: 'center', justifyContent: 'center', backgroundColor: colors.gray1 },
});
