import type { ReactElement, ReactNode } from 'react';
import { Pressable, type StyleProp, StyleSheet, View, type ViewProps, type ViewStyle } from 'react-native';
import { colors } from '../colors/colors';

interface CollapsibleSectionProps extends ViewProps {
  renderHeader: () => ReactElement;
  /** Shown only while the section is the chosen one. */
  children?: ReactNode;
  isSelected?: boolean;
  onSelect?: () => void;
  /** Such a section can't be chosen and never counts as chosen. */
  disabled?: boolean;
  headerStyle?: StyleProp<ViewStyle>;
}

/** One choice in a list of choices. The thicker border of the chosen one takes its room from the header. */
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
        // A browser's button is pressed, a phone's is selected.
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
