import { Animated, type StyleProp, Text, type TextProps, type TextStyle } from 'react-native';
import { createVariants } from '@/design-system/theme/variants';
import { colors } from '../colors/colors';
import { ICON_FONT } from './iconFont';
import type { KVIconList } from './KVIconList';

interface SharedIconProps extends Omit<TextProps, 'children' | 'style'> {
  icon: KVIconList;
  size?: number;
  color?: string;
  /** May contain animated values if `animated` is set. */
  style?: StyleProp<TextStyle> | Animated.WithAnimatedValue<StyleProp<TextStyle>>;
  /** An animated icon isn't pressable. */
  animated?: boolean;
}

/** An icon that screen readers skip and that ignores the phone's text size. */
export default function SharedIcon({
  icon,
  size = 30,
  color = colors.darkBlack,
  style,
  testID = `shared-icon-${icon}`,
  animated = false,
  onPress,
  ...others
}: SharedIconProps) {
  const Glyph = animated ? Animated.Text : Text;
  return (
    <Glyph
      testID={testID}
      allowFontScaling={false}
      aria-hidden
      onPress={animated ? undefined : onPress}
      {...others}
      style={[getLook({ color, size }), style as TextStyle]}
    >
      {String.fromCharCode(icon)}
    </Glyph>
  );
}

const getLook = createVariants<TextStyle, { color: string; size: number }>(({ color, size }) => ({
  fontFamily: ICON_FONT,
  backgroundColor: colors.transparent,
  color,
  fontSize: size,
  width: size,
  height: size,
}));
