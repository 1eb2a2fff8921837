import { useState } from 'react';

interface ControlledValue<T> {
  defaultValue?: T | null;
  value?: T;
  onValueChange?: (value: T) => void;
}

/**
 * A value that belongs to the owner when the owner passes one (null counts), and else to the component itself.
 * Gives the value to show and what to call with the next one.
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
