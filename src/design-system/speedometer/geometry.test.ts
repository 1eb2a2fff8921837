/*
 * Checks the path geometry of the gauge against numbers worked out for a circle around (150, 150).
 */
import { get180DegArcPath, getCurvedSegment, getPerpendicularCurvePoint } from './geometry';

const center = { x: 150, y: 150 };

it('bends a curve so that its middle lies on the circle', () => {
  const a = { x: 50, y: 150 };
  const b = { x: 150, y: 50 };
  const angle = (-3 / 4) * Math.PI;
  // The control point lies at about (58.579, 58.579), beyond the circle, because a quadratic curve
  // goes only halfway from its chord to its control point.
  const control = getPerpendicularCurvePoint(100, center, a, b, angle);
  // The middle of a quadratic curve.
  const middle = { x: a.x / 4 + control.x / 2 + b.x / 4, y: a.y / 4 + control.y / 2 + b.y / 4 };
  expect(Math.hypot(middle.x - center.x, middle.y - center.y)).toBeCloseTo(100);
});

it('draws a segment of a ring, and the arch behind all segments', () => {
  // Rounds every number in a path to three decimals, and converts it back to a number to drop
  // trailing zeros.
  const round = (path: string) =>
    path.replace(/[\d.-]+/g, (number) => String(Number(Number(number).toFixed(3))));
  // With an offset of π, the fractions 0 to 0.5 run from the left end to the top.
  expect(round(getCurvedSegment({ r1: 80, r2: 100 }, center, 0, 0.5, Math.PI))).toBe(
    'M 70 150 Q 76.863 76.863 150 70 L 150 50 Q 58.579 58.579 50 150 L 70 150 Z',
  );
  // This is the box that the gauge computes for its own arch.
  expect(round(get180DegArcPath({ x: 22.5, y: 22.5, w: 255, h: 127.5, t: 61.2 }))).toBe(
    'M 22.5 150 C 22.5 -20.85 277.5 -20.85 277.5 150 L 216.3 150 C 216.3 62.892 83.7 62.892 83.7 150 Z',
  );
});
