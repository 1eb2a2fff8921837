/*
 * Shows a fixed text about delivery messages in a scrollable sheet, with a heading above a row of
 * icon and text. It takes no props and keeps no state.
 */
import { StyleSheet, View } from 'react-native';
import { SheetScrollView } from '@/components/kv-mobile-components/bottom-sheet/SheetScrollView';
import { colors } from '@/components/kv-mobile-components';
import { Body, Subtitle } from '@/components/kv-mobile-components/typography';
import { PhoneSignalIcon } from '../components/order-blocks/icons';

/** Explains the text messages about a same-day delivery. */
export function SddTextUpdateBottomSheet() {
  return (
    <SheetScrollView testID="sdd-text-update-bottom-sheet">
      <View style={styles.header}>
        <Subtitle role="heading" style={styles.title}>
          About Delivery Updates
        </Subtitle>
      </View>
      <View style={styles.row}>
        <PhoneSignalIcon />
        <Body style={styles.text}>
          Receive text updates on this same day delivery order. Standard messaging rates apply. Kestrova may
          share your phone number with our local delivery partners. In some cases, you may be contacted by the
          delivery driver for any special drop-off instruction. Phone must be enabled.
        </Body>
      </View>
    </SheetScrollView>
  );
}

/**
 * The flex of the text gives it the width that the icon and the gap leave over. Without it, React
 * Native wouldn't shrink the text inside the row, and long lines would run past the edge instead
 * of wrapping.
 */
const styles = StyleSheet.create({
  header: { paddingBottom: 16, borderBottomWidth: 1, borderBottomColor: colors.gray1 },
  title: { textAlign: 'center' },
  row: { flexDirection: 'row', gap: 16, padding: 16 },
  text: { flex: 1 },
});
