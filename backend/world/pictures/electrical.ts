/*
 * Draws electrical parts and tools as SVG strings, painted from back to front. Cables, brackets
 * and stands come before the housing, which hides their ends, while lettering and lights come
 * after it. Text passes through `brandName` or `text`, which shrink it to the given width, so a
 * long brand stays on its panel. Rows of pins, lights and teeth are calculated from an index, so
 * their spacing and count have to match the panel behind them.
 */
import {
  around,
  brandName,
  brass,
  circle,
  copper,
  oval,
  rect,
  ring,
  rubber,
  shadow,
  shape,
  steel,
  stroke,
  text,
  times,
  rotate,
  type Paint,
} from './draw';

/**
 * The top and the right side are slanted faces behind the front, which gives the box its depth.
 * The signs belong to the posts above them: minus below the grey one, plus below the red one. Both
 * lie on the dark strip from y 62 to 78.
 */
export const battery = (paint: Paint) =>
  shadow(178, 80) +
  shape('M22 62L40 44H178L162 62Z', rubber.pale) +
  shape('M162 62L178 44V158L162 174Z', rubber.deep) +
  rect(22, 62, 140, 112, rubber.main, 4) +
  rect(22, 62, 140, 16, paint.deep) +
  rect(30, 84, 124, 80, paint.main, 4) +
  rect(30, 122, 124, 22, paint.accent) +
  brandName(paint, 92, 113, 108, paint.accent, 28) +
  text('12 V', 92, 139, 32, paint.main, 16) +
  oval(56, 50, 12, 5, steel.deep) +
  rect(46, 34, 20, 16, steel.main, 3) +
  oval(56, 34, 10, 4, steel.pale) +
  oval(140, 50, 13, 5, '#C5283D') +
  rect(130, 32, 20, 18, '#D8394F', 3) +
  oval(140, 32, 10, 4, '#F08090') +
  stroke('M36 70H46', '#FFFFFF', 3) +
  stroke('M138 70H148M143 65V75', '#FFFFFF', 3);

/**
 * Slots and copper bars use the same count and centre, so they line up: a bar 5 wide from 95.5
 * sits in the middle of a slot 8 wide from 94, both around 98. The brackets come first, because
 * the housing covers their inner ends.
 */
export const alternator = (paint: Paint) =>
  shadow(184, 60) +
  rect(84, 8, 32, 40, steel.deep, 10) +
  circle(100, 22, 7, '#FFFFFF') +
  rect(84, 152, 32, 36, steel.deep, 10) +
  circle(100, 176, 7, '#FFFFFF') +
  circle(104, 102, 68, steel.dark) +
  circle(98, 98, 68, steel.main) +
  ring(98, 98, 62, steel.pale, 5) +
  around(14, 98, 98, rect(94, 38, 8, 22, rubber.main, 4)) +
  around(14, 98, 98, rect(95.5, 44, 5, 16, copper, 2)) +
  circle(98, 98, 34, rubber.deep) +
  [30, 25, 20].map((radius) => ring(98, 98, radius, steel.deep, 3)).join('') +
  circle(98, 98, 14, steel.pale) +
  circle(98, 98, 7, paint.main) +
  rect(146, 60, 26, 22, rubber.main, 3) +
  rect(152, 65, 14, 12, paint.main, 2);

/**
 * The large body is painted after the small cylinder and overlaps it by 4, so no gap shows. The
 * gear covers the end of its shaft, and its five teeth lines, 8 apart from y 89 to 121, stay
 * within its height of 86 to 126.
 */
export const starter = (paint: Paint) =>
  shadow(168, 78) +
  rect(72, 34, 86, 42, steel.main, 8) +
  rect(76, 38, 78, 9, steel.pale, 4) +
  rect(154, 44, 16, 8, copper, 2) +
  rect(154, 60, 16, 8, copper, 2) +
  rect(66, 72, 118, 80, paint.main, 12) +
  rect(72, 78, 106, 14, paint.pale, 7) +
  rect(72, 134, 106, 12, paint.deep, 6) +
  brandName(paint, 128, 122, 84, paint.accent, 24) +
  stroke('M168 74V150', paint.deep, 3) +
  shape('M70 30L40 62V150H70Z', steel.deep) +
  shape('M66 36L44 64V144H66Z', steel.main) +
  circle(54, 74, 5, rubber.deep) +
  rect(26, 100, 20, 12, steel.pale) +
  rect(12, 86, 20, 40, brass, 3) +
  times(5, (index) => rect(12, 89 + index * 8, 20, 3, '#9B7424'));

/**
 * The filament's path uses relative steps: 3 + 4 + 4 + 4 leads from x 93 to 108 and back to y 62,
 * where the right wire stands. The base follows the collar and hides its lower part, and the pins
 * reach 8 below the plug.
 */
