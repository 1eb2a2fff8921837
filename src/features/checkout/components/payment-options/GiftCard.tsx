/*
 * Shows a pressable row for gift cards, with a count once at least one has been added. It holds no
 * state: the parent supplies the count and decides what a press does.
 */
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { KVIconList, SharedIcon } from '@/components/kv-mobile-components';
import { Body } from '@/components/kv-mobile-components/typography';
import { SectionTitle } from '../DividedSection';
import { GiftCardIcon } from '../paymentIcons';

interface GiftCardProps {
  onPress: () => void;
  /**
   * With 2 the row says "(2 Applied)", with 0 nothing. The comparison yields false and not 0,
   * which matters because React Native can't render a bare number outside a text.
   */
  numberOfCardsAdded: number;
}

/** Opens the gift cards of the order. */
export const GiftCard = ({ onPress, numberOfCardsAdded }: GiftCardProps) => (
  <TouchableOpacity
    accessibilityRole="button"
    testID="gift-card-row-view"
    onPress={onPress}
    style={styles.row}
  >
    <GiftCardIcon width={30} />
    <View style={styles.texts}>
      <SectionTitle role={undefined}>Gift Card & Merchandise Credit</SectionTitle>
      {numberOfCardsAdded > 0 && <Body>{`(${numberOfCardsAdded} Applied)`}</Body>}
    </View>
    <SharedIcon icon={KVIconList.caretRight} size={24} />
  </TouchableOpacity>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8, padding: 16, paddingRight: 12 },
  texts: { flex: 1 },
});
