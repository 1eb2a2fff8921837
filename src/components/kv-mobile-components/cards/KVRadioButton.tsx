import {
  type StyleProp,
  StyleSheet,
  TouchableOpacity,
  type TouchableOpacityProps,
  View,
  type ViewStyle,
} from 'react-native';
import { toAria } from '@/design-system/accessibility/toAria';
import { colors } from '../colors/colors';

interface KVRadioButtonProps extends Omit<TouchableOpacityProps, 'onPress' | 'style'> {
  active?: boolean;
  /** Called with the opposite of `active`. */
  onPress?: (active: boolean) => void;
  disabled?: boolean;
  /** Style of the circle. */
  style?: StyleProp<ViewStyle>;
  /** Style of the dot. */
  activeStyle?: StyleProp<ViewStyle>;
  /** Style of the touchable around the circle. */
  touchableAreaStyle?: StyleProp<ViewStyle>;
  /** Style of the whole component. */
  topContainerStyle?: StyleProp<ViewStyle>;
}

export const KVRadioButton = ({
  active = false,
  onPress,
  disabled = false,
  style,
  activeStyle,
  touchableAreaStyle,
  topContainerStyle,
  ...others
}: KVRadioButtonProps) => (
  <TouchableOpacity
    testID="radioTouchableArea"
    accessibilityRole="radio"
    aria-checked={active}
    disabled={disabled}
    onPress={() => onPress?.(!active)}
    style={topContainerStyle}
    {...toAria(others)}
  >
    <View style={touchableAreaStyle}>
      <View style={[styles.circle, disabled && styles.disabledCircle, style]}>
        <View style={[styles.inside, disabled && styles.disabledInside]}>
          {active && <View style={[styles.dot, activeStyle]} />}
        </View>
      </View>
    </View>
  </TouchableOpacity>
);

const styles = StyleSheet.create({
  circle: { width: 18, height: 18, borderWidth: 2, borderRadius: 9, borderColor: colors.black },
  disabledCircle: { borderColor: colors.gray8 },
  inside: { width: 14, height: 14, padding: 2, borderRadius: 7, backgroundColor: colors.white },
  disabledInside: { backgroundColor: colors.transparent },
  // Drawn as a border: browsers remove backgrounds in forced-colors mode.
  dot: { borderWidth: 5, borderRadius: 5, borderColor: colors.black },
});
