/*
 * Checks `getTurnedFrame` with 8 pictures on a screen 400 points wide, including the step back
 * from the first to the last.
 */
import { getTurnedFrame } from './getTurnedFrame';

test.each([
  ['one screen to the left is half a turn', -400, 0, 4],
  ['a drag continues from the last picture', -200, 4, 6],
  ['a drag to the right turns back', 100, 6, 5],
  ['the last picture comes before the first', 100, 0, 7],
])('%s', (_, travel, from, frame) => {
  expect(getTurnedFrame(travel, 400, 8, from)).toBe(frame);
});
