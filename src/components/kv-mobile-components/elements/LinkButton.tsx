/*
 * A text link inside a touchable, which gives it a press area larger than its text. A press goes
 * through `NativeTouchable`, which ignores double taps, to `followLink`, which opens the address
 * and calls `onPress`.
 */
import type { PressableProps, StyleProp, TextStyle, ViewStyle } from 'react-native';
import { View } from 'react-native';
import { followLink } from './followLink';
import LinkText from './LinkText';
import { NativeTouchable } from './NativeTouchable';

interface LinkButtonProps extends Omit<PressableProps, 'children' | 'disabled' | 'onPress' | 'style'> {
  title: string;
  onPress?: () => void;
  /** The system opens this address. */
  linkTo?: string;
  disabled?: boolean;
  /**
   * If undefined, the default color of `LinkText` applies.
   */
  color?: string;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
}

/**
 * The other props are spread after the defaults, so a caller's `accessibilityLabel` replaces the
 * title and a `hitSlop` replaces the 12.
 */
export const LinkButton = ({
  title,
  onPress,
  linkTo,
  disabled,
  color,
  style,
  textStyle,
  ...others
}: LinkButtonProps) => (
  <NativeTouchable
    disabled={disabled}
    onPress={() => followLink(linkTo, onPress)}
    attributes={{ accessibilityLabel: title, accessibilityRole: 'link', hitSlop: 12, ...others }}
  >
    <View style={style}>
      {/* The touchable around the text handles the press. */}
      <LinkText title={title} color={color} style={textStyle} onPress={null} />
    </View>
  </NativeTouchable>
);
