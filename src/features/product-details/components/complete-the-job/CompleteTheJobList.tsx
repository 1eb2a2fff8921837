import { useFocusEffect } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { useAccessibilityFocus } from '@/components/kv-mobile-components/hooks/useAccessibilityFocus';
import { Body } from '@/components/kv-mobile-components/typography';
import { Icon, InfoCircle } from '@/design-system';
import type { CompleteTheJobItem } from '../../api/completeTheJob';
import { CompleteTheJobCard } from './CompleteTheJobCard';

interface CompleteTheJobListProps {
  /** The first one is the product of the page. */
  products: readonly CompleteTheJobItem[];
  onItemSelect: (sku: string) => void;
  selectedSkus: readonly string[];
  shouldItemBeDisabled: (sku: string) => boolean;
}

/** The parts of a job: the product of the page in a large card, two others beside it, and the rest in pairs below. */
export function CompleteTheJobList({
  products,
  onItemSelect,
  selectedSkus,
  shouldItemBeDisabled,
}: CompleteTheJobListProps) {
  const [mainCard, focusMainCard] = useAccessibilityFocus();
  useFocusEffect(focusMainCard);

  const [main, ...others] = products;
  // The main card is as high as two others. An empty card completes the last pair.
  const cells = others.length % 2 === 0 ? others : [...others, undefined];
  const renderCard = (item: CompleteTheJobItem | undefined, index: number) => (
    <CompleteTheJobCard
      key={item?.skuId ?? `${index}-empty-item`}
      item={item}
      isSelected={!!item && selectedSkus.includes(item.skuId)}
      isDisabled={!!item && shouldItemBeDisabled(item.skuId)}
      onSelect={onItemSelect}
    />
  );
  return (
    <View style={styles.list}>
      <View style={styles.row}>
        <View style={styles.column}>
          {main && (
            <CompleteTheJobCard
              isMainItem
              item={main}
              focusRef={mainCard}
              isSelected={selectedSkus.includes(main.skuId)}
              isDisabled={shouldItemBeDisabled(main.skuId)}
              onSelect={onItemSelect}
            />
          )}
        </View>
        <View style={styles.column}>{cells.slice(0, 2).map(renderCard)}</View>
      </View>
      {cells.slice(2).length > 0 && (
        <View style={[styles.row, styles.pairs]}>
          {cells.slice(2).map((item, index) => (
            <View key={item?.skuId ?? 'empty'} style={styles.half}>
              {renderCard(item, index + 2)}
            </View>
          ))}
        </View>
      )}
      <View style={styles.note}>
        <Icon svg={InfoCircle} size={3} />
        <Body size={3} style={styles.noteText}>
          Product quantity may need to be increased in the cart to complete the job
        </Body>
      </View>
    </View>
  );
}

const GAP = 16;

const styles = StyleSheet.create({
  list: { gap: GAP },
  row: { flexDirection: 'row', gap: GAP },
  column: { flex: 1, gap: GAP },
  pairs: { flexWrap: 'wrap' },
  half: { flexGrow: 1, flexShrink: 1, flexBasis: '40%' },
  note: { flexDirection: 'row', columnGap: 6 },
  noteText: { flex: 1 },
});
