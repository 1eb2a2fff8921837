/*
 * Draws a small pill with a location icon and an underlined text, and opens the store search when
 * pressed. It takes no store and holds no state, so the parent decides when it appears; the style
 * it passes comes last and can override the pill's own.
 */
import { type StyleProp, StyleSheet, TouchableOpacity, type ViewStyle } from 'react-native';
import { colors } from '@/components/kv-mobile-components/colors/colors';
import { KVIconList } from '@/components/kv-mobile-components/icons/KVIconList';
import SharedIcon from '@/components/kv-mobile-components/icons/SharedIcon';
import { Subtitle } from '@/components/kv-mobile-components/typography';
import { openStoreSearch } from '../storeActions';

/** Stands where a price would, as long as no store is chosen. */
export const LocalPricing = ({ style }: { style?: StyleProp<ViewStyle> }) => (
  <TouchableOpacity
    testID="local-pricing"
    accessibilityRole="button"
    aria-label="local-pricing"
    hitSlop={6}
    onPress={openStoreSearch}
    style={[styles.pill, style]}
  >
    <SharedIcon icon={KVIconList.location} size={16} color={colors.orange2} />
    <Subtitle size={3} underline>
      Get Local Pricing
    </Subtitle>
  </TouchableOpacity>
);

/**
 * At the minimum height of 32, the radius of 16 makes the ends fully round, and the hitSlop of 6
 * on both sides brings the touch height to 32 + 12 = 44.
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
