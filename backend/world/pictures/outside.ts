/*
 * Draws parts for the outside of a vehicle as strings of SVG shapes, in the same way as
 * `engine.ts`: a paint goes in, and the joined shapes come out from back to front. `pictures.ts`
 * merges these exports with those of the other modules, so a name used in two modules would keep
 * only the drawing that is spread last.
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
  text,
  rotate,
  type Paint,
} from './draw';

/**
 * The blade is drawn level from x = -18 to 218, which is wider than the picture. Tilted by 38
 * degrees, those 236 units take up only about 186 across.
 */
export const wiperBlade = (paint: Paint) =>
  rotate(
    -38,
    shape('M-14 112Q100 70 214 112L214 117Q100 84 -14 117Z', rubber.deep) +
      shape('M-14 117Q100 84 214 117L213 126Q100 96 -13 126Z', rubber.pale) +
      stroke('M-10 128Q100 99 210 128', rubber.deep, 3) +
      shape('M66 88Q70 70 84 68H116Q130 70 134 88L128 100H72Z', rubber.main) +
      rect(80, 74, 40, 17, paint.main, 4) +
      brandName(paint, 100, 87, 36, paint.accent, 12) +
      rect(-18, 108, 12, 20, rubber.main, 4) +
      rect(206, 108, 12, 20, rubber.main, 4),
    0.9,
  );

/**
 * The folds start on or near points of the silhouette, such as (60, 92), (160, 90) and (26, 104).
 * If the outline changes, the folds and the pale top have to move with it.
 */
export const carCover = (paint: Paint) =>
  shadow(158, 92) +
  shape(
    'M10 148Q4 116 26 104Q46 98 60 92Q74 56 104 52H120Q146 54 160 90Q186 94 190 114Q194 136 188 148Q170 154 150 148Q124 156 98 148Q70 156 48 148Q26 154 10 148Z',
    paint.main,
  ) +
  shape('M60 92Q74 56 104 52H120Q146 54 160 90Q112 76 60 92Z', paint.pale) +
  stroke(
    'M60 92Q50 120 54 144M104 54Q98 100 104 146M160 90Q164 118 158 144M26 104Q30 124 24 146',
    paint.deep,
    3,
  ) +
  stroke('M16 148Q100 158 184 148', paint.deep, 4);

/**
 * Two equal flaps with the brand on the plate of each.
 */
export const mudFlap = (paint: Paint) => {
  // `x` is the left end of the upper edge. The flap widens from 70 at the top to 78 at the bottom,
  // 4 on either side.
  const flap = (x: number) =>
    shape(`M${x} 26H${x + 70}L${x + 74} 166Q${x + 36} 178 ${x - 4} 166Z`, rubber.deep) +
    shape(`M${x + 4} 30H${x + 62}L${x + 66} 158Q${x + 34} 168 ${x + 2} 160Z`, rubber.main) +
    [14, 35, 56].map((hole) => circle(x + hole, 40, 4, '#FFFFFF')).join('') +
    stroke(`M${x + 14} 58V144M${x + 56} 58V144`, rubber.pale, 4) +
    rect(x + 14, 92, 42, 22, steel.main, 3);
  // A name is centred on its plate, which starts at x + 14 and is 42 wide: 20 + 35 = 55 and 110 +
  // 35 = 145. Moving a flap means moving its name too.
  return (
    shadow(180, 80) +
    flap(20) +
    flap(110) +
    brandName(paint, 55, 108, 36, paint.deep, 13) +
    brandName(paint, 145, 108, 36, paint.deep, 13)
  );
};

/**
 * The arm comes first and ends behind the housing. Nothing clips the two bright stripes, so their
 * corners have to stay within the glass.
 */
export const sideMirror = (paint: Paint) =>
  shadow(176, 60, 92) +
  shape('M132 128H184V166H150Q134 160 128 140Z', rubber.main) +
  shape('M22 62Q26 38 60 36L128 40Q156 44 160 78L156 128Q152 150 128 150H58Q32 150 26 122Z', rubber.deep) +
  shape('M20 58Q24 34 58 32L126 36Q154 40 158 74L154 122Q150 144 126 144H56Q30 144 24 116Z', paint.main) +
  shape('M32 64Q36 46 60 46L122 50Q142 52 144 76L140 116Q138 132 122 132H60Q40 132 36 112Z', '#CFE1EC') +
  shape('M40 110L104 50L122 51L50 126Q42 122 40 110Z', '#EAF4FA') +
  shape('M72 131L134 62L142 76L86 131Z', '#EAF4FA') +
  stroke('M34 52Q42 40 62 40', paint.pale, 5);

/**
 * The text on the plate is the same for all brands; only the name on the frame changes.
 */
export const plateFrame = (paint: Paint) =>
  shadow(152, 84) +
  rect(10, 46, 180, 100, rubber.deep, 10) +
  rect(10, 43, 180, 100, steel.deep, 10) +
  rect(14, 46, 172, 92, steel.main, 8) +
  rect(26, 64, 148, 58, '#FDFBF3', 4) +
  text('KVR 207', 100, 107, 122, '#24456B', 40) +
  [40, 160].map((x) => circle(x, 57, 5, steel.dark) + circle(x, 131, 5, steel.dark)).join('') +
  brandName(paint, 100, 135, 80, rubber.main, 12);

/**
 * The truck is in neutral colours, and the brand's paint appears only on the cover, so the product
 * stands out from its surroundings.
 */
export const tonneauCover = (paint: Paint) =>
  shadow(164, 92) +
  shape('M8 102H92L104 62H142Q154 64 166 94L190 102Q196 106 194 144H8Z', steel.pale) +
  shape('M112 70H138Q148 72 156 94H106Z', '#FFFFFF') +
  stroke('M132 70V140', steel.main, 3) +
  rect(8, 104, 186, 5, steel.main) +
  circle(46, 146, 21, rubber.main) +
  circle(46, 146, 10, steel.main) +
  circle(158, 146, 21, rubber.main) +
  circle(158, 146, 10, steel.main) +
  rect(4, 90, 92, 12, paint.deep, 3) +
  rect(4, 88, 52, 9, paint.main, 3) +
  stroke('M90 88L54 48', paint.deep, 11) +
  stroke('M88 86L54 46', paint.main, 8) +
  stroke('M72 94L76 70', steel.deep, 4);
