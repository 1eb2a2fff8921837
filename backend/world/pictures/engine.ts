/*
 * Draws engine parts as SVG markup: each exported function takes a brand's paint and returns a
 * string of shapes joined with +. SVG paints later shapes over earlier ones, so the terms run from
 * back to front, and moving one can hide or uncover others. The functions share no state. The
 * table in `pictures.ts` spreads the exports of this module, so the name of an export is also the
 * name of its picture, and every export has to map a paint to a string.
 */
import {
  around,
  brandName,
  brass,
  circle,
  oval,
  rect,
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
 * The accent band comes after the light and dark side strips and covers them. The six holes sit
 * 1.047 radians (60 degrees) apart on an ellipse of 25 by 8, flattened like the lid they lie on.
 */
export const oilFilter = (paint: Paint) =>
  shadow(182, 46) +
  rect(54, 46, 92, 130, paint.main, 8) +
  rect(54, 46, 18, 130, paint.pale, 8) +
  rect(130, 46, 16, 130, paint.deep, 8) +
  times(10, (index) => rect(58 + index * 8.8, 142, 3, 32, paint.deep, 1.5)) +
  rect(54, 76, 92, 44, paint.accent) +
  brandName(paint, 100, 104, 80, paint.main, 20) +
  oval(100, 46, 46, 17, steel.main) +
  oval(100, 45, 38, 13, steel.pale) +
  times(6, (index) =>
    oval(100 + 25 * Math.cos(index * 1.047), 45 + 8 * Math.sin(index * 1.047), 4, 2.4, rubber.deep),
  ) +
  oval(100, 45, 10, 5, rubber.deep) +
  `<ellipse cx="100" cy="46" rx="43" ry="15" fill="none" stroke="${rubber.main}" stroke-width="4"/>`;

/**
 * The parts inside the group have plain upright coordinates, and the group's transform slants and
 * flattens them together. The 17 pleats run from x = 36 to 36 + 16 * 8 + 3.4 = 167.4, which stays
 * inside the white field that ends at 170.
 */
export const airFilter = (paint: Paint) =>
  shadow(178, 78) +
  `<g transform="translate(8 22) skewX(-8) scale(1 .82)">${
    rect(24, 36, 164, 140, paint.deep, 12) +
    rect(20, 28, 164, 140, paint.main, 12) +
    rect(34, 42, 136, 112, '#F7F4EA', 4) +
    times(17, (index) => rect(36 + index * 8, 42, 3.4, 112, '#D9D3C0')) +
    stroke('M28 36H176', paint.pale, 5)
  }</g>`;

/**
 * The white strip has to follow the pleats, because it clears the space for the name and the
 * arrow. The shadow stays outside `rotate`, so it doesn't tilt with the filter.
 */
export const cabinFilter = (paint: Paint) =>
  shadow(176, 72) +
  rotate(
    -8,
    rect(30, 52, 148, 104, steel.deep, 3) +
      rect(26, 46, 148, 104, '#FFFFFF', 3) +
      rect(32, 52, 136, 92, rubber.pale) +
      times(14, (index) => rect(34 + index * 9.8, 52, 4.4, 92, rubber.main)) +
      rect(26, 88, 148, 20, '#FFFFFF') +
      brandName(paint, 76, 103, 70, paint.main, 15) +
      stroke('M122 98H156M148 91L156 98L148 105', paint.main, 4) +
      `<rect x="26" y="46" width="148" height="104" rx="3" fill="none" stroke="${steel.deep}" stroke-width="2"/>`,
  );

/**
 * Drawn upright around x = 100 and then tilted as a whole. The thread lines are 32 wide on a core
 * of 28, so they stick out by 2 on both sides; the last one ends at 125 + 7 * 5.3 + 2.6 = 164.7,
 * just above the end of the core at 167.
 */
export const sparkPlug = (paint: Paint) =>
  rotate(
    38,
    rect(92, 4, 16, 18, steel.deep, 4) +
      rect(96, 20, 8, 8, steel.dark) +
      shape('M88 26H112L116 88H84Z', '#FFFFFF') +
      shape('M88 26H94L92 88H84Z', steel.pale) +
      `<path d="M88 26H112L116 88H84Z" fill="none" stroke="${steel.main}" stroke-width="2"/>` +
      times(4, (index) => rect(86, 32 + index * 8, 28, 3, steel.main, 1.5)) +
      rect(88, 68, 24, 12, paint.main) +
      rect(76, 88, 48, 26, steel.deep, 3) +
      rect(76, 88, 15, 26, steel.pale, 3) +
      rect(92, 88, 17, 26, steel.main) +
      rect(82, 114, 36, 9, steel.dark, 2) +
      rect(86, 123, 28, 44, steel.main) +
      times(8, (index) => rect(84, 125 + index * 5.3, 32, 2.6, steel.deep, 1)) +
      rect(96, 167, 8, 9, '#FFFFFF') +
      rect(98, 170, 4, 10, brass) +
      stroke('M111 167V186H98', steel.dark, 5),
  );

/**
 * The three rings, at y = 144, 155 and 166, are slightly wider than the boot below the stem, so
 * they show as ridges at its edges.
 */
export const ignitionCoil = (paint: Paint) =>
  rotate(
    24,
    shape('M62 26Q62 16 72 16H128Q138 16 138 26V58Q138 66 128 66H72Q62 66 62 58Z', rubber.main) +
      rect(66, 20, 60, 10, rubber.pale, 5) +
      rect(134, 28, 26, 26, rubber.deep, 3) +
      rect(150, 33, 10, 16, paint.main, 2) +
      rect(40, 32, 26, 18, rubber.main, 6) +
      circle(50, 41, 6, brass) +
      rect(76, 38, 44, 18, paint.main, 3) +
      brandName(paint, 98, 51, 40, paint.accent, 12) +
      rect(84, 66, 32, 62, rubber.main) +
      rect(84, 66, 8, 62, rubber.pale) +
      rect(80, 126, 40, 10, rubber.deep, 4) +
      shape('M84 136H116L113 186Q100 192 87 186Z', rubber.pale) +
      times(3, (index) => rect(83, 144 + index * 11, 34, 4, rubber.main, 2)),
  );

/**
 * The cable comes first, so that its ends disappear under the plug and the sensor. Only the sensor
 * is in the rotated group: the point (70, 54) on its axis lands near (118, 74), where the cable
 * starts. A change of the angle or the pivot therefore needs a new start for the cable.
 */
export const oxygenSensor = (paint: Paint) =>
  stroke('M118 74C150 40 176 60 168 96S120 140 138 164', rubber.main, 7) +
  rect(122, 156, 34, 26, paint.main, 4) +
  rect(122, 156, 10, 26, paint.pale, 4) +
  rect(130, 180, 18, 8, rubber.deep, 2) +
  `<g transform="rotate(45 70 122)">${
    rect(58, 30, 24, 34, steel.main, 4) +
    rect(58, 30, 7, 34, steel.pale, 4) +
    rect(48, 64, 44, 22, steel.deep, 3) +
    rect(48, 64, 14, 22, steel.pale, 3) +
    rect(56, 86, 28, 26, brass) +
    times(5, (index) => rect(54, 88 + index * 5, 32, 2.4, '#A87C25', 1)) +
    rect(59, 112, 22, 50, steel.main, 8) +
    times(3, (index) => circle(65 + (index % 2) * 10, 124 + index * 11, 2.6, rubber.deep))
  }</g>`;

/**
 * The belt is a single closed line, stroked several times with decreasing width.
 */
export const serpentineBelt = (paint: Paint) => {
  // Kept in one constant because all the strokes must follow exactly the same line.
  const loop =
    'M52 40C84 18 104 42 100 66S120 98 146 84S186 108 166 144S112 182 96 152S66 122 48 128S14 112 26 88S30 54 52 40Z';
  // The widest stroke has to come first. Each of the next two leaves a border of 2 on both sides,
  // as (17 - 13) / 2 = 2, and the thin last one forms a groove in the middle.
  return (
    shadow(184, 60) +
    stroke(loop, rubber.deep, 17) +
    stroke(loop, rubber.pale, 13) +
    stroke(loop, rubber.main, 9) +
    stroke(loop, rubber.pale, 1.5) +
    stroke('M140 84Q152 80 162 88', paint.main, 12)
  );
};

/**
 * The side tanks are drawn after the core and cover its ends. The last fin reaches 36 + 21 * 5.9 +
 * 2.6 = 162.5, and the right tank begins at 162, so the overlap doesn't show.
 */
export const radiator = (paint: Paint) =>
  shadow(176, 82) +
  rect(34, 42, 132, 122, steel.main) +
  times(22, (index) => rect(36 + index * 5.9, 42, 2.6, 122, steel.pale)) +
  times(6, (index) => rect(34, 52 + index * 20, 132, 3, steel.deep)) +
  rect(14, 34, 24, 138, rubber.main, 6) +
  rect(17, 38, 6, 130, rubber.pale, 3) +
  rect(162, 34, 24, 138, rubber.main, 6) +
  rect(165, 38, 6, 130, rubber.pale, 3) +
  rect(166, 24, 16, 14, paint.main, 3) +
  rect(2, 52, 16, 16, rubber.main, 3) +
  rect(182, 138, 16, 16, rubber.main, 3) +
  rect(70, 92, 60, 22, paint.main, 3) +
  brandName(paint, 100, 108, 52, paint.accent, 15);

/**
 * The same outline appears twice, the dark one a little lower and to the right, which gives the
 * housing its thickness. The blades turn around (100, 96), the centre of the circles, and the hub
 * drawn after them hides where they meet.
 */
export const waterPump = (paint: Paint) =>
  shadow(182, 60) +
  shape(
    'M36 70Q30 44 56 42Q70 18 102 22Q146 20 158 58Q184 66 176 92Q184 130 152 142Q140 176 104 172Q66 178 54 148Q22 142 30 112Q18 88 36 70Z',
    steel.deep,
  ) +
  shape(
    'M34 66Q28 42 54 40Q70 16 100 20Q142 18 154 56Q180 64 172 90Q178 126 148 138Q136 170 102 168Q64 172 52 144Q22 138 30 108Q18 86 34 66Z',
    steel.main,
  ) +
  [
    [48, 58],
    [156, 78],
    [146, 128],
    [46, 126],
    [100, 32],
  ]
    .map(([x, y]) => circle(x!, y!, 7, rubber.deep))
    .join('') +
  circle(100, 96, 46, steel.pale) +
  circle(100, 96, 42, steel.dark) +
  around(7, 100, 96, shape('M100 96Q112 78 104 56L92 56Q100 78 96 96Z', paint.pale)) +
  circle(100, 96, 14, paint.main) +
  circle(100, 96, 5, steel.pale);

/**
 * The rod follows the five turns of the spring and so passes in front of them. The flange comes
 * later still: it reaches down to y = 98 and hides the upper ends of the rod and the frame, which
 * start at 84.
 */
export const thermostat = (paint: Paint) =>
  shadow(180, 44) +
  stroke('M70 84L82 166H118L130 84', steel.deep, 7) +
  times(5, (index) =>
    stroke(`M76 ${100 + index * 13}Q100 ${110 + index * 13} 124 ${100 + index * 13}`, steel.main, 6),
  ) +
  rect(90, 84, 20, 88, brass, 4) +
  rect(92, 84, 5, 88, '#E9C877', 2) +
  oval(100, 78, 74, 20, rubber.main) +
  oval(100, 74, 72, 18, steel.main) +
  oval(100, 72, 46, 11, steel.pale) +
  shape('M66 70Q70 34 100 32Q130 34 134 70L122 72Q118 46 100 46Q82 46 78 72Z', steel.deep) +
  shape('M66 70Q70 34 100 32L100 46Q82 46 78 72Z', steel.main) +
  circle(150, 74, 4, paint.main);

/**
 * The struts run 10 units into the body and end behind the lid, so both joints stay hidden as long
 * as the body and the lid are drawn after them.
 */
export const fuelPump = (paint: Paint) =>
  shadow(184, 50) +
  stroke('M136 128L172 150', steel.deep, 4) +
  rect(164, 140, 20, 28, paint.pale, 5) +
  rect(70, 44, 7, 50, steel.deep) +
  rect(123, 44, 7, 50, steel.deep) +
  rect(62, 84, 76, 94, rubber.main, 10) +
  rect(66, 90, 12, 82, rubber.pale, 6) +
  rect(82, 104, 56, 30, paint.main) +
  brandName(paint, 110, 124, 48, paint.accent, 15) +
  oval(100, 44, 60, 17, rubber.deep) +
  oval(100, 39, 60, 17, steel.pale) +
  oval(100, 38, 44, 11, steel.main) +
  rect(78, 16, 18, 24, rubber.main, 3) +
  rect(110, 10, 9, 28, rubber.pale, 3) +
  stroke('M114 14H140', rubber.pale, 8);

/**
 * Both pipes continue 16 units under the body: the left one ends at 52 where the body begins at
 * 36, and the right one begins at 150 where the body ends at 166.
 */
export const muffler = (paint: Paint) =>
  shadow(160, 76) +
  rotate(
    -10,
    rect(0, 78, 52, 20, steel.deep, 4) +
      rect(0, 81, 52, 5, steel.pale) +
      rect(150, 104, 50, 20, steel.deep, 4) +
      rect(150, 107, 50, 5, steel.pale) +
      rect(36, 58, 130, 84, steel.main, 34) +
      rect(52, 66, 98, 14, steel.pale, 7) +
      rect(50, 122, 102, 14, steel.deep, 7) +
      stroke('M62 58V142M140 58V142', steel.deep, 3) +
      rect(78, 88, 46, 20, paint.main, 3) +
      brandName(paint, 101, 103, 40, paint.accent, 14),
  );

/**
 * The tube is one path stroked at 38 and again at 32, which leaves a dark edge of 3 on both sides.
 * The lines on the cone are 6.6 apart at the top and 9.7 at the bottom, so they spread with its
 * sides.
 */
export const coldAirIntake = (paint: Paint) =>
  shadow(178, 72) +
  stroke('M182 46H142Q104 46 98 86', steel.dark, 38) +
  stroke('M182 46H142Q104 46 98 86', steel.main, 32) +
  stroke('M180 38H140Q100 38 91 80', steel.pale, 7) +
  rect(166, 24, 10, 44, steel.dark, 2) +
  rotate(
    10,
    rect(64, 78, 58, 16, rubber.main, 4) +
      shape('M62 94H124L138 162H48Z', paint.main) +
      times(9, (index) =>
        stroke(`M${66 + index * 6.6} 96L${54 + index * 9.7} 160`, index % 2 ? paint.deep : paint.pale, 2.6),
      ) +
      rect(44, 158, 98, 16, rubber.main, 7),
  );

/**
 * Two equal pipes, joined at the left by an upright plate.
 */
export const exhaustTip = (paint: Paint) => {
  // Draws one pipe with its upper edge at `y`. It is 56 high, so the ovals of the opening are
  // centred at y + 28.
  const tip = (y: number) =>
    shape(`M44 ${y}H142V${y + 56}H44Z`, steel.main) +
    rect(44, y + 4, 98, 12, steel.pale) +
    rect(44, y + 42, 98, 14, steel.deep) +
    oval(144, y + 28, 21, 33, steel.pale) +
    oval(146, y + 28, 16, 26, rubber.deep) +
    oval(150, y + 28, 10, 19, rubber.main);
  // The pipes cover y = 36 to 92 and 104 to 160. The plate spans 30 to 166 and comes after them,
  // so it hides their left ends.
  return (
    shadow(180, 70) +
    rect(12, 84, 40, 34, steel.deep, 4) +
    rect(12, 88, 40, 8, steel.pale) +
    tip(36) +
    tip(104) +
    rect(38, 30, 14, 136, steel.dark, 5) +
    rect(74, 56, 44, 17, paint.main, 3) +
    brandName(paint, 96, 69, 38, '#FFFFFF', 12)
  );
};

/**
 * The coloured arc has a radius of 56 around the centre of the dial, so it runs parallel to the
 * rim. The centre cap comes after the needle to cover its foot.
 */
export const gauge = (paint: Paint) =>
  shadow(186, 56) +
  circle(103, 103, 78, rubber.deep) +
  circle(100, 100, 78, steel.main) +
  circle(100, 100, 70, rubber.deep) +
  around(11, 100, 100, rect(98, 38, 4, 13, '#FFFFFF', 1), -125) +
  stroke('M132 145A56 56 0 0 0 154 84', paint.main, 7) +
  rotate(38, shape('M97 108L100 46L103 108Z', paint.main)) +
  circle(100, 100, 10, steel.main) +
  brandName(paint, 100, 138, 44, '#FFFFFF', 12);
