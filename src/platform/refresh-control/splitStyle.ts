import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';

/** Places an element among its neighbours: everything else belongs to its inside. */
const placing =
  /^(margin|flex(Grow|Shrink|Basis)?$|alignSelf|(min|max)?(width|height)$|position|top|left|right|bottom|inset|zIndex|display)/i;

/** Shares out the style of an element between a new frame around it and what remains its own. */
export function splitStyle(style: StyleProp<ViewStyle>) {
  const entries = Object.entries(StyleSheet.flatten(style) ?? {});
  return {
    outside: Object.fromEntries(entries.filter(([name]) => placing.test(name))) as ViewStyle,
    inside: Object.fromEntries(entries.filter(([name]) => !placing.test(name))) as ViewStyle,
  };
}
