/*
 * Puts `VehicleResults` on a gray panel and passes its props through unchanged. Their type is
 * taken from that component, so the two can't drift apart.
 */
import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';
import { colors } from '@/components/kv-mobile-components';
import { VehicleResults } from './VehicleResults';

export const VehicleResultsList = (props: ComponentProps<typeof VehicleResults>) => (
  <View style={styles.panel}>
    <VehicleResults {...props} />
  </View>
);

const styles = StyleSheet.create({
  // Grows with a longer list.
  panel: { minHeight: 525, paddingBottom: 16, backgroundColor: colors.gray1 },
});
