/*
 * Draws one pressable card with an icon in a round grey field and a title beside it. The caller
 * supplies the icon as a function and the press handler, so the card keeps no state of its own.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, TouchableOpacity, View, type ViewStyle } from 'react-native';
import { colors } from '@/components/kv-mobile-components';
import { Caption } from '@/components/kv-mobile-components/typography';

interface MaintenanceCardProps {
  renderIcon: () => ReactNode;
  title: string;
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
}

/**
 * A long title is cut after two lines, but `aria-label` still gives it in full to screen readers.
 * `style` comes last in the array, so the caller's values win over the card's.
 */
export const MaintenanceCard = ({ renderIcon, title, onPress, style }: MaintenanceCardProps) => (
  <TouchableOpacity
    style={[styles.card, style]}
    onPress={onPress}
    accessibilityRole="button"
    aria-label={title}
  >
    <View style={styles.circle}>{renderIcon()}</View>
    <Caption numberOfLines={2} ellipsizeMode="tail" style={styles.title}>
      {title}
    </Caption>
  </TouchableOpacity>
);

/**
 * `flex: 1` on the card gives neighbours in a row equal widths.
 */
const styles = StyleSheet.create({
  card: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    padding: 12,
    borderWidth: 1,
    borderColor: colors.gray8,
    borderRadius: 8,
    backgroundColor: colors.white,
  },
  circle: {
    width: 40,
    height: 40,
    borderRadius: 20,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.gray1,
  },
  title: { flex: 1, marginLeft: 12, fontWeight: '500' },
});
