/*
 * Wraps React Native's `Switch` with the theme's colours and a value that either the caller or the
 * toggle itself holds. `useControlledValue` supplies the value and the change handler, and the
 * colours and the accessibility state are then derived from that value at each render.
 */
import { type StyleProp, Switch, type SwitchProps, type ViewStyle } from 'react-native';
import { useControlledValue } from '../controlled-value/useControlledValue';
import { staticPalette } from '../theme/palettes';
import { createStyles, useStyles } from '../theme/styles';
import { useTheme } from '../theme/ThemeProvider';
import { touchArea } from './touchArea';

/** Multiplies the opacity of a colour such as "rgba(…, opacity)". */
const scaleOpacity = (color: string, factor: number) =>
  color.replace(/[\d.]+(?=\)$)/, (opacity) => String(Number(opacity) * factor));

interface ToggleProps {
  value?: boolean;
  defaultValue?: boolean | null;
  onValueChange?: (value: boolean) => void;
  disabled?: boolean;
  style?: StyleProp<ViewStyle>;
  attributes?: Omit<SwitchProps, 'disabled' | 'onChange' | 'onValueChange' | 'style' | 'value'>;
}

export function Toggle({
  value: ownValue,
  defaultValue,
  onValueChange,
  disabled = false,
  style,
  attributes = {},
}: ToggleProps) {
  const styles = useStyles(sheet);
  const { theme } = useTheme();
  const [value, handleChange] = useControlledValue({ defaultValue, value: ownValue, onValueChange }, false);

  const accent = theme['color-accent'];
  // The thumb is white in both modes while off. While on, the track is a weaker accent: in dark
  // mode, "rgba(243, 127, 0, 1)" becomes "rgba(243, 127, 0, 0.62)".
  const colors = {
    thumbColor: value ? accent : staticPalette['gray-50-static'],
    // The colour of the thumb in a browser while the switch is on.
    activeThumbColor: accent,
    trackColor: { true: scaleOpacity(accent, 1 - theme['opacity-disabled']), false: theme['color-400'] },
  };

  // The order of the props matters. `attributes` comes early, so it can replace the test ID but
  // not the colours, the value or the disabled state. `style` comes last in its list, so the
  // caller's style wins.
  return (
    <Switch
      testID="qz-toggle"
      {...attributes}
      {...colors}
      {...touchArea}
      accessible
      // The phone's switch ignores `aria-*`. The browser's switch has its role and state by default.
      accessibilityLabel={attributes['aria-label'] ?? attributes.accessibilityLabel}
      accessibilityState={{ ...attributes.accessibilityState, checked: value, disabled }}
      value={value}
      onValueChange={disabled ? undefined : handleChange}
      disabled={disabled}
      style={[styles.root, disabled && styles['--disabled'], style]}
    />
  );
}

/**
 * Declared below the component, which is fine as it is only read during a render, after the module
 * has run.
 */
const sheet = createStyles((theme) => ({
  root: { alignSelf: 'flex-start' },
  '--disabled': { opacity: theme['opacity-disabled'] },
}));
