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
  /** Whether the label is raised, which leaves room for the field's value. */
  shifted: boolean;
  startOffset?: number;
  variant?: InputVariant;
  size?: ControlSize;
  style?: StyleProp<ViewStyle>;
  attributes?: ViewProps;
}

/** A floating label. It looks like a placeholder, then shrinks and moves to the top edge. */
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

  // The label shrinks towards its centre. So it also has to move left, to keep its start in place.
  const restingSize = theme['font-size-087'];
  const raisedSize = theme['font-size-062'];
  const ratio = raisedSize / restingSize;
  const raisedX =
    startOffset +
    theme['unit-1'] / 2 -
    (width / 2 - (ratio * width) / 2 - (restingSize - raisedSize) * ratio);
  const restingY = size === 'large' ? theme['unit-4-5'] : theme['unit-3'];
  // Centres the label in a large control.
  const restingTop = size === 'large' ? 2 : 0;
  const raisedY = variant === 'alt' ? theme['unit-1'] / 2 : -theme['unit-3'];

  const labelStyle = useAnimatedStyle(() => ({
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
      style={[styles.root, disabled && styles['--disabled'], style, labelStyle]}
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
  // Opaque, because a raised label interrupts the border. Touches go through to the control.
  root: {
    position: 'absolute',
    left: 0,
    // Keeps a long label inside the box, also beside an icon.
    maxWidth: '85%',
    backgroundColor: theme['color-50'],
    pointerEvents: 'none',
  },
  '--disabled': { backgroundColor: theme['color-disabled'] },
  // Large text grows from its centre, so that it stays clear of the field's value.
  line: { height: theme['unit-4'], justifyContent: 'center' },
  text: {
    flexShrink: 0,
    marginHorizontal: theme['unit-1'],
    // A phone limits a text to the height of its container, and would cut off the bottom of the letters.
    marginVertical: -theme['unit-2'],
    backgroundColor: 'transparent',
    fontSize: theme['font-size-087'],
  },
  mark: { color: lightPalette['color-red-300'] },
}));
