import type { AccessibilityProps } from 'react-native';

/**
 * react-native-web ignores `accessibilityState`, `accessibilityValue` and what hides an element. This says them as
 * `aria-*`, which a phone and a browser both understand. What the caller wrote as `aria-*` stays.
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
