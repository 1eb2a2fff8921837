import { useState } from 'react';

interface ControlledValue<T> {
  defaultValue?: T | null;
  value?: T;
  onValueChange?: (value: T) => void;
}

/**
 * Supports controlled and uncontrolled components. The value is controlled when `value` is set, also to null. Returns
 * the value to show and its setter.
 */
export function useControlledValue<T>(
  { defaultValue, value, onValueChange }: ControlledValue<T>,
  fallback: T,
): [T, (next: T) => void] {
  const controlled = value !== undefined;
  const [internal, setInternal] = useState<T>(controlled ? value : (defaultValue ?? fallback));

  const handleChange = (next: T) => {
    onValueChange?.(next);
    if (!controlled) setInternal(next);
  };

  return [controlled ? value : internal, handleChange];
}
