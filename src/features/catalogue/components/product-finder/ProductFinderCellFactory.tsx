import { Pressable, StyleSheet, View } from 'react-native';
import { notifyAboutError } from '@/analytics/reporting/notifyAboutError';
import { colors, KVIconList, SharedIcon } from '@/components/kv-mobile-components';
import { Caption, Subtitle } from '@/components/kv-mobile-components/typography';
import type { ProductFinderItem } from '../../state/productRecords';
import { ImageCell } from './ImageCell';

export const hasExplanation = ({ tooltipHeader, tooltipContent }: ProductFinderItem) =>
  !!tooltipHeader && !!tooltipContent;

interface ProductFinderCellProps {
  productFinderItem: ProductFinderItem;
  itemCount: number;
  onPress: (item: ProductFinderItem) => void;
}

function TextCell({ productFinderItem: item, onPress }: Omit<ProductFinderCellProps, 'itemCount'>) {
  const isExplained = hasExplanation(item);
  return (
    <Pressable
      accessibilityRole="button"
      testID={`product-finder-text-cell-${item.attribute}`}
      disabled={!isExplained}
      onPress={() => onPress(item)}
      style={styles.cell}
    >
      <View style={styles.attribute}>
        <Caption style={styles.text}>{item.attribute}</Caption>
        {isExplained && <SharedIcon icon={KVIconList.mfInfo} size={12} color={colors.gray6} role="img" />}
      </View>
      <Subtitle size={2} style={styles.text}>
        {item.value}
      </Subtitle>
      {!!item.subtext && <Caption style={styles.text}>{item.subtext}</Caption>}
    </Pressable>
  );
}

/** A column of the product finder: a specification as a text or as a picture. */
export function ProductFinderCellFactory({ productFinderItem, itemCount, onPress }: ProductFinderCellProps) {
  const { imageUrl, attribute, value } = productFinderItem;
  if (imageUrl) return <ImageCell imageUrl={imageUrl} value={value} itemCount={itemCount} />;
  if (attribute && value) return <TextCell productFinderItem={productFinderItem} onPress={onPress} />;
  notifyAboutError('ProductFinderCellFactory could not handle productFinderItem for', { productFinderItem });
  return null;
}

const styles = StyleSheet.create({
  cell: { alignItems: 'center', justifyContent: 'center', minHeight: 44, paddingHorizontal: 8 },
  attribute: { flexDirection: 'row', alignItems: 'center', gap: 2 },
  text: { textAlign: 'center' },
});
