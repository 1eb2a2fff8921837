import { letters } from './letters';

/** The colours of a drawing: those of the brand, and lighter and darker ones for light and shadow. */
export interface Paint {
  main: string;
  pale: string;
  deep: string;
  accent: string;
  brand: string;
}

/** The materials are the same in all drawings. The light comes from the upper left. */
export const steel = { pale: '#E6E9EC', main: '#BEC4CA', deep: '#8D949C', dark: '#5B6169' };
export const rubber = { pale: '#5A5F67', main: '#3A3E44', deep: '#25282C' };
export const brass = '#D2A13B';
export const copper = '#B96F3C';

export const rect = (x: number, y: number, width: number, height: number, fill: string, radius = 0) =>
  `<rect x="${x}" y="${y}" width="${width}" height="${height}" rx="${radius}" fill="${fill}"/>`;

export const circle = (x: number, y: number, radius: number, fill: string) =>
  `<circle cx="${x}" cy="${y}" r="${radius}" fill="${fill}"/>`;

export const oval = (x: number, y: number, across: number, down: number, fill: string) =>
  `<ellipse cx="${x}" cy="${y}" rx="${across}" ry="${down}" fill="${fill}"/>`;

export const shape = (path: string, fill: string) => `<path d="${path}" fill="${fill}"/>`;

export const stroke = (path: string, colour: string, width: number) =>
  `<path d="${path}" fill="none" stroke="${colour}" stroke-width="${width}" stroke-linecap="round" stroke-linejoin="round"/>`;

export const ring = (x: number, y: number, radius: number, colour: string, width: number) =>
  `<circle cx="${x}" cy="${y}" r="${radius}" fill="none" stroke="${colour}" stroke-width="${width}"/>`;

/** Rotates around the centre of the drawing. With a `scale`, the corners aren't cut off. */
export const rotate = (degrees: number, content: string, scale = 1) =>
  `<g transform="translate(100 100) rotate(${degrees}) scale(${scale}) translate(-100 -100)">${content}</g>`;

export const move = (x: number, y: number, content: string, scale = 1) =>
  `<g transform="translate(${x} ${y}) scale(${scale})">${content}</g>`;

export const times = (count: number, draw: (index: number) => string) =>
  Array.from({ length: count }, (_, index) => draw(index)).join('');

/** Repeats a drawing around a point. */
export const around = (count: number, x: number, y: number, content: string, from = 0) =>
  times(count, (index) => `<g transform="rotate(${from + (360 / count) * index} ${x} ${y})">${content}</g>`);

/**
 * Text is drawn as paths, because an SVG in an `img` can't use the page's fonts. This is the height of a capital
 * letter at size 1.
 */
const CAPITALS = 0.7;

const glyphs = (words: string) =>
  Array.from(words, (letter) => letters[letter as keyof typeof letters] ?? letters[' ']);

export const widthOf = (words: string, size: number) =>
  glyphs(words).reduce((sum, { width }) => sum + width, 0) * ((size * CAPITALS) / 100);

/** A line of text that begins at `left`. `y` is its baseline. */
export function line(words: string, left: number, y: number, size: number, colour: string) {
  const scale = (size * CAPITALS) / 100;
  let right = 0;
  const paths = glyphs(words).map(({ width, path }) => {
    right += width;
    return path && `<path transform="translate(${(right - width).toFixed(1)})" d="${path}"/>`;
  });
  const transform = `translate(${left.toFixed(1)} ${(y - size * CAPITALS).toFixed(1)}) scale(${scale.toFixed(4)})`;
  return `<g fill="${colour}" transform="${transform}">${paths.join('')}</g>`;
}

/** A line of text that is centred at `x`, and reduced if it is wider than `width`. */
export function text(words: string, x: number, y: number, width: number, colour: string, size: number) {
  const fitting = Math.min(size, (size * width) / widthOf(words, size));
  const lift = ((size - fitting) * CAPITALS) / 2;
  return line(words, x - widthOf(words, fitting) / 2, y - lift, fitting, colour);
}

export const brandName = ({ brand }: Paint, x: number, y: number, width: number, colour: string, size = 14) =>
  text(brand.toUpperCase(), x, y, width, colour, size);

/** The shadow below a product. */
export const shadow = (y: number, across: number, x = 100) => oval(x, y, across, 5, '#EDEEF0');
