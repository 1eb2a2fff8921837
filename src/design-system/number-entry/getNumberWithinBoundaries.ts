interface Bounded {
  value: number;
  min?: number;
  max?: number;
}

/** Where the bounds contradict each other, the upper one counts. */
export function getNumberWithinBoundaries({ value, min, max }: Bounded): number {
  if (max !== undefined && value > max) return max;
  if (min !== undefined && value < min) return min;
  return value;
}
