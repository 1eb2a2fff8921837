import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, useWindowDimensions, type ViewStyle } from 'react-native';
import { colors } from '@/components/kv-mobile-components';
import { NativeTouchable } from '@/components/kv-mobile-components/elements/NativeTouchable';
import { pillStyles } from './pillStyles';

interface FilterPillProps {
  toggleStyle: boolean;
  /** For screen readers, which don't see that a pill is dark. */
  label?: string;
  pillStyle?: StyleProp<ViewStyle>;
  onPressFilter: () => void;
  children: ReactNode;
}

const MOST_OF_ROW = 0.55;

export function FilterPill({ toggleStyle, label, pillStyle, onPressFilter, children }: FilterPillProps) {
  const { width } = useWindowDimensions();
  return (
    <NativeTouchable
      onPress={onPressFilter}
      style={[
        pillStyles.pill,
        styles.pill,
        { maxWidth: MOST_OF_ROW * width, backgroundColor: toggleStyle ? colors.gray6 : colors.gray1 },
        pillStyle,
      ]}
      attributes={{
        testID: 'filter-modal-button',
        accessibilityLabel: label,
        hitSlop: { top: 6, bottom: 6 },
      }}
    >
      {children}
    </NativeTouchable>
  );
}

const styles = StyleSheet.create({
  pill: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 4, padding: 8 },
});
