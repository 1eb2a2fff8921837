/*
 * Provides the parts of a quick filter row: a touchable pill, its caption, a sliders icon and a
 * pill that picks the sort order. None of them stores the selection; the caller passes it in as a
 * flag that chooses the colours. The pill doesn't hand its flag on to its children, so the caller
 * must give the same value to pill, caption and icon. With different values, the caption gets the
 * same grey as the background.
 */
import type { ReactNode } from 'react';
import {
  type StyleProp,
  StyleSheet,
  type TextStyle,
  useWindowDimensions,
  type ViewStyle,
} from 'react-native';
import { KVPicker } from '@/components/kv-mobile-components';
import { colors } from '@/components/kv-mobile-components/colors/colors';
import { NativeTouchable } from '@/components/kv-mobile-components/elements/NativeTouchable';
import { Caption, MAX_FONT_SCALE } from '@/components/kv-mobile-components/typography';
import { Path, Svg } from '@/platform/svg';
import { SORTING_OPTIONS } from '../../state/sortingOptions';

/**
 * A minimum instead of a fixed height, so a pill can grow with larger text.
 */
export const quickFilterStyles = StyleSheet.create({ button: { minHeight: 32, borderRadius: 5 } });

/**
 * Matches the width of the view box, so one path unit is one layout unit.
 */
const ICON_WIDTH = 26;
/** Leaves a gap in the line for its knob. */
const drawSlider = (y: number, knob: number) =>
  `M0 ${y - 1}H${knob - 4}v2H0zM${knob + 4} ${y - 1}H${ICON_WIDTH}v2H${knob + 4}z` +
  `M${knob - 2.5} ${y}a2.5 2.5 0 1 0 5 0a2.5 2.5 0 1 0-5 0z`;
/**
 * For the top slider, with its knob at 18, the line runs from 0 to 14 and from 22 to 26. The knob
 * has a radius of 2.5 and covers 15.5 to 20.5, which leaves a gap of 1.5 on each side.
 */
const SLIDERS = drawSlider(2.5, 18) + drawSlider(8.5, 8) + drawSlider(14.5, 14);

export const getSettingsIcon = (active = false) => (
  <Svg viewBox="0 0 26 17" width={ICON_WIDTH} height={17} aria-hidden>
    <Path d={SLIDERS} fill={active ? colors.gray1 : colors.black} />
  </Svg>
);

interface PillFilterCaptionProps {
  /** Whether the filter is selected. */
  toggleStyle: boolean;
  style?: StyleProp<TextStyle>;
  children: ReactNode;
}

export const PillFilterCaption = ({ toggleStyle, style, children }: PillFilterCaptionProps) => (
  <Caption
    bold
    numberOfLines={1}
    maxFontSizeMultiplier={MAX_FONT_SCALE}
    color={toggleStyle ? colors.gray1 : colors.gray6}
    style={style}
  >
    {children}
  </Caption>
);

interface FilterPillProps {
  /** Whether the filter is selected. */
  toggleStyle: boolean;
  /** Tells screen readers the state, which is only visible as a dark background. */
  label?: string;
  pillStyle?: StyleProp<ViewStyle>;
  onPressFilter: () => void;
  children: ReactNode;
}

/**
 * A share of the window width: in a window 400 wide, a pill is at most 220 wide.
 */
const MAX_FILTER_WIDTH = 0.55;

/**
 * The caller's `pillStyle` comes last in the style array, so it can override even the width limit
 * and the background. The touch area extends 6 above and below, which makes the minimum height of
 * 32 at least 44 to the finger.
 */
export function FilterPill({ toggleStyle, label, pillStyle, onPressFilter, children }: FilterPillProps) {
  const { width } = useWindowDimensions();
  return (
    <NativeTouchable
      onPress={onPressFilter}
      style={[
        quickFilterStyles.button,
        styles.filter,
        { maxWidth: MAX_FILTER_WIDTH * width, backgroundColor: toggleStyle ? colors.gray6 : colors.gray1 },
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

interface PickerPillProps {
  /** Whether a sort order other than the default is selected. */
  pickerChooserToggle: boolean;
  /**
   * A position in `SORTING_OPTIONS`, whose order the copied items keep.
   */
  sortingIndex: number;
  onDonePress: (sortIndex: number) => void;
}

/**
 * Copied once for the module, so every render passes the same array.
 */
const sortingOptions = [...SORTING_OPTIONS];
const MAX_PICKER_WIDTH = 0.6;

/** The quick filter for the sort order. */
export function PickerPill({ pickerChooserToggle, sortingIndex, onDonePress }: PickerPillProps) {
  const { width } = useWindowDimensions();
  // The same two greys in reverse order; the foreground colours both the value and the icon.
  const [background, foreground] = pickerChooserToggle
    ? [colors.gray6, colors.gray1]
    : [colors.gray1, colors.gray6];
  return (
    <KVPicker.Chooser
      items={sortingOptions}
      index={sortingIndex}
      onDone={onDonePress}
      iconSize={16}
      iconColor={foreground}
      textFieldAccessibility={{ accessibilityLabel: 'Sort order', hitSlop: { top: 6, bottom: 6 } }}
      style={[
        quickFilterStyles.button,
        styles.picker,
        { maxWidth: MAX_PICKER_WIDTH * width, backgroundColor: background },
      ]}
      valueStyle={[styles.value, { color: foreground }]}
      valueMaxFontScale={MAX_FONT_SCALE}
      textContainerStyle={styles.text}
      iconContainerStyle={styles.icon}
    />
  );
}

/**
 * The picker takes its inner spacing from the margins of its text and icon: 8 at the sides and 4
 * between them, the same as the padding and gap of the other pills.
 */
const styles = StyleSheet.create({
  filter: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 4, padding: 8 },
  picker: { borderWidth: 0 },
  value: { fontSize: 12, fontWeight: '700' },
  // As wide as the text, because the row scrolls.
  text: { flexGrow: 0, flexShrink: 1, flexBasis: 'auto', marginLeft: 8 },
  icon: { marginLeft: 4, marginRight: 8 },
});
