/*
 * Checks which codes count as inside the active area. In this view of 400 by 800, the area reaches
 * from 20 to 380 across and from 240 to 400 down.
 */
import { isInActiveArea } from './activeArea';

const view = { width: 400, height: 800 };

// The code at 210 ends at 250, so it reaches 10 into the area.
test.each([
  ['in the frame is read', 100, 300, 40, true],
  ['that only overlaps the frame is read', 100, 210, 40, true],
  ['on the shelf above is ignored', 100, 100, 40, false],
  ['on the shelf below is ignored', 100, 500, 40, false],
  ['whose position is unknown is read', 0, 0, 0, true],
])('a code %s', (_, x, y, height, isRead) => {
  expect(isInActiveArea({ origin: { x, y }, size: { width: 200, height } }, view)).toBe(isRead);
});
