/*
 * Turns an elevation into shadow styles, from a small table or else a formula.
 */
import type { ViewStyle } from 'react-native';

/**
 * The formula would give 1 a height of 0, so no offset at all.
 */
const offsets: Record<number, { height: number; radius: number }> = {
  1: { height: 0.25, radius: 0.75 },
  2: { height: 0.75, radius: 1.5 },
};

export function createShadow(elevation: number): ViewStyle {
  if (elevation === 0) return {};
  const { height, radius } = offsets[elevation] ?? { height: elevation - 1, radius: elevation };
  return {
    elevation,
    shadowColor: '#000',
    shadowOffset: { width: 0, height },
    shadowOpacity: 0.24,
    shadowRadius: radius,
  };
}
