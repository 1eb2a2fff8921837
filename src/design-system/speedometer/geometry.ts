export interface Point {
  x: number;
  y: number;
}

export interface Radii {
  r1: number;
  r2: number;
}

interface Box {
  x: number;
  y: number;
  w: number;
  h: number;
  /** Thickness of the arch. */
  t: number;
}

/** Angles are in radians, from the positive x axis, with y growing downwards. */
export const getAngle = (x1: number, y1: number, x2: number, y2: number) => Math.atan2(y2 - y1, x2 - x1);

export const getDistance = (x1: number, y1: number, x2: number, y2: number) => Math.hypot(x2 - x1, y2 - y1);

export const getPointAt = (cx: number, cy: number, angle: number, r: number): Point => ({
  x: cx + r * Math.cos(angle),
  y: cy + r * Math.sin(angle),
});

/** The control point of the quadratic curve from a to b that touches the circle at `angle`, halfway between them. */
export function getPerpendicularCurvePoint(
  r: number,
  center: Point,
  a: Point,
  b: Point,
  angle: number,
): Point {
  const middle = getPointAt(center.x, center.y, angle, r);
  const half = getDistance(a.x, a.y, b.x, b.y) / 2;
  const chord = getPointAt(a.x, a.y, getAngle(a.x, a.y, b.x, b.y), half);
  const height = getDistance(chord.x, chord.y, middle.x, middle.y);
  return getPointAt(center.x, center.y, angle, r + height);
}

const pair = ({ x, y }: Point) => `${x} ${y}`;

/** The part of a ring between two fractions of the half turn. */
export function getCurvedSegment(
  { r1, r2 }: Radii,
  center: Point,
  from: number,
  to: number,
  offset = 0,
): string {
  const toAngle = (fraction: number) => fraction * Math.PI - offset;
  const [start, middle, end] = [toAngle(from), toAngle(from + (to - from) / 2), toAngle(to)];
  const pointAt = (angle: number, r: number) => getPointAt(center.x, center.y, angle, r);
  const [a, b, d, e] = [pointAt(start, r1), pointAt(end, r1), pointAt(end, r2), pointAt(start, r2)];
  const inner = getPerpendicularCurvePoint(r1, center, a, b, middle);
  const outer = getPerpendicularCurvePoint(r2, center, e, d, middle);
  return `M ${pair(a)} Q ${pair(inner)} ${pair(b)} L ${pair(d)} Q ${pair(outer)} ${pair(e)} L ${pair(a)} Z`;
}

/** A thick half arch that fills its box. */
export function get180DegArcPath({ x, y, w, h, t }: Box): string {
  const bottom = y + h;
  const outer = y - 0.34 * h;
  const inner = y + t - 0.34 * t;
  return [
    `M ${x} ${bottom}`,
    `C ${x} ${outer} ${x + w} ${outer} ${x + w} ${bottom}`,
    `L ${x + w - t} ${bottom}`,
    `C ${x + w - t} ${inner} ${x + t} ${inner} ${x + t} ${bottom}`,
    'Z',
  ].join(' ');
}
