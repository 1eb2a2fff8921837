/** Where codes are looked for, as parts of what the customer sees: on shelves the next code is near. */
export const activeArea = { left: 0.05, top: 0.3, width: 0.9, height: 0.2 };

interface Box {
  origin: { x: number; y: number };
  size: { width: number; height: number };
}

/** Whether a code reaches into it. The phone can't always say where a code is: then it counts. */
export function isInActiveArea({ origin, size }: Box, view?: Box['size'] | null): boolean {
  if (!view || !size.height) return true;
  const { left, top, width, height } = activeArea;
  const isBeside = origin.x + size.width < view.width * left || origin.x > view.width * (left + width);
  const isAboveOrBelow =
    origin.y + size.height < view.height * top || origin.y > view.height * (top + height);
  return !isBeside && !isAboveOrBelow;
}
