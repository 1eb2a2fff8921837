import { Children, type ReactNode } from 'react';

/** The text of a label: "" without a label, undefined when it contains elements. */
export function getPlainText(label: ReactNode) {
  const parts = Children.toArray(label);
  return parts.every((part) => typeof part !== 'object') ? parts.join('') : undefined;
}
