/*
 * Draws a whole vehicle from the side as a complete SVG image. `paintFor` turns free text into the
 * name of a paint, and `drawVehicle` takes that name with a body type and picks the drawing. Most
 * bodies share the function `car`, which fills in an outline from a table; motorcycles, ATVs and
 * watercraft have functions of their own. All the drawings use the same field of 220 by 106 with
 * the front at the right, which is why a marked point can be given in those units.
 */
import type { Body } from '../vehicles/makeTable';
import { circle, rect, rubber, shape, steel, stroke } from './draw';
import { shade } from './shade';

/**
 * What differs between the bodies that `car` draws. The paths use the units of the 220 by 106
 * field.
 */
interface Outline {
  /** Drawn from the rear at the left to the front at the right. */
  paint: string;
  /**
   * The windows, as one path with a closed part for each, laid over the paint.
   */
  glass: string;
  /**
   * The x of the rear and the front wheel. Their height is fixed in `car`.
   */
  wheels: [number, number];
  /**
   * The radius, 17 if left out.
   */
  wheelSize?: number;
}

/**
 * All the outlines end at y = 80, where the sill and the wheels of `car` expect the lower edge. A
 * body that is absent here needs an entry in `similar` or `otherBodies` in `drawVehicle`.
 */
const outlines = {
  compact: {
    paint: 'M16 80V62Q16 48 34 44L60 24Q68 18 82 18H116Q130 18 144 28L164 44Q200 46 206 62V80Z',
    glass: 'M62 30Q68 25 80 25H98V44H46ZM104 25H116Q126 25 136 32L152 44H104Z',
    wheels: [54, 166],
  },
  midsize: {
    paint: 'M10 80V58Q12 48 42 46L70 26Q78 20 92 20H118Q132 20 146 30L168 45Q206 48 210 62V80Z',
    glass: 'M74 31Q80 27 92 27H104V46H54ZM110 27H118Q128 27 138 34L156 46H110Z',
    wheels: [52, 168],
  },
  sports: {
    paint: 'M10 80V60Q14 50 50 48L84 32Q92 28 104 28H116Q130 28 146 38L162 48Q208 50 212 66V80Z',
    glass: 'M86 38Q94 34 104 34H112V49H60ZM118 34Q130 35 150 49H118Z',
    wheels: [50, 170],
  },
  'small SUV': {
    paint: 'M16 80V52Q16 40 28 38L46 18Q50 13 62 13H118Q132 13 144 24L160 40Q200 42 206 58V80Z',
    glass: 'M54 24Q57 20 64 20H80V40H40ZM86 20H112V40H86ZM118 20Q128 20 136 28L148 40H118Z',
    wheels: [54, 166],
    wheelSize: 18,
  },
  SUV: {
    paint: 'M10 80V42Q10 36 18 34L28 14Q31 8 42 8H124Q138 8 148 20L162 38Q204 40 210 54V80Z',
    glass: 'M36 18Q38 15 44 15H66V36H26ZM72 15H104V36H72ZM110 15H122Q134 15 142 25L150 36H110Z',
    wheels: [50, 168],
    wheelSize: 20,
  },
  pickup: {
    paint: 'M8 80V44H92L96 20Q98 10 110 10H134Q146 10 154 22L166 40Q206 42 212 56V80Z',
    glass: 'M102 20Q104 17 112 17H124V40H99ZM130 17Q142 17 148 26L156 40H130Z',
    wheels: [48, 172],
    wheelSize: 20,
  },
  van: {
    paint: 'M10 80V20Q10 8 24 8H130Q146 8 158 24L176 44Q206 48 210 60V80Z',
    glass: 'M24 16H64V38H20V20Q20 16 24 16ZM70 16H108V38H70ZM114 16H130Q140 16 150 28L160 40H114Z',
    wheels: [48, 170],
    wheelSize: 18,
  },
  motorhome: {
    paint: 'M6 80V6Q6 2 12 2H150Q160 2 164 14L170 40Q206 44 212 58V80Z',
    glass: 'M22 16H56V34H22ZM68 16H102V34H68ZM126 22H146Q152 22 156 34L158 44H126Z',
    wheels: [48, 176],
  },
} satisfies Partial<Record<Body, Outline>>;

/**
 * Tyre, rim and hub around one centre. The inner radii are shares of `size`, so 25 gives 14.5 and
 * 4.5.
 */
const wheel = (x: number, y: number, size: number) =>
  circle(x, y, size, rubber.deep) +
  circle(x, y, size * 0.58, steel.main) +
  circle(x, y, size * 0.18, rubber.main);

/**
 * Behind each wheel lies a dark circle, 4 larger and 2 higher, which forms the wheel arch with a
 * gap of 6 above the tyre. With the largest wheels, 20, it reaches 82 + 24 = 106, the very bottom
 * of the image.
 */
