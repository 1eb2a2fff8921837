/*
 * Draws hand tools and a jack as strings of SVG shapes, from back to front, for the table in
 * `pictures.ts`. Two private helpers draw items that occur several times in a picture, and the
 * exported functions place them.
 */
import {
  brandName,
  circle,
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
 * The dark circle behind is shifted by 1.5 as a shadow, and the hole takes 55% of the radius.
 */
const socket = (x: number, y: number, radius: number) =>
  circle(x + 1.5, y + 1.5, radius, rubber.deep) +
  circle(x, y, radius, steel.main) +
  circle(x, y, radius * 0.55, rubber.deep);

/**
 * An accent of exactly '#2B2B2B' gives way to white for the name on the lid; the comparison is
 * case-sensitive. The small sockets grow from 4.5 to 8.7 but are 19 apart, so they don't touch.
 */
export const socketSet = (paint: Paint) =>
  shadow(182, 84) +
  shape('M20 20H180L186 88H14Z', paint.deep) +
  shape('M28 28H172L176 82H24Z', paint.main) +
  brandName(paint, 100, 66, 108, paint.accent === '#2B2B2B' ? '#FFFFFF' : paint.accent, 30) +
  rect(10, 86, 180, 94, paint.deep, 8) +
  rect(18, 94, 164, 78, rubber.main, 5) +
  times(7, (index) => socket(32 + index * 19, 110, 4.5 + index * 0.7)) +
  times(5, (index) => socket(34 + index * 24, 158, 9 + index * 0.4)) +
  rect(28, 126, 116, 11, steel.main, 5) +
  rect(28, 126, 54, 11, paint.main, 5) +
  circle(152, 131, 14, steel.pale) +
  circle(152, 131, 6, steel.dark);

/**
 * Drawn level from x = -18 to 214 and then tilted, which shortens its width enough for the
 * picture.
 */
export const torqueWrench = (paint: Paint) =>
  rotate(
    -40,
    rect(-18, 88, 74, 26, rubber.deep, 8) +
      rect(-16, 90, 70, 9, rubber.pale, 4) +
      times(7, (index) => rect(-10 + index * 9, 88, 3, 26, rubber.main)) +
      rect(54, 90, 18, 22, paint.main, 3) +
      rect(72, 92, 104, 18, steel.main) +
      rect(72, 94, 104, 5, steel.pale) +
      times(6, (index) => rect(80 + index * 7, 102, 2, 6, steel.dark)) +
      circle(190, 101, 24, steel.deep) +
      circle(189, 100, 22, steel.main) +
      circle(189, 100, 13, steel.pale) +
      rect(183, 94, 12, 12, steel.dark, 1),
    0.9,
  );

/**
 * `x` is the centre line. A cross tip narrows to a point, while a flat one widens from 6 to 12.
 * The collar comes last and covers the joint of shaft and handle.
 */
const screwdriver = (x: number, paint: Paint, isCross: boolean) =>
  rect(x - 3, 84, 6, 78, steel.main) +
  rect(x - 3, 84, 2, 78, steel.pale) +
  shape(isCross ? `M${x - 4} 160h8l-4 18Z` : `M${x - 3} 160h6l3 14h-12Z`, steel.dark) +
  rect(x - 14, 16, 28, 60, paint.main, 11) +
  rect(x - 14, 26, 7, 42, paint.accent, 3) +
  rect(x + 7, 26, 7, 42, paint.deep, 3) +
  rect(x - 8, 74, 16, 12, paint.deep, 3);

/**
 * The centres are 56 apart, so handles of 28 leave gaps of 28.
 */
export const screwdrivers = (paint: Paint) =>
  shadow(186, 70) +
  screwdriver(44, paint, true) +
  screwdriver(100, paint, false) +
  screwdriver(156, paint, true);

/**
 * The arm is drawn after the body and lies in front of it. A wheel's hub follows from its radius,
 * for example 18 / 2.4 = 7.5.
 */
export const floorJack = (paint: Paint) =>
  shadow(170, 88) +
  stroke('M150 110L190 24', rubber.main, 8) +
  stroke('M178 50L190 24', rubber.deep, 12) +
  shape('M20 126L152 100Q176 100 180 128V148H20Z', paint.deep) +
  shape('M20 122L150 96Q174 96 178 124V138H20Z', paint.main) +
  shape('M44 120L136 102L136 110L44 128Z', paint.pale) +
  stroke('M126 116L54 64', steel.dark, 16) +
  stroke('M126 114L54 62', paint.main, 11) +
  rect(36, 52, 36, 12, steel.deep, 3) +
  rect(32, 44, 44, 10, rubber.main, 4) +
  brandName(paint, 128, 128, 56, paint.accent, 16) +
  [
    [36, 150, 15],
    [158, 148, 18],
  ]
    .map(([x, y, radius]) => circle(x!, y!, radius!, rubber.main) + circle(x!, y!, radius! / 2.4, steel.main))
    .join('');
