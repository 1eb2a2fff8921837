import { type StyleProp, StyleSheet, type TextStyle, type ViewStyle } from 'react-native';

/**
 * Creates one flat style for each combination of props, and caches it. A browser compiles it to classes, which is much
 * faster than a new style at each render. The cache is never cleared, so no prop may be a measured value.
 */
export function createVariants<Style extends ViewStyle | TextStyle, Props extends object>(
  createStyle: (props: Props) => StyleProp<Style>,
) {
  const cache = new Map<string, Style>();
  return (props: Props): Style => {
    const key = Object.values(props).join('|');
    const cached = cache.get(key);
    if (cached) return cached;
    const { style } = StyleSheet.create({ style: StyleSheet.flatten(createStyle(props)) as Style });
    cache.set(key, style);
    return style;
  };
}

/** Whether a browser would combine this style with the cached classes differently than a phone does. */
const needsFlattening = ([name, value]: [string, unknown]) =>
  value === undefined || /^(padding|margin|borderWidth)(Horizontal|Vertical)?$/.test(name);

/** Applies the caller's style over a component's own. */
export function mergeStyles<Style extends ViewStyle | TextStyle>(
  own: StyleProp<Style>,
  style: StyleProp<Style>,
): StyleProp<Style> {
  if (!style) return own;
  const merged: StyleProp<Style> = [own, style];
  return Object.entries(StyleSheet.flatten(style)).some(needsFlattening)
    ? (StyleSheet.flatten(merged) as Style)
    : merged;
}
