/*
 * Draws suspension, drive and towing parts as SVG strings. Depth comes from pairs: a dark form
 * first, then a lighter one that is a little higher or narrower, so that a dark edge stays
 * visible. Repeated details such as coils, studs and threads are calculated from an index or an
 * angle. Parts that occur twice in a picture come from a small helper that is called again or
 * mirrored.
 */
import {
  around,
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

/**
 * The coils climb from the bottom in steps of 13, with their left ends at y 104 down to 39 and
 * their right ends 8 higher. The dark strokes are 10 wide and the bright ones 7, so about 3 units
 * stay open between two turns and show the rod.
 */
export const strut = (paint: Paint) =>
  shadow(190, 34) +
  rotate(
    12,
    rect(82, 108, 36, 70, rubber.main, 6) +
      rect(86, 112, 8, 62, rubber.pale, 4) +
      rect(74, 166, 52, 24, steel.deep, 4) +
      circle(86, 178, 4, rubber.deep) +
      circle(114, 178, 4, rubber.deep) +
      rect(92, 30, 16, 84, steel.pale) +
      oval(100, 116, 44, 10, steel.deep) +
      times(6, (index) =>
        stroke(`M62 ${104 - index * 13}Q100 ${116 - index * 13} 138 ${96 - index * 13}`, paint.deep, 10),
      ) +
      times(6, (index) =>
        stroke(`M62 ${102 - index * 13}Q100 ${114 - index * 13} 138 ${94 - index * 13}`, paint.main, 7),
      ) +
      oval(100, 26, 42, 11, rubber.main) +
      oval(100, 22, 42, 10, steel.main) +
      rect(94, 6, 12, 16, steel.deep, 2) +
      [70, 130].map((x) => rect(x - 3, 8, 6, 14, steel.dark, 1)).join(''),
  );

/**
 * The outline is painted twice, the bright copy a few units higher, which gives the arm its
 * thickness. The bushings come later, to cover the ends of both arms. The four thread lines at y
 * 164, 169, 174 and 179 lie on the stud, which reaches down to 186.
 */
export const controlArm = (paint: Paint) =>
  shadow(178, 74) +
  shape(
    'M28 44Q44 30 62 42L108 118L150 36Q166 24 180 40Q186 52 176 62L128 158Q112 176 92 162L26 70Q18 56 28 44Z',
    rubber.deep,
  ) +
  shape(
    'M30 40Q46 26 62 38L108 112L150 32Q166 20 180 36Q186 48 176 58L128 152Q112 170 92 156L28 66Q20 52 30 40Z',
    paint.main,
  ) +
  stroke('M44 56L104 138', paint.pale, 7) +
  stroke('M164 50L120 134', paint.deep, 7) +
  [
    [46, 52],
    [164, 44],
  ]
    .map(
      ([x, y]) =>
        circle(x!, y!, 20, steel.main) + circle(x!, y!, 14, rubber.main) + circle(x!, y!, 6, '#FFFFFF'),
    )
    .join('') +
  circle(110, 146, 17, steel.main) +
  circle(110, 146, 12, rubber.main) +
  rect(104, 146, 12, 40, steel.deep, 3) +
  times(4, (index) => rect(102, 164 + index * 5, 16, 2.4, steel.dark));

/**
 * The cable comes first, so that the hub hides where it begins. Groups of five turn by 72 degrees
 * around 96, 94, which keeps each stud on its lobe; the dark lobes use a centre 2 further right
 * and lower for the edge. The 16 teeth reach from radius 20 to 13, exactly from the rim of the
 * dark circle to the white hole.
 */
export const wheelHub = (paint: Paint) =>
  stroke('M148 128C186 140 190 168 164 182', rubber.main, 6) +
  rect(142, 172, 26, 18, paint.main, 3) +
  circle(106, 104, 62, steel.dark) +
  around(5, 98, 96, circle(98, 40, 24, steel.deep)) +
  around(5, 96, 94, circle(96, 38, 23, steel.main)) +
  circle(96, 94, 56, steel.main) +
  around(
    5,
    96,
    94,
    circle(96, 36, 10, steel.deep) + circle(95, 34, 8, steel.pale) + ring(95, 34, 5, steel.deep, 1.5),
  ) +
  circle(96, 94, 36, steel.deep) +
  circle(94, 92, 33, steel.pale) +
  circle(96, 94, 20, rubber.deep) +
  around(16, 96, 94, rect(94.5, 74, 3, 7, steel.main)) +
  circle(96, 94, 13, '#FFFFFF');

/**
 * The right-hand boot; the left one is its mirror image. Each rib starts 4 higher and is 8 taller
 * than the one before, so all stay centred at y 100: 82 + 36 / 2 and 66 + 68 / 2 both give 100.
 * Ribs are 10 wide but 9 apart, and the overlap prevents gaps.
 */
const boot = (paint: Paint) =>
  times(5, (index) =>
    rect(132 + index * 9, 82 - index * 4, 10, 36 + index * 8, index % 2 ? rubber.pale : rubber.main, 4),
  ) + rect(127, 82, 7, 36, paint.main, 2);

/**
 * The axle is drawn from x -20 to 220, wider than the picture. Scaled by 0.86, it reaches about
 * 103 from the centre, and the tilt of 30 degrees reduces that to about 94 sideways, so the ends
 * aren't cut off. The joints come after the boots and cover their wide ends.
 */
export const cvAxle = (paint: Paint) =>
  rotate(
    -30,
    rect(40, 93, 120, 14, steel.main) +
      rect(40, 94, 120, 4, steel.pale) +
      boot(paint) +
      `<g transform="matrix(-1 0 0 1 200 0)">${boot(paint)}</g>` +
      rect(176, 60, 22, 80, steel.deep, 6) +
      rect(176, 64, 22, 14, steel.pale, 4) +
      rect(2, 60, 22, 80, steel.deep, 6) +
      rect(2, 64, 22, 14, steel.pale, 4) +
      rect(198, 90, 22, 20, steel.main, 3) +
      rect(-20, 90, 24, 20, steel.main, 3) +
      times(3, (index) => rect(-18, 93 + index * 5, 20, 2, steel.deep)),
    0.86,
  );

export const liftKit = (paint: Paint) => {
  // A cylinder: lower oval, wall, then upper oval, which has to come last to close the top. `x` is
  // the middle and `y` the height of the upper face, with the lower one 30 below.
  const spacer = (x: number, y: number) =>
    oval(x, y + 30, 44, 17, paint.deep) +
    rect(x - 44, y, 88, 30, paint.main) +
    rect(x - 44, y, 18, 30, paint.pale) +
    oval(x, y, 44, 17, paint.pale) +
    oval(x, y, 22, 8, rubber.deep) +
    [-33, 33].map((side) => oval(x + side, y, 5, 3, rubber.deep)).join('');
  // `x` is the left edge of the shaft. The head is 16 wide and starts 4 earlier, so both share the
  // middle at x + 4, and bolts 20 apart leave 4 between their heads.
  const bolt = (x: number) => rect(x, 150, 8, 32, steel.main, 2) + rect(x - 4, 146, 16, 9, steel.deep, 2);
  return shadow(186, 74) + spacer(128, 40) + spacer(70, 88) + bolt(132) + bolt(152) + bolt(172);
};

/**
 * The three squares of the receiver, 60, 52 and 36 wide, share the centre 100, 130, so the walls
 * are equally thick all round. The white one stands for the opening.
 */
export const trailerHitch = (paint: Paint) =>
  shadow(168, 84) +
  shape('M14 52H44L50 92H28Z', rubber.main) +
  shape('M186 52H156L150 92H172Z', rubber.main) +
  circle(30, 64, 4, steel.pale) +
  circle(170, 64, 4, steel.pale) +
  rect(10, 84, 180, 30, rubber.main, 8) +
  rect(14, 88, 172, 8, rubber.pale, 4) +
  rect(70, 100, 60, 60, rubber.deep, 6) +
  rect(74, 104, 52, 52, rubber.main, 4) +
  rect(82, 112, 36, 36, '#FFFFFF', 2) +
  rect(82, 112, 36, 8, steel.pale) +
  stroke('M66 140Q46 168 34 132M134 140Q154 168 166 132', steel.deep, 6) +
  rect(84, 86, 32, 12, paint.main, 2);

/**
 * The ball is painted after its neck and covers the neck's upper end, from y 100 to 104.
 */
export const ballMount = (paint: Paint) =>
  shadow(176, 74) +
  shape('M18 62H120V128H180V156H92V96H18Z', rubber.deep) +
  shape('M18 58H116V124H178V150H90V90H18Z', rubber.main) +
  rect(22, 62, 90, 8, rubber.pale, 3) +
  circle(40, 76, 7, '#FFFFFF') +
  rect(58, 70, 26, 14, paint.main, 2) +
  rect(138, 100, 24, 26, steel.deep) +
  rect(132, 116, 36, 9, steel.main, 2) +
  circle(150, 80, 27, steel.deep) +
  circle(148, 78, 26, steel.main) +
  circle(140, 70, 10, steel.pale);

/**
 * The turns of the roll are pairs of rings. The outer pair covers radii 47 to 69 in dark and 47.5
 * to 66.5 in the main colour, so the dark edge is mostly on the outside. The loose end follows
 * later, to lie on top of the roll.
 */
export const towStrap = (paint: Paint) =>
  shadow(184, 66) +
  ring(94, 98, 58, paint.deep, 22) +
  ring(94, 98, 57, paint.main, 19) +
  ring(94, 98, 38, paint.deep, 18) +
  ring(94, 98, 37, paint.main, 15) +
  ring(94, 98, 21, paint.deep, 13) +
  ring(94, 98, 20, paint.main, 10) +
  ring(94, 98, 57, paint.pale, 2) +
  ring(94, 98, 37, paint.pale, 2) +
  stroke('M148 112Q166 140 150 172', paint.main, 18) +
  stroke('M150 112Q168 140 153 168', paint.pale, 2) +
  stroke('M134 172Q150 196 172 176', steel.deep, 9) +
  stroke('M172 176L170 158', steel.deep, 9);
