import { StyleSheet } from 'react-native';
import { colors } from '@/components/kv-mobile-components';
import { NativeTouchable } from '@/components/kv-mobile-components/elements/NativeTouchable';
import { Body } from '@/components/kv-mobile-components/typography';

export const PopularCategoryBadge = ({ label, onPress }: { label: string; onPress: () => void }) => (
  <NativeTouchable
    onPress={onPress}
    style={styles.badge}
    attributes={{ accessibilityLabel: label, accessibilityHint: `Tap to search for ${label}` }}
  >
    <Body color={colors.gray6}>{label}</Body>
  </NativeTouchable>
);

const styles = StyleSheet.create({
  badge: {
    justifyContent: 'center',
    minHeight: 44,
    paddingHorizontal: 12,
    borderWidth: 1,
    borderColor: colors.gray4,
    borderRadius: 5,
  },
});
