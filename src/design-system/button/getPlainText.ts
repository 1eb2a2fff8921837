import { Children, type ReactNode } from 'react';

/** What a label reads: "" for none, nothing when it holds elements. */
export function getPlainText(label: ReactNode) {
  const parts = Children.toArray(label);
  return parts.every((part) => typeof part !== 'object') ? parts.join('') : undefined;
}
