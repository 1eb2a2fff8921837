/*
 * Shows "Open" or "Closed" on a small grey pill, in green or red. It takes just the yes-or-no part
 * of getOpenStatus and leaves out the hours that come with it.
 */
import { StyleSheet, View } from 'react-native';
import { colors } from '@/components/kv-mobile-components/colors/colors';
import { Caption } from '@/components/kv-mobile-components/typography';
import { getOpenStatus } from '../../state/openingHours';
import type { StoreRecord } from '../../state/storeRecords';

export function StorePill({ store }: { store: StoreRecord }) {
  // One flag picks both colour and word, so they can't contradict each other.
  const { isOpen } = getOpenStatus(store);
  return (
    <View style={styles.pill}>
      <Caption semiBold color={isOpen ? colors.stateGreen : colors.stateRed}>
        {isOpen ? 'Open' : 'Closed'}
      </Caption>
    </View>
  );
}

const styles = StyleSheet.create({
  pill: { paddingVertical: 2, paddingHorizontal: 8, borderRadius: 10, backgroundColor: colors.gray1 },
});
