/**
 * The index of the picture after a drag. The width of the screen is half a turn, and a drag to the left turns forward.
 */
export function getTurnedFrame(travel: number, width: number, count: number, from: number): number {
  const frame = Math.round(-(travel / 2 / width) * count) + from;
  return ((frame % count) + count) % count;
}
