import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';

/** Styles that position an element among its siblings. */
const positionStyles =
  /^(margin|flex(Grow|Shrink|Basis)?$|alignSelf|(min|max)?(width|height)$|position|top|left|right|bottom|inset|zIndex|display)/i;

/** Splits the style of an element between a new frame around it and the element itself. */
export function splitStyle(style: StyleProp<ViewStyle>) {
  const entries = Object.entries(StyleSheet.flatten(style) ?? {});
  return {
    outside: Object.fromEntries(entries.filter(([name]) => positionStyles.test(name))) as ViewStyle,
    inside: Object.fromEntries(entries.filter(([name]) => !positionStyles.test(name))) as ViewStyle,
  };
}
