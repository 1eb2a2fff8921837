import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { colors } from '@/components/kv-mobile-components';
import { Body } from '@/components/kv-mobile-components/typography';
import type { CheckoutItem } from '../../state/checkoutRecords';
import { ProductThumbnail } from './ProductThumbnail';

interface ProductThumbnailListProps {
  items: readonly CheckoutItem[];
  /** Renders content after the picture of an item. */
  renderBelow?: (item: CheckoutItem) => ReactNode;
}

/** With its margins. */
const THUMBNAIL_WIDTH = 62;

/** Shows as many items as fit, and the quantity of the others. */
export function ProductThumbnailList({ items, renderBelow }: ProductThumbnailListProps) {
  const [width, setWidth] = useState(0);
  const visibleCount = Math.max(0, Math.floor(Math.floor(width) / THUMBNAIL_WIDTH) - 1);
  const hidden = items.slice(visibleCount).reduce((total, { quantity }) => total + quantity, 0);
  return (
    <View
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
      style={[styles.row, hidden > 0 && styles.spread]}
    >
      {width > 0 && (
        <>
          {items.slice(0, visibleCount).map((item) => (
            <ProductThumbnail key={item.skuNumber} item={item}>
              {renderBelow?.(item)}
            </ProductThumbnail>
          ))}
          {hidden > 0 && (
            <View style={styles.rest}>
              <Body size={1} style={styles.count}>{`+ ${hidden}`}</Body>
            </View>
          )}
        </>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    rowGap: 8,
    minHeight: 50,
    // Aligns the first picture with the text above.
    marginHorizontal: -6,
  },
  spread: { justifyContent: 'space-between' },
  rest: {
    width: 50,
    height: 50,
    marginHorizontal: 6,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.gray1,
  },
  count: { fontWeight: '600' },
});
