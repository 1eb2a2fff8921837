/*
 * Renders a row with a store's opening status and, when asked for, its distance. One getOpenStatus
 * call supplies the coloured word, the text after it and the colour, so the three agree with each
 * other. A record with an empty or missing distance gets no distance text even when showDistance
 * is set.
 */
import { StyleSheet, View } from 'react-native';
import { colors } from '@/components/kv-mobile-components/colors/colors';
import { Caption } from '@/components/kv-mobile-components/typography';
import { useRerenderOnReturn } from '@/core/useRerenderOnReturn';
import { getOpenStatus } from '../state/openingHours';
import type { StoreRecord } from '../state/storeRecords';

interface StoreOpenStatusProps {
  store: StoreRecord;
  showDistance?: boolean;
}

/** Shows whether a store is open, and when it closes or opens. */
export function StoreOpenStatus({ store, showDistance }: StoreOpenStatusProps) {
  useRerenderOnReturn();
  // Worked out in render and kept in no state, so rendering again is enough to bring it up to
  // date.
  const { bold, normal, isOpen } = getOpenStatus(store);
  return (
    <View style={styles.row}>
      <Caption style={styles.hours}>
        <Caption bold color={isOpen ? colors.stateGreen : colors.stateRed}>
          {bold.toUpperCase()}
        </Caption>
        {!!normal && ` ${normal}`}
      </Caption>
      {showDistance && !!store.miles && <Caption>{`${store.miles} mi`}</Caption>}
    </View>
  );
}

/**
 * The flexible hours take the spare width, which pushes the distance to the far edge.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 12 },
  hours: { flex: 1 },
});
