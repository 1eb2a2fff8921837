/** The part of the visible picture in which codes are read. On a shelf, the next code is close. */
export const activeArea = { left: 0.05, top: 0.3, width: 0.9, height: 0.2 };

interface Box {
  origin: { x: number; y: number };
  size: { width: number; height: number };
}

/** Whether a code overlaps the active area. True when the phone doesn't report the code's position. */
export function isInActiveArea({ origin, size }: Box, view?: Box['size'] | null): boolean {
  if (!view || !size.height) return true;
  const { left, top, width, height } = activeArea;
  const isBeside = origin.x + size.width < view.width * left || origin.x > view.width * (left + width);
  const isAboveOrBelow =
    origin.y + size.height < view.height * top || origin.y > view.height * (top + height);
  return !isBeside && !isAboveOrBelow;
}