export const headlightBulb = (paint: Paint) =>
  rotate(
    -32,
    rect(92, 14, 16, 12, '#8FB8D8', 5) +
      rect(80, 22, 40, 78, '#DCEBF5', 18) +
      rect(86, 30, 8, 62, '#FFFFFF', 4) +
      rect(84, 16, 32, 16, rubber.pale, 8) +
      stroke('M92 100V62H108V100', steel.deep, 3) +
      stroke('M93 62l3 -6l4 6l4 -6l4 6', '#F2A51E', 4) +
      rect(74, 98, 52, 16, steel.main, 3) +
      rect(74, 98, 52, 5, steel.pale, 2) +
      oval(100, 120, 46, 11, rubber.main) +
      oval(100, 117, 46, 10, paint.main) +
      rect(70, 124, 60, 34, rubber.main, 6) +
      rect(74, 128, 10, 26, rubber.pale, 4) +
      rect(82, 158, 36, 22, rubber.deep, 4) +
      rect(90, 172, 6, 16, brass, 1) +
      rect(104, 172, 6, 16, brass, 1),
  );

/**
 * The cables start at y 84, below the upper edge of the box at 76, and are therefore hidden there.
 * Of the four lights at x 54, 66, 78 and 90, the first three are green and the last is grey. The
 * name ends at x 122 at the latest, before the button that starts at 131.
 */
export const jumpStarter = (paint: Paint) =>
  shadow(182, 74) +
  stroke('M54 84C20 60 26 24 58 30', '#C5283D', 7) +
  stroke('M146 84C180 60 174 24 142 30', rubber.main, 7) +
  shape('M52 20L96 26L92 36L56 40Z', '#D8394F') +
  stroke('M60 46L94 40', steel.deep, 7) +
  shape('M148 20L104 26L108 36L144 40Z', rubber.pale) +
  stroke('M140 46L106 40', steel.deep, 7) +
  rect(30, 76, 140, 100, rubber.deep, 14) +
  rect(36, 82, 128, 88, paint.main, 10) +
  rect(36, 82, 128, 14, paint.pale, 7) +
  brandName(paint, 84, 132, 76, paint.accent, 24) +
  circle(144, 124, 13, rubber.deep) +
  stroke('M144 116V124', '#FFFFFF', 3) +
  times(4, (index) => circle(54 + index * 12, 152, 4, index < 3 ? '#69C36B' : steel.deep));

/**
 * The shadow is centred at 88 instead of 100, because the device stands left of the middle. The
 * cable comes first, so that the housing and the plug cover its two ends. The five pins, from x
 * 144 to 171, fit into the light part of the plug.
 */
export const codeReader = (paint: Paint) =>
  shadow(186, 44, 88) +
  stroke('M90 30C96 4 150 0 158 40S150 92 158 112', rubber.main, 6) +
  rect(136, 110, 44, 34, rubber.deep, 5) +
  rect(140, 142, 36, 13, rubber.pale, 2) +
  times(5, (index) => rect(144 + index * 6, 145, 3, 7, brass)) +
  rect(44, 24, 90, 158, rubber.deep, 14) +
  rect(49, 29, 80, 148, paint.main, 11) +
  rect(57, 40, 64, 52, rubber.deep, 4) +
  rect(60, 43, 58, 46, '#CFE8DC', 2) +
  text('P0301', 89, 66, 42, '#1F3D33', 16) +
  rect(66, 74, 46, 4, '#6E9886', 2) +
  circle(89, 128, 20, paint.deep) +
  circle(89, 128, 8, paint.accent) +
  brandName(paint, 89, 168, 62, paint.accent, 14);

/**
 * The remainder of the index gives the column and the quotient the row, for three rows of six.
 * Index 17 is in column 5 and row 2, hence at 144, 100. The grid is centred on the panel, and
 * another count would need other distances.
 */
export const workLight = (paint: Paint) =>
  shadow(184, 54) +
  stroke('M56 112V150Q56 170 76 170H124Q144 170 144 150V112', rubber.main, 10) +
  stroke('M50 176H150', rubber.main, 10) +
  rect(28, 40, 144, 88, rubber.deep, 14) +
  rect(36, 48, 128, 72, paint.main, 9) +
  rect(44, 56, 112, 56, '#FFF7D6', 5) +
  times(18, (index) => circle(56 + (index % 6) * 17.6, 68 + Math.floor(index / 6) * 16, 5.5, '#FFD84D')) +
  circle(46, 112, 9, steel.deep) +
  circle(154, 112, 9, steel.deep) +
  stroke('M100 8V26M56 12L64 28M144 12L136 28', '#F2C230', 5);
