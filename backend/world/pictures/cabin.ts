/*
 * Draws accessories for the inside of a car as SVG strings, with the brand's colours from `paint`
 * on fixed greys. Each function joins the results of the drawing helpers from back to front, so
 * moving a term changes what is hidden. Groups that are tilted keep their parts together, while
 * anything outside the group stays upright.
 */
import {
  around,
  brandName,
  circle,
  oval,
  rect,
  ring,
  rubber,
  shadow,
  shape,
  steel,
  stroke,
  times,
  rotate,
  type Paint,
} from './draw';

export const floorMat = (paint: Paint) => {
  const outline =
    'M46 26Q48 18 58 18H138Q148 18 150 28L164 150Q166 176 146 178H60Q44 178 44 162L42 112L28 104Q22 98 26 88Z';
  // The inner copy is scaled around 100, 100, because 9 + 0.91 × 100 = 100, so an even-looking
  // dark border remains. The ribs widen with the mat: the first runs from 62 to 136 at y 44, the
  // seventh from 56 to 148 at y 134.
  return (
    shadow(186, 62) +
    shape(outline, rubber.deep) +
    `<g transform="translate(9 9) scale(.91)">${shape(outline, rubber.main)}</g>` +
    times(7, (index) => stroke(`M${62 - index} ${44 + index * 15}H${136 + index * 2}`, rubber.pale, 5)) +
    rect(78, 148, 48, 18, paint.main, 3) +
    brandName(paint, 102, 162, 42, paint.accent, 13)
  );
};

/**
 * The cushion comes after the backrest and covers its lower edge. The three seams grow by 2 on
 * both sides, from 71 to 129 down to 67 to 133, to follow the slanted back.
 */
export const seatCover = (paint: Paint) =>
  shadow(188, 60) +
  rect(76, 10, 48, 32, paint.deep, 12) +
  rect(80, 12, 40, 24, paint.main, 10) +
  rect(86, 40, 5, 10, steel.deep) +
  rect(109, 40, 5, 10, steel.deep) +
  shape('M58 58Q62 46 78 46H122Q138 46 142 58L150 138H50Z', paint.deep) +
  shape('M70 58Q72 52 80 52H120Q128 52 130 58L136 132H64Z', paint.main) +
  times(3, (index) => stroke(`M${71 - index * 2} ${74 + index * 20}H${129 + index * 2}`, paint.deep, 3)) +
  shape('M42 134Q46 126 58 126H142Q154 126 158 134L164 168Q164 184 148 184H52Q36 184 36 168Z', paint.deep) +
  shape('M58 136H142L148 166Q148 174 140 174H60Q52 174 52 166Z', paint.main) +
  stroke('M100 138V172', paint.deep, 3) +
  stroke('M62 62Q64 54 76 50', paint.pale, 4);

/**
 * The stitches are a raw element because `ring` can't draw dashes. The four marks start at 45
 * degrees, which keeps them clear of the spokes.
 */
export const steeringWheelCover = (paint: Paint) =>
  shadow(188, 50) +
  stroke('M38 104H162M100 104V164', steel.pale, 18) +
  circle(100, 106, 26, steel.pale) +
  ring(100, 100, 70, rubber.deep, 24) +
  ring(99, 99, 70, paint.main, 19) +
  ring(97, 97, 74, paint.pale, 4) +
  `<circle cx="99" cy="99" r="64" fill="none" stroke="${paint.accent}" stroke-width="2.5" stroke-dasharray="5 5"/>` +
  around(4, 99, 99, stroke('M99 20V38', paint.deep, 3), 45);

/**
 * The stand is outside the rotation, so only the phone and its holder tilt. The phone is painted
 * after the crossbar and hides its middle.
 */
export const phoneMount = (paint: Paint) =>
  shadow(188, 40) +
  rect(92, 120, 16, 44, rubber.main) +
  circle(100, 130, 13, rubber.pale) +
  oval(100, 178, 42, 10, rubber.deep) +
  oval(100, 173, 42, 10, rubber.main) +
  rotate(
    6,
    rect(36, 58, 128, 20, rubber.main, 6) +
      rect(32, 48, 16, 44, paint.main, 5) +
      rect(152, 48, 16, 44, paint.main, 5) +
      rect(54, 6, 92, 128, rubber.deep, 12) +
      rect(59, 12, 82, 116, '#D7E6F2', 8) +
      shape('M59 100L84 84L104 96L141 66V120Q141 128 133 128H67Q59 128 59 120Z', '#A9D3A5') +
      stroke('M72 118Q84 74 104 82T126 36', paint.main, 6) +
      circle(126, 34, 8, '#D8394F'),
  );

/**
 * Without a shadow, since it hangs. The loop isn't rotated with the disc, but the tilt moves the
 * hole by less than 4 units, so the two still meet.
 */
export const airFreshener = (paint: Paint) =>
  stroke('M100 64C70 40 84 6 102 8S128 40 100 64', steel.deep, 3) +
  rotate(
    -6,
    circle(104, 122, 60, paint.deep) +
      circle(100, 118, 60, paint.main) +
      circle(100, 66, 5, '#FFFFFF') +
      shape('M70 146Q62 90 134 84Q136 150 84 150Q96 124 114 108Q88 122 78 152Z', paint.accent) +
      brandName(paint, 100, 168, 56, paint.accent, 13),
  );
