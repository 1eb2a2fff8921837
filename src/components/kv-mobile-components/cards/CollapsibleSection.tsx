import type { ReactElement, ReactNode } from 'react';
import { Pressable, type StyleProp, StyleSheet, View, type ViewProps, type ViewStyle } from 'react-native';
import { colors } from '../colors/colors';

interface CollapsibleSectionProps extends ViewProps {
  renderHeader: () => ReactElement;
  /** Shown only while the section is selected. */
  children?: ReactNode;
  isSelected?: boolean;
  onSelect?: () => void;
  /** A disabled section can't be selected. */
  disabled?: boolean;
  headerStyle?: StyleProp<ViewStyle>;
}

/**
 * One option in a list of options. The selected one has a thicker border, and its header is smaller by the
 * difference.
 */
export function CollapsibleSection({
  renderHeader,
  children,
  isSelected = false,
  onSelect,
  disabled = false,
  headerStyle,
  style,
  accessibilityLabel,
  testID,
  ...others
}: CollapsibleSectionProps) {
  const selected = isSelected && !disabled;
  return (
    <View style={[styles.block, selected && styles.selectedBlock, style]} {...others}>
      <Pressable
        role="button"
        // Screen readers use `aria-pressed` in a browser and `aria-selected` on a phone.
        aria-pressed={selected}
        accessibilityState={{ selected }}
        aria-expanded={children ? selected : undefined}
        aria-label={accessibilityLabel}
        testID={testID}
        disabled={disabled}
        onPress={onSelect}
        style={[styles.header, headerStyle, isSelected && !children ? styles.lowHeader : styles.highHeader]}
      >
        {renderHeader()}
      </Pressable>
      {!!children && selected && <View style={styles.body}>{children}</View>}
    </View>
  );
}

const styles = StyleSheet.create({
  block: { borderWidth: 1, borderRadius: 4, borderColor: colors.gray2 },
  selectedBlock: { borderWidth: 2, borderColor: colors.black },
  header: { justifyContent: 'center', paddingHorizontal: 16 },
  highHeader: { height: 54 },
  lowHeader: { height: 52 },
  body: { paddingHorizontal: 16, paddingBottom: 19 },
});
