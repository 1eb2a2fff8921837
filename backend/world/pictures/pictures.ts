import * as brakes from './brakes';
import * as cabin from './cabin';
import * as chassis from './chassis';
import * as containers from './containers';
import { brandName, moved, rect, shadow, shape, type Paint } from './draw';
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

/** The box that it comes in. */
export const drawBox = (name: PictureName, brand: Brand) => {
  const paint = paintOf(brand);
  return onWhite(
    shadow(186, 84) +
      shape('M18 44L40 22H190L168 44Z', paint.pale) +
      shape('M168 44L190 22V160L168 184Z', paint.deep) +
      rect(18, 44, 150, 140, paint.main) +
      rect(18, 76, 150, 94, '#FFFFFF') +
      brandName(paint, 93, 68, 130, paint.accent, 24) +
      moved(49, 79, drawings[name](paint), 0.44),
  );
};
