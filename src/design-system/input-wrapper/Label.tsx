import { useEffect, useState } from 'react';
import { type StyleProp, View, type ViewProps, type ViewStyle } from 'react-native';
import Animated, { interpolate, useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { MAX_FONT_SCALE } from '../text/fontScale';
import { Text } from '../text/Text';
import { lightPalette } from '../theme/palettes';
import { createStyles, useStyles } from '../theme/styles';
import { useTheme } from '../theme/ThemeProvider';
import type { ControlSize, InputVariant } from './controlStyles';

const DURATION = 200;
const RAISED_SCALE = 0.8;

interface LabelProps {
  text?: string;
  required?: boolean;
  disabled?: boolean;
  /** Raised: out of the way of what the field holds. */
  shifted: boolean;
  startOffset?: number;
  variant?: InputVariant;
  size?: ControlSize;
  style?: StyleProp<ViewStyle>;
  attributes?: ViewProps;
}

/** Rests in the box like a placeholder, and rises to its top edge, shrinking. */
export function Label({
  text,
  required = false,
  disabled,
  shifted,
  startOffset = 0,
  variant,
  size = 'large',
  style,
  attributes,
}: LabelProps) {
  const styles = useStyles(sheet);
  const { theme } = useTheme();
  const [width, setWidth] = useState(0);
  const progress = useSharedValue(shifted ? 1 : 0);

  useEffect(() => {
    progress.set(withTiming(shifted ? 1 : 0, { duration: DURATION }));
  }, [progress, shifted]);

  // It shrinks towards its middle, so it has to move back to the left by what that takes off its start.
  const restingSize = theme['font-size-087'];
  const raisedSize = theme['font-size-062'];
  const ratio = raisedSize / restingSize;
  const raisedX =
    startOffset +
    theme['unit-1'] / 2 -
    (width / 2 - (ratio * width) / 2 - (restingSize - raisedSize) * ratio);
  const restingY = size === 'large' ? theme['unit-4-5'] : theme['unit-3'];
  // Brings it to the middle of a large control.
  const restingTop = size === 'large' ? 2 : 0;
  const raisedY = variant === 'alt' ? theme['unit-1'] / 2 : -theme['unit-3'];

  const place = useAnimatedStyle(() => ({
    top: interpolate(progress.get(), [0, 1], [restingTop, 0]),
    transform: [
      { scale: interpolate(progress.get(), [0, 1], [1, RAISED_SCALE]) },
      { translateX: interpolate(progress.get(), [0, 1], [startOffset, raisedX]) },
      { translateY: interpolate(progress.get(), [0, 1], [restingY, raisedY]) },
    ],
  }));

  return (
    <Animated.View
      testID="qz-label"
      aria-hidden
      {...attributes}
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
      style={[styles.root, disabled && styles['--disabled'], style, place]}
    >
      <View style={styles.line}>
        <Text
          color="500"
          lineHeight={1}
          maxLines={1}
          style={styles.text}
          attributes={{ maxFontSizeMultiplier: MAX_FONT_SCALE }}
        >
          {text}
          {required && (
            <Text variant="small-body" lineHeight={1.6} style={styles.mark}>
              {' *'}
            </Text>
          )}
        </Text>
      </View>
    </Animated.View>
  );
}

const sheet = createStyles((theme) => ({
  // Opaque, because a raised label interrupts the border. Touches go to the control beneath.
  root: {
    position: 'absolute',
    left: 0,
    // A long label ends within the box, also beside an icon.
    maxWidth: '85%',
    backgroundColor: theme['color-50'],
    pointerEvents: 'none',
  },
  '--disabled': { backgroundColor: theme['color-disabled'] },
  // Large text grows from its middle, away from what the field holds.
  line: { height: theme['unit-4'], justifyContent: 'center' },
  text: {
    flexShrink: 0,
    marginHorizontal: theme['unit-1'],
    // A phone measures a text no higher than what holds it, and would cut the letters off at their feet.
    marginVertical: -theme['unit-2'],
    backgroundColor: 'transparent',
    fontSize: theme['font-size-087'],
  },
  mark: { color: lightPalette['color-red-300'] },
}));
