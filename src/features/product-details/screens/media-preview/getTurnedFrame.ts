/** The picture to show after a drag: the width of the screen is half a turn, and to the left is forward. */
export function getTurnedFrame(travel: number, width: number, count: number, from: number): number {
  const turned = Math.round(-(travel / 2 / width) * count) + from;
  return ((turned % count) + count) % count;
}
