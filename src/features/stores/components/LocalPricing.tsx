/*
 * Draws a small pill with a location icon that opens the store search when pressed. It keeps no
 * state and takes only a style, which comes after its own and so can override it.
 */
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { colors } from '@/components/kv-mobile-components/colors/colors';
import { NativeTouchable } from '@/components/kv-mobile-components/elements/NativeTouchable';
import { KVIconList } from '@/components/kv-mobile-components/icons/KVIconList';
import SharedIcon from '@/components/kv-mobile-components/icons/SharedIcon';
import { Subtitle } from '@/components/kv-mobile-components/typography';
import { openStoreSearch } from './storeActions';

/**
 * The slop adds 6 above and 6 below the minimum height of 32, so the pill reacts to touches over a
 * height of at least 44.
 */
const attributes = {
  testID: 'local-pricing',
  accessibilityLabel: 'local-pricing',
  hitSlop: { top: 6, bottom: 6 },
};

/** Shown instead of a price while no store is chosen. */
export const LocalPricing = ({ style }: { style?: StyleProp<ViewStyle> }) => (
  <NativeTouchable onPress={openStoreSearch} attributes={attributes} style={[styles.pill, style]}>
    <SharedIcon icon={KVIconList.location} size={16} color={colors.orange2} />
    <Subtitle size={3} underline>
      Get Local Pricing
    </Subtitle>
  </NativeTouchable>
);

/**
 * `alignSelf` keeps the pill as wide as its content in a column, and a radius of half the minimum
 * height rounds its ends.
 */
const styles = StyleSheet.create({
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    gap: 4,
    minHeight: 32,
    paddingHorizontal: 10,
    borderRadius: 16,
    backgroundColor: colors.gray1,
  },
});
