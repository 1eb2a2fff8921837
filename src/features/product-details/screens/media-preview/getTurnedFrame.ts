/**
 * The index of the picture after a drag. The width of the screen is half a turn, and a drag to the left turns forward.
 */
export function getTurnedFrame(travel: number, width: number, count: number, from: number): number {
  const turned = Math.round(-(travel / 2 / width) * count) + from;
  return ((turned % count) + count) % count;
}
