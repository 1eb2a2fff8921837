import { StyleSheet, View } from 'react-native';
import { colors } from '@/components/kv-mobile-components';
import { useIsStacked } from '@/components/kv-mobile-components/hooks/useIsStacked';
import { Body, Title } from '@/components/kv-mobile-components/typography';
import type { CheckoutItem } from '../../state/checkoutRecords';
import { PickUpDocuments } from './PickUpDocuments';
import { ProductExpandedView } from './ProductExpandedView';

interface PickUpInstructionsBottomSheetProps {
  items?: readonly CheckoutItem[];
  showProp65: boolean;
}

export function PickUpInstructionsBottomSheet({
  items = [],
  showProp65,
}: PickUpInstructionsBottomSheetProps) {
  const isStacked = useIsStacked();
  return (
    <View style={styles.content}>
      <View style={styles.items}>
        {items.map((item, index) => (
          <ProductExpandedView
            key={`${index}${item.partNumber}`}
            item={item}
            showProp65={showProp65}
            testID={`product-expanded-view${index}`}
          />
        ))}
      </View>
      <View style={[styles.instructions, !isStacked && styles.row]}>
        <View style={[styles.texts, !isStacked && styles.beside]}>
          <Title size={5} role="heading">
            Pick Up Instructions
          </Title>
          <Body>
            Be sure to bring your <Body bold>photo ID</Body>, the <Body bold>credit card</Body> used to pay
            for the order, and your <Body bold>confirmation email.</Body>
          </Body>
        </View>
        <PickUpDocuments />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  content: { gap: 16, padding: 16 },
  items: { gap: 24, padding: 12, borderWidth: 1, borderRadius: 8, borderColor: colors.gray2 },
  instructions: { alignItems: 'center', gap: 12 },
  row: { flexDirection: 'row' },
  texts: { gap: 4 },
  beside: { flex: 1 },
});
