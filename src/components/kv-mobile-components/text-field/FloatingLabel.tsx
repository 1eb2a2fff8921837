import {
  Animated,
  type StyleProp,
  StyleSheet,
  Text,
  type TextStyle,
  useWindowDimensions,
  View,
} from 'react-native';
import { colors } from '../colors/colors';
import { useFittingFontScale } from '../hooks/useFittingFontScale';

interface FloatingLabelProps {
  label: string;
  showRequiredMark?: boolean;
  progress: Animated.Value;
  /** The resting position at the default font size. */
  top: number;
  left: number;
  /** Space for an element at the end of the box. */
  right?: number;
  /** Replaces the gray while the field shows a message. */
  color?: string;
  style?: StyleProp<TextStyle>;
  testID: string;
}

const LABEL_SIZE = 14;

/**
 * The label rests inside the box like a placeholder, or on its top border. Screen readers get the name from the box.
 */
export function FloatingLabel({
  label,
  showRequiredMark,
  progress,
  top,
  left,
  right = 16,
  color,
  style,
  testID,
}: FloatingLabelProps) {
  // Some labels already end with the asterisk or a blank.
  const name = label.replace(/ ?\*?$/, '');
  const isRequired = showRequiredMark || label.endsWith('*');
  const { maxFontScale, onLayout } = useFittingFontScale(label, LABEL_SIZE);
  const fontScale = Math.min(useWindowDimensions().fontScale, maxFontScale);
  const interpolate = <Value extends number | string>(rest: Value, raised: Value) =>
    progress.interpolate({ inputRange: [0, 1], outputRange: [rest, raised] as number[] | string[] });
  return (
    <View aria-hidden onLayout={onLayout} style={[styles.line, { left, right }]}>
      <Animated.Text
        testID={testID}
        numberOfLines={1}
        maxFontSizeMultiplier={maxFontScale}
        style={[
          styles.label,
          {
            // Keeps the vertical center at any font size, so that the label doesn't cover the text.
            top: interpolate(top + 7 - 7 * fontScale, -6 * fontScale),
            fontSize: interpolate(LABEL_SIZE, 10),
            lineHeight: interpolate(14, 12),
            paddingHorizontal: interpolate(0, 5),
            color: color ?? interpolate(colors.gray3, colors.gray5),
          },
          style,
        ]}
      >
        {name}
        {isRequired && <Text style={styles.required}> *</Text>}
      </Animated.Text>
    </View>
  );
}

const styles = StyleSheet.create({
  line: { position: 'absolute', top: 0, alignItems: 'flex-start', pointerEvents: 'none' },
  // Without the padding, the line height would cut off the tail of a "g".
  label: { paddingBottom: 3, backgroundColor: colors.white },
  required: { color: colors.stateRed },
});
