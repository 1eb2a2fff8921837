/*
 * Draws brake parts as strings of SVG elements, around a centre at 100, 100. The order of the
 * joined strings is the order of painting, so a dark edge has to come before the face that lies on
 * it. Nothing is stored: the same `paint` gives the same markup.
 */
import {
  around,
  brandName,
  circle,
  move,
  rect,
  ring,
  rubber,
  shadow,
  shape,
  steel,
  stroke,
  type Paint,
} from './draw';

const padPath =
  'M21 45Q80 14 139 45Q143 47 142 52L133 98Q132 103 127 101Q80 84 33 101Q28 103 27 98L18 52Q17 47 21 45Z';

/** Two pads: one from the back with the brand, one from the side that touches the rotor. */
export const brakePads = (paint: Paint) => {
  const plate =
    rect(4, 54, 26, 19, steel.deep, 4) + rect(130, 54, 26, 19, steel.deep, 4) + shape(padPath, steel.deep);
  const back =
    plate +
    shape('M27 49Q80 22 133 49L125 94Q80 78 35 94Z', paint.main) +
    shape('M27 49Q80 22 133 49L131 56Q80 30 29 56Z', paint.pale) +
    brandName(paint, 80, 71, 82, paint.accent, 22) +
    circle(44, 82, 4, steel.pale) +
    circle(116, 82, 4, steel.pale);
  const lining = (from: number, to: number, x: number) =>
    shape(`M${from} 50Q${x} 35 ${to} 36L${to} 82Q${x} 82 ${from + 8} 92Z`, rubber.main) +
    shape(`M${from} 50Q${x} 35 ${to} 36V44Q${x} 43 ${from + 1} 58Z`, rubber.pale);
  // The mirror turns x into 160 - x, because the plate is symmetrical around 80. The lining at 30
  // to 76 gets a twin at 84 to 130, with a groove of 8 between them.
  const front =
    plate + lining(30, 76, 52) + `<g transform="matrix(-1 0 0 1 160 0)">${lining(30, 76, 52)}</g>`;
  return shadow(188, 80) + move(4, -20, back, 1.16) + move(14, 67, front, 1.16);
};

/**
 * The dark disc lies 6 further right and 4 lower than the bright one, which shows as the thickness
 * of the rim. The centre hole is white paint, not a gap.
 */
export const brakeRotor = (paint: Paint) =>
  shadow(186, 66) +
  circle(104, 102, 82, steel.dark) +
  circle(98, 98, 82, steel.main) +
  ring(98, 98, 74, steel.pale, 10) +
  ring(98, 98, 58, '#CDD2D7', 14) +
  around(12, 98, 98, stroke('M98 30Q103 42 98 54', steel.deep, 3)) +
  circle(101, 101, 43, steel.dark) +
  circle(98, 98, 42, paint.deep) +
  circle(98, 98, 37, steel.main) +
  around(5, 98, 98, circle(98, 72, 5, rubber.deep)) +
  circle(98, 98, 14, rubber.deep) +
  circle(101, 101, 12, '#FFFFFF');

export const brakeCaliper = (paint: Paint) => {
  const arc = (radius: number) => {
    // 0.34² + 0.94² is almost 1, so both ends lie on the circle around 112, 102. Radius 66 gives x
    // 89.56 and y 39.96 to 164.04, and the arc bulges to the left.
    const [x, height] = [112 - radius * 0.34, radius * 0.94];
    return `M${x} ${102 - height}A${radius} ${radius} 0 0 0 ${x} ${102 + height}`;
  };
  // The stroke width is the thickness: radius 66 with width 54 covers radii 39 to 93, and the
  // lighter 68 with 46 covers 45 to 91, which leaves a dark edge on both sides.
  const body = (radius: number, colour: string, width: number) =>
    `<path d="${arc(radius)}" fill="none" stroke="${colour}" stroke-width="${width}"/>`;
  return (
    shadow(188, 60) +
    circle(112, 102, 74, steel.main) +
    ring(112, 102, 66, steel.pale, 8) +
    circle(112, 102, 34, steel.deep) +
    circle(112, 102, 28, steel.pale) +
    around(5, 112, 102, circle(112, 84, 4, rubber.deep)) +
    circle(112, 102, 8, '#FFFFFF') +
    body(66, paint.deep, 54) +
    body(68, paint.main, 46) +
    body(85, paint.pale, 6) +
    `<g transform="rotate(-90 44 102)">${brandName(paint, 44, 109, 96, paint.accent, 22)}</g>` +
    circle(92, 34, 8, steel.main) +
    circle(92, 34, 4, rubber.deep) +
    circle(92, 170, 8, steel.main) +
    circle(92, 170, 4, rubber.deep) +
    rect(52, 16, 9, 22, steel.deep, 2)
  );
};
