import { Pressable, StyleSheet, View } from 'react-native';
import { colors } from '@/components/kv-mobile-components';
import { Subtitle } from '@/components/kv-mobile-components/typography';
import type { MaintenanceIntervalRange } from '../../state/serviceRecords';

interface RangeButtonProps {
  range: MaintenanceIntervalRange;
  highlighted: boolean;
  onPress: () => void;
}

export const RangeButton = ({ range, highlighted, onPress }: RangeButtonProps) => (
  <Pressable role="tab" aria-selected={highlighted} onPress={onPress} style={styles.button}>
    <View style={[styles.box, highlighted && styles.highlighted]}>
      <Subtitle size={3} color={highlighted ? colors.white : colors.black}>
        {`${range.from / 1000}k - ${range.to / 1000}k Mi`}
      </Subtitle>
    </View>
    {highlighted && <View style={styles.triangle} />}
  </Pressable>
);

const styles = StyleSheet.create({
  button: { minHeight: 52, alignItems: 'center' },
  box: { padding: 10, borderWidth: 1, borderRadius: 4, borderColor: colors.gray2 },
  highlighted: { borderColor: colors.black, backgroundColor: colors.black },
  triangle: {
    borderTopWidth: 7,
    borderLeftWidth: 9.5,
    borderRightWidth: 9.5,
    borderTopColor: colors.black,
    borderLeftColor: colors.transparent,
    borderRightColor: colors.transparent,
  },
});
