/*
 * Shows the current sort order in a pill and lets the user pick another one. It keeps no state of
 * its own: index and highlight come in as props, and the choice goes to `onDonePress`. The caller
 * therefore has to pass the new index back.
 */
import { StyleSheet, useWindowDimensions } from 'react-native';
import { colors, KVPicker } from '@/components/kv-mobile-components';
import { MAX_FONT_SCALE } from '@/components/kv-mobile-components/typography';
import { SORTING_OPTIONS } from '../../state/sortingOptions';
import { pillStyles } from './pillStyles';

interface PickerPillProps {
  /**
   * Selects the colours only. It isn't derived from the index here, so the caller must keep the
   * two in step.
   */
  pickerChooserToggle: boolean;
  sortingIndex: number;
  onDonePress: (sortIndex: number) => void;
}

const items = [...SORTING_OPTIONS];
/**
 * In a window 400 wide, the pill is at most 240 wide.
 */
const MOST_OF_ROW = 0.6;

/** Chooses the order of a list. */
export function PickerPill({ pickerChooserToggle, sortingIndex, onDonePress }: PickerPillProps) {
  const { width } = useWindowDimensions();
  // Selected and unselected use the same two greys in reverse.
  const [ground, ink] = pickerChooserToggle ? [colors.gray6, colors.gray1] : [colors.gray1, colors.gray6];
  return (
    <KVPicker.Chooser
      items={items}
      index={sortingIndex}
      onDone={onDonePress}
      iconSize={16}
      iconColor={ink}
      textFieldAccessibility={{ accessibilityLabel: 'Sort order', hitSlop: { top: 6, bottom: 6 } }}
      style={[pillStyles.pill, styles.pill, { maxWidth: MOST_OF_ROW * width, backgroundColor: ground }]}
      valueStyle={[styles.value, { color: ink }]}
      valueGrowth={MAX_FONT_SCALE}
      textContainerStyle={styles.text}
      iconContainerStyle={styles.icon}
    />
  );
}

const styles = StyleSheet.create({
  pill: { borderWidth: 0 },
  value: { fontSize: 12, fontWeight: '700' },
  // As wide as its text: the row scrolls, so there is no rest to fill.
  text: { flexGrow: 0, flexShrink: 1, flexBasis: 'auto', marginLeft: 8 },
  icon: { marginLeft: 4, marginRight: 8 },
});
