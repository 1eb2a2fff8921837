/*
 * Breaks `rules-of-hooks`, because the hook runs only on some renders.
 */
import { useState } from 'react';

export function useSometimes(on: boolean) {
  if (on) useState(0);
}