const car = ({ paint, glass, wheels, wheelSize = 17 }: Outline, colour: string) =>
  shape(paint, colour) +
  shape(glass, '#BFD3E0') +
  stroke('M16 62H204', shade(colour, -0.18), 2.5) +
  rect(8, 74, 206, 8, rubber.main, 3) +
  rect(200, 56, 10, 7, '#FFF1B8', 3) +
  rect(9, 56, 6, 9, '#C5283D', 2) +
  wheels.map((x) => circle(x, 82, wheelSize + 4, shade(colour, -0.45)) + wheel(x, 84, wheelSize)).join('');

/**
 * The wheels reach down to 76 + 25 = 101, the same ground line as a car with wheels of the default
 * size.
 */
const motorcycle = (colour: string) =>
  wheel(50, 76, 25) +
  wheel(170, 76, 25) +
  stroke('M170 76L142 24M50 76L92 70L136 70', steel.deep, 8) +
  shape('M84 50H140L132 82H92Z', steel.deep) +
  shape('M92 40Q110 20 146 30L150 46Q120 58 96 52Z', colour) +
  shape('M36 38Q64 36 92 44L96 54Q64 56 36 44Z', rubber.main) +
  stroke('M142 24L126 14M146 30H158', rubber.main, 6) +
  circle(158, 34, 8, '#FFF1B8') +
  stroke('M94 86L40 92', steel.main, 8);

/**
 * The coloured body comes before the wheels, so the tyres lie in front of the fenders.
 */
const quad = (colour: string) =>
  shape('M44 44H172L180 60H36Z', rubber.main) +
  shape('M22 58Q26 38 60 38L74 54H140L152 34Q188 34 198 56L176 54L150 66H64L44 54Z', colour) +
  shape('M78 34H126L136 48H74Z', rubber.main) +
  stroke('M148 38L136 16H124M30 32H68M158 28H194', rubber.main, 5) +
  wheel(50, 74, 25) +
  wheel(172, 74, 25) +
  rect(186, 44, 10, 8, '#FFF1B8', 3);

/**
 * In the path of the water, each T mirrors the previous curve, so the waves alternate every 36
 * units without control points of their own.
 */
const watercraft = (colour: string) =>
  shape('M10 62Q110 74 212 50Q196 84 160 88H36Q14 84 10 62Z', shade(colour, -0.3)) +
  shape('M10 62Q40 46 92 50L120 26Q140 22 150 40L212 50Q110 76 10 62Z', colour) +
  shape('M34 42Q70 34 104 44L96 54Q60 52 34 54Z', rubber.main) +
  stroke('M124 28L112 18', rubber.main, 6) +
  stroke('M2 94Q20 86 38 94T74 94T110 94T146 94T182 94T218 94', '#8FC1DE', 5);

/**
 * The order matters to `paintFor`, which takes the first name found in the text: "black and white"
 * gives black. The values need six hex digits, because `shade` reads them in pairs.
 */
const paints = {
  gray: '#8D949C',
  black: '#3A3E44',
  white: '#E3E7EA',
  silver: '#B9C0C6',
  red: '#B3261E',
  blue: '#2F6FB7',
  green: '#2E7D4F',
  yellow: '#E0AE1F',
  orange: '#E4672B',
  brown: '#7A5A43',
  gold: '#B99B5F',
};
/**
 * The name of a colour here, unlike the `Paint` of `draw.ts`, which holds a brand's colours.
 */
type Paint = keyof typeof paints;

/** The paint that is closest to the colour in the customer's words. */
export const paintFor = (color = ''): Paint =>
  (Object.keys(paints) as Paint[]).find((name) => color.toLowerCase().includes(name)) ?? 'gray';

/** A vehicle from the side, without a background. `mark` marks the place of a component. */
export const drawVehicle = (body: Body, paint: Paint, mark?: [number, number]) => {
  // Bodies that borrow the outline of another.
  const similar: Partial<Record<Body, keyof typeof outlines>> = {
    'full size': 'midsize',
    'big pickup': 'pickup',
  };
  // Bodies that don't fit the scheme of `car`.
  const otherBodies: Partial<Record<Body, (colour: string) => string>> = {
    motorcycle,
    ATV: quad,
    watercraft,
  };
  // A drawing of its own wins. Otherwise 'big pickup' becomes 'pickup' through `similar`, and a
  // body such as 'van' is looked up under its own name.
  const drawing =
    otherBodies[body]?.(paints[paint]) ??
    car(outlines[similar[body] ?? (body as keyof typeof outlines)], paints[paint]);
  // The mark comes after the drawing, so the vehicle can't cover it.
  return `<svg xmlns="http://www.w3.org/2000/svg" width="440" height="212" viewBox="0 0 220 106">${drawing}${
    mark
      ? circle(...mark, 13, '#FFFFFF') + circle(...mark, 10, '#F26100') + circle(...mark, 4, '#FFFFFF')
      : ''
  }</svg>`;
};
