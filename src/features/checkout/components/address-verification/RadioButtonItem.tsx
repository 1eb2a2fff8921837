/*
 * Renders one row of a radio group: a circle, a title and any number of lines below it. The row
 * keeps no state, so the parent decides through `isSelected` which one is filled and has to change
 * that in `onPress`.
 */
import {
  type StyleProp,
  StyleSheet,
  type TextStyle,
  TouchableOpacity,
  View,
  type ViewStyle,
} from 'react-native';
import { colors } from '@/components/kv-mobile-components';
import { Caption, Subtitle } from '@/components/kv-mobile-components/typography';

/**
 * `title` is also part of the row's test ID, so a new title changes the ID that tests look for.
 */
interface RadioButtonItemProps {
  title: string;
  subtitles?: readonly string[];
  isSelected: boolean;
  onPress?: () => void;
  compact?: boolean;
  /** If false, there is no circle, because there is nothing to choose. */
  selectable?: boolean;
  /**
   * These styles come last in each style array, so they override both the normal and the compact
   * look.
   */
  styleProp?: {
    radioOuterCircle?: StyleProp<ViewStyle>;
    radioInnerCircle?: StyleProp<ViewStyle>;
    titleContainer?: StyleProp<ViewStyle>;
    titleStyle?: StyleProp<TextStyle>;
    subtitleStyle?: StyleProp<TextStyle>;
  };
}

/**
 * With `selectable` false only the circle disappears. The row is still announced as a radio button
 * with its checked state, and a press still calls `onPress`. The index is enough as a key, because
 * the lines hold no state and two of them may have the same text.
 */
export const RadioButtonItem = ({
  title,
  subtitles = [],
  isSelected,
  onPress,
  compact = false,
  selectable = true,
  styleProp = {},
}: RadioButtonItemProps) => (
  <TouchableOpacity
    accessibilityRole="radio"
    aria-checked={isSelected}
    testID={`radio-button-container-${title}`}
    activeOpacity={0.8}
    onPress={onPress}
    style={[styles.row, compact && styles.compactRow]}
  >
    {selectable && (
      <View style={[styles.circle, compact && styles.compactCircle, styleProp.radioOuterCircle]}>
        {isSelected && (
          <View testID="checkout-radio-button-fill" style={[styles.fill, styleProp.radioInnerCircle]} />
        )}
      </View>
    )}
    <View style={[styles.texts, styleProp.titleContainer]}>
      <Subtitle size={2} bold style={[!compact && styles.title, styleProp.titleStyle]}>
        {title}
      </Subtitle>
      {subtitles.map((subtitle, index) => (
        <Caption key={index} color={colors.gray5} style={styleProp.subtitleStyle}>
          {subtitle}
        </Caption>
      ))}
    </View>
  </TouchableOpacity>
);

/**
 * The border takes 1 on each side of the 20 wide circle, which leaves 18. The fill of 14 therefore
 * has a gap of 2 all around.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', minHeight: 44 },
  compactRow: { marginBottom: 16 },
  circle: {
    width: 20,
    height: 20,
    alignItems: 'center',
    justifyContent: 'center',
    marginTop: 2,
    marginRight: 16,
    borderWidth: 1,
    borderRadius: 10,
    borderColor: colors.darkBlack,
    backgroundColor: colors.white,
  },
  compactCircle: { marginTop: 0, marginRight: 12 },
  fill: { width: 14, height: 14, borderRadius: 7, backgroundColor: colors.darkBlack },
  texts: { flex: 1 },
  title: { marginBottom: 4 },
});
