import * as brakes from './brakes';
import * as cabin from './cabin';
import * as chassis from './chassis';
import * as containers from './containers';
import { brandName, move, rect, shadow, shape, times, rotate, type Paint } from './draw';
import * as electrical from './electrical';
import * as engine from './engine';
import * as outside from './outside';
import { shade } from './shade';
import * as tools from './tools';

const drawings = {
  ...brakes,
  ...cabin,
  ...chassis,
  ...containers,
  ...electrical,
  ...engine,
  ...outside,
  ...tools,
} satisfies Record<string, (paint: Paint) => string>;

export type PictureName = keyof typeof drawings;

export const isPictureName = (name: string): name is PictureName => Object.hasOwn(drawings, name);

interface Brand {
  name: string;
  colours: [string, string];
}

const paintOf = ({ name, colours: [main, accent] }: Brand): Paint => ({
  main,
  accent,
  brand: name,
  pale: shade(main, 0.28),
  deep: shade(main, -0.3),
});

const onWhite = (content: string) =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="660" height="660" viewBox="-10 -10 220 220"><rect x="-10" y="-10" width="220" height="220" fill="#FFFFFF"/>${content}</svg>`;

/** A product in the colours of its brand. */
export const drawProduct = (name: PictureName, brand: Brand) => onWhite(drawings[name](paintOf(brand)));

const LAYERS = 14;
/** The minimum width when seen from the side, as a share of the full width. */
const THINNEST = 0.12;

/** A product on a turntable. Several copies behind each other give it depth. */
export const drawTurned = (name: PictureName, brand: Brand, degrees: number) => {
  const angle = (degrees / 180) * Math.PI;
  const facing = Math.cos(angle);
  const width = (facing < 0 ? -1 : 1) * Math.max(Math.abs(facing), THINNEST);
  const layer = (index: number) => {
    const depth = (index / (LAYERS - 1) - 0.5) * 36 * Math.sign(facing);
    const x = 100 + depth * Math.sin(angle);
    return `<use href="#part" transform="translate(${x} 0) scale(${width} 1) translate(-100 0)"/>`;
  };
  const part = `<defs><g id="part">${drawings[name](paintOf(brand))}</g></defs>`;
  return onWhite(part + times(LAYERS, layer));
};

/** The box of a product. */
export const drawBox = (name: PictureName, brand: Brand) => {
  const paint = paintOf(brand);
  return onWhite(
    shadow(186, 84) +
      shape('M18 44L40 22H190L168 44Z', paint.pale) +
      shape('M168 44L190 22V160L168 184Z', paint.deep) +
      rect(18, 44, 150, 140, paint.main) +
      rect(18, 76, 150, 94, '#FFFFFF') +
      brandName(paint, 93, 68, 130, paint.accent, 24) +
      move(49, 79, drawings[name](paint), 0.44),
  );
};

/**
 * A product without a background, with a shadow that suits the colour behind it. Its size is 200 by 200, as in
 * `draw.ts`.
 */
export const drawOn = (name: PictureName, brand: Brand, ground: string) =>
  drawings[name](paintOf(brand)).replaceAll('#EDEEF0', shade(ground, -0.25));

/** The backgrounds of customers' photos: a workbench, a garage floor, a driveway and grass. */
const grounds = ['#B98B5E', '#A9ADB1', '#8B8783', '#7E9A5B'];

/** A customer's photo of a product. */
export const drawPhoto = (name: PictureName, brand: Brand, number: number) => {
  const ground = grounds[number % grounds.length]!;
  const drawing = drawOn(name, brand, ground);
  const boards = times(5, (index) => rect(0, 40 * index, 280, 2, shade(ground, -0.12)));
  return `<svg xmlns="http://www.w3.org/2000/svg" width="840" height="600" viewBox="0 0 280 200">${
    rect(0, 0, 280, 200, ground) +
    boards +
    move(40 + 12 * (number % 3), 14, rotate(number * 7 - 9, drawing, 0.86))
  }</svg>`;
};
