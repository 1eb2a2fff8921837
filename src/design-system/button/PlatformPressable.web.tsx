import { type Insets, View } from 'react-native';
import { toAria } from '../accessibility/toAria';
import { type PlatformPressableProps, PressSurface } from './PressSurface';

/** react-native-web ignores `hitSlop`, so a view inside enlarges the touch area. */
export function PlatformPressable({ style, attributes, children, ...surface }: PlatformPressableProps) {
  const hitSlop = attributes?.hitSlop;

  // Browsers allow a value only for ranges. For other roles they read the text inside.
  const withoutValue = { accessibilityValue: undefined, 'aria-valuetext': undefined };

  return (
    <PressSurface
      {...surface}
      style={style}
      attributes={Object.assign(toAria({ ...attributes }), withoutValue)}
    >
      {hitSlop != null && <View style={touchArea(hitSlop)} />}
      {children}
    </PressSurface>
  );
}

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
