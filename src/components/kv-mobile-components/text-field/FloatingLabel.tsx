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
  /** Where it rests, in letters of the usual size. */
  top: number;
  left: number;
  /** Free for what stands at the end of the box. */
  right?: number;
  /** In place of the greys, while the field shows a message. */
  color?: string;
  style?: StyleProp<TextStyle>;
  testID: string;
}

const LABEL_SIZE = 14;

/** Rests inside a box like a placeholder, or stands on its top border. The box itself says its name. */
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
  // Some labels bring the mark along, or its blank.
  const name = label.replace(/ ?\*?$/, '');
  const isRequired = showRequiredMark || label.endsWith('*');
  const { growth, onLayout } = useFittingFontScale(label, LABEL_SIZE);
  const fontScale = Math.min(useWindowDimensions().fontScale, growth);
  const between = <Value extends number | string>(rest: Value, raised: Value) =>
    progress.interpolate({ inputRange: [0, 1], outputRange: [rest, raised] as number[] | string[] });
  return (
    <View aria-hidden onLayout={onLayout} style={[styles.line, { left, right }]}>
      <Animated.Text
        testID={testID}
        numberOfLines={1}
        maxFontSizeMultiplier={growth}
        style={[
          styles.label,
          {
            // Letters of any size have their middle where the usual ones have it, else they cover what was typed.
            top: between(top + 7 - 7 * fontScale, -6 * fontScale),
            fontSize: between(LABEL_SIZE, 10),
            lineHeight: between(14, 12),
            paddingHorizontal: between(0, 5),
            color: color ?? between(colors.gray3, colors.gray5),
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
  // Keeps a long label inside the box.
  line: { position: 'absolute', top: 0, alignItems: 'flex-start', pointerEvents: 'none' },
  // Lines this low would cut off the tail of a "g".
  label: { paddingBottom: 3, backgroundColor: colors.white },
  required: { color: colors.stateRed },
});
