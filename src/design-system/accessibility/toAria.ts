import type { AccessibilityProps } from 'react-native';

/**
 * Converts `accessibilityState`, `accessibilityValue` and the props that hide an element to `aria-*`, as
 * react-native-web ignores them. The caller's own `aria-*` props take precedence.
 */
export function toAria<Attributes extends AccessibilityProps>(attributes: Attributes): Attributes {
  const { accessibilityState: state, accessibilityValue: value } = attributes;
  const hidden =
    attributes.accessibilityElementsHidden ||
    attributes.importantForAccessibility === 'no-hide-descendants' ||
    undefined;
  if (!state && !value && !hidden) return attributes;
  return {
    'aria-busy': state?.busy,
    'aria-checked': state?.checked,
    'aria-disabled': state?.disabled,
    'aria-expanded': state?.expanded,
    'aria-selected': state?.selected,
    'aria-valuemin': value?.min,
    'aria-valuemax': value?.max,
    'aria-valuenow': value?.now,
    'aria-valuetext': value?.text,
    'aria-hidden': hidden,
    ...attributes,
  };
}
