import { type StyleProp, StyleSheet, type TextStyle, type ViewStyle } from 'react-native';

/**
 * One flat style for each combination of props, made once. A browser compiles it to classes, which takes a fraction of
 * the time that a new style at each draw does. They stay for good: no prop may be something measured.
 */
export function createVariants<Style extends ViewStyle | TextStyle, Props extends object>(
  make: (props: Props) => StyleProp<Style>,
) {
  const looks = new Map<string, Style>();
  return (props: Props): Style => {
    const key = Object.values(props).join('|');
    const known = looks.get(key);
    if (known) return known;
    const { look } = StyleSheet.create({ look: StyleSheet.flatten(make(props)) as Style });
    looks.set(key, look);
    return look;
  };
}

/** Where a browser would make something else than a phone of classes with a style at hand over them. */
const needsFlattening = ([name, value]: [string, unknown]) =>
  value === undefined || /^(padding|margin|borderWidth)(Horizontal|Vertical)?$/.test(name);

/** Puts the caller's style over a component's own. */
export function mergeStyles<Style extends ViewStyle | TextStyle>(
  own: StyleProp<Style>,
  style: StyleProp<Style>,
): StyleProp<Style> {
  if (!style) return own;
  const both: StyleProp<Style> = [own, style];
  return Object.entries(StyleSheet.flatten(style)).some(needsFlattening)
    ? (StyleSheet.flatten(both) as Style)
    : both;
}
