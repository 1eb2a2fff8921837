import type { KeyboardEvent } from 'react';
import { type Insets, View } from 'react-native';
import { toAria } from '../accessibility/toAria';
import { createStyles, useStyles } from '../theme/styles';
import { type PlatformPressableProps, PressSurface } from './PressSurface';

/** react-native-web presses with Space only what is a button, and knows neither hit slop nor a ring in our colour. */
export function PlatformPressable({ style, attributes, children, ...surface }: PlatformPressableProps) {
  const styles = useStyles(sheet);
  const { onPress, disabled } = surface;
  const { hitSlop, accessibilityRole = 'button', role = accessibilityRole } = attributes ?? {};

  const onKeyDown = (event: KeyboardEvent) => {
    if (event.key !== ' ' || role === 'button' || role === 'link') return;
    event.preventDefault();
    if (!disabled && !event.repeat) onPress?.();
  };

  // Browsers allow a value only for ranges, and read the text inside.
  const withoutValue = { accessibilityValue: undefined, 'aria-valuetext': undefined };

  return (
    <PressSurface
      {...surface}
      style={[styles.ring, style]}
      attributes={Object.assign({ onKeyDown }, toAria({ ...attributes }), withoutValue)}
    >
      {hitSlop != null && <View style={touchArea(hitSlop)} />}
      {children}
    </PressSurface>
  );
}

const sheet = createStyles((theme) => ({
  // Without a style of line, the browser draws it only while the keyboard is used.
  ring: { outlineColor: theme['color-focus'], outlineOffset: 2, outlineWidth: 2 },
}));

function touchArea(hitSlop: Insets | number) {
  const {
    top = 0,
    right = 0,
    bottom = 0,
    left = 0,
  } = typeof hitSlop === 'number'
    ? { top: hitSlop, right: hitSlop, bottom: hitSlop, left: hitSlop }
    : hitSlop;
  return { position: 'absolute', top: -top, right: -right, bottom: -bottom, left: -left } as const;
}
