/*
 * Draws bottles, cans and tins as SVG strings, from the cap or nozzle down to the label. The
 * bottles share `label`, and `drop` adds a mark in a size of choice; the spray can and the tin
 * place the brand name themselves. The two jugs with a handle use a raw path with the even-odd
 * rule, which leaves the inner outline unpainted, so that the background shows through the handle.
 * `shape` can't do that.
 */
import { brandName, oval, rect, shadow, shape, steel, stroke, times, type Paint } from './draw';

/**
 * All distances are multiples of `size`, so the form stays the same at any size. The tip is at y -
 * size and the round end at about y + 0.95 × size: with y 84 and size 18, the drop reaches from 66
 * to about 101.
 */
const drop = (x: number, y: number, size: number, colour: string) =>
  shape(
    `M${x} ${y - size}Q${x + size * 0.9} ${y + size * 0.1} ${x + size * 0.62} ${y + size * 0.6}A${size * 0.72} ${size * 0.72} 0 0 1 ${x - size * 0.62} ${y + size * 0.6}Q${x - size * 0.9} ${y + size * 0.1} ${x} ${y - size}Z`,
    colour,
  );

/**
 * The dark band fills the lowest 34 percent, and the name's baseline at 46 percent keeps the name
 * above it. For a label at y 122 with a height of 52, the baseline is at about 146 and the band
 * starts at about 156. The name gets 12 less than the width and shrinks if it is longer.
 */
const label = (paint: Paint, x: number, y: number, width: number, height: number) =>
  rect(x, y, width, height, paint.accent, 5) +
  rect(x, y + height * 0.66, width, height * 0.34, paint.deep, 5) +
  brandName(paint, x + width / 2, y + height * 0.46, width - 12, paint.deep, 19);

/** A bottle of five quarts, with a handle. */
export const oilJug = (paint: Paint) =>
  shadow(188, 64) +
  rect(50, 10, 38, 24, paint.deep, 5) +
  times(6, (index) => rect(54 + index * 6, 12, 2, 20, paint.main)) +
  `<path fill-rule="evenodd" d="M56 32H84L100 46H140Q166 48 168 76V172Q168 186 154 186H46Q32 186 32 172V70Q34 50 56 32ZM126 62Q120 62 120 70V110Q122 118 132 118H142Q150 118 150 108V74Q150 62 140 62Z" fill="${paint.main}"/>` +
  stroke('M42 72V170', paint.pale, 6) +
  stroke('M160 78V172', paint.deep, 6) +
  label(paint, 48, 122, 104, 52) +
  drop(76, 84, 18, paint.accent);

/** A bottle of one quart. */
export const oilBottle = (paint: Paint) =>
  shadow(190, 44) +
  rect(84, 8, 32, 22, paint.deep, 4) +
  times(5, (index) => rect(88 + index * 6, 10, 2, 18, paint.main)) +
  shape('M86 30H114L120 46Q146 56 146 80V176Q146 188 134 188H66Q54 188 54 176V80Q54 56 80 46Z', paint.main) +
  stroke('M64 82V174', paint.pale, 6) +
  stroke('M138 84V176', paint.deep, 5) +
  label(paint, 60, 92, 80, 74) +
  drop(100, 70, 11, paint.accent);

/** A transparent bottle of one gallon. */
export const jug = (paint: Paint) =>
  shadow(188, 60) +
  rect(82, 8, 36, 20, paint.deep, 4) +
  `<path fill-rule="evenodd" d="M84 28H116L120 38H150Q164 40 164 56V174Q164 186 152 186H48Q36 186 36 174V72Q36 58 48 54ZM128 52V84Q128 90 134 90H144Q150 90 150 84V58Q150 52 144 52Z" fill="${paint.pale}"/>` +
  shape(
    'M36 74L128 74V84Q128 90 134 90H144Q150 90 150 84V74H164V174Q164 186 152 186H48Q36 186 36 174Z',
    paint.main,
  ) +
  stroke('M44 84V172', '#FFFFFF66', 5) +
  label(paint, 48, 102, 104, 66);

/**
 * The label has to follow the highlight, because it covers the middle of that line. It is 52 wide
 * on a body of 60, which leaves 40 for the name.
 */
export const additive = (paint: Paint) =>
  shadow(190, 34) +
  rect(90, 8, 20, 16, paint.deep, 3) +
  shape('M92 24H108V62Q110 78 130 90V178Q130 188 120 188H80Q70 188 70 178V90Q90 78 92 62Z', paint.main) +
  stroke('M78 98V178', paint.pale, 5) +
  label(paint, 74, 106, 52, 64) +
  stroke('M100 32V56', paint.pale, 3);

/**
 * A pale strip on the left and a dark one on the right make the flat rectangle look round. The
 * accent band comes after them and runs across the full width, and the rims stick out by 2 on both
 * sides.
 */
export const sprayCan = (paint: Paint) =>
  shadow(190, 40) +
  stroke('M116 24L156 12', '#D8394F', 4) +
  rect(90, 14, 22, 20, '#D8394F', 4) +
  rect(84, 32, 32, 10, steel.pale, 2) +
  shape('M66 62Q66 42 84 40H116Q134 42 134 62Z', steel.main) +
  stroke('M72 58Q74 46 88 44', '#FFFFFF', 4) +
  rect(64, 60, 72, 128, paint.main, 4) +
  rect(64, 60, 14, 128, paint.pale, 3) +
  rect(124, 60, 12, 128, paint.deep, 3) +
  rect(62, 58, 76, 6, steel.deep, 3) +
  rect(62, 184, 76, 6, steel.deep, 3) +
  rect(64, 86, 72, 44, paint.accent) +
  brandName(paint, 100, 114, 62, paint.deep, 20) +
  drop(100, 158, 13, paint.accent);

/**
 * The tin and the smaller piece on top are both built as oval, wall, oval. The ovals have the
 * width of their wall, 16 to 168 for the tin, so the outlines join without a step.
 */
export const waxTin = (paint: Paint) =>
  shadow(168, 80) +
  oval(92, 138, 76, 28, paint.deep) +
  rect(16, 92, 152, 46, paint.main) +
  rect(16, 92, 26, 46, paint.pale) +
  oval(92, 92, 76, 28, steel.deep) +
  oval(92, 90, 72, 26, '#F3E3B5') +
  oval(92, 90, 56, 18, '#EBD594') +
  stroke('M56 90Q92 74 128 92', '#FFF6DC', 5) +
  brandName(paint, 96, 136, 92, paint.accent, 20) +
  oval(140, 70, 36, 16, '#D9A514') +
  rect(104, 56, 72, 14, '#F0C23C') +
  oval(140, 56, 36, 16, '#F7D566');
