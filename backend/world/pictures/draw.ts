/** What a drawing is painted with: the colours of the brand, lighter and darker ones for the light. */
export interface Paint {
  main: string;
  pale: string;
  deep: string;
  accent: string;
  brand: string;
}

/** The same materials in all drawings. The light comes from the upper left. */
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

/** Turned around the middle of the drawing, and made smaller where the corners would be cut off. */
export const turned = (degrees: number, content: string, scale = 1) =>
  `<g transform="translate(100 100) rotate(${degrees}) scale(${scale}) translate(-100 -100)">${content}</g>`;

export const moved = (x: number, y: number, content: string, scale = 1) =>
  `<g transform="translate(${x} ${y}) scale(${scale})">${content}</g>`;

/** The same thing several times. */
export const times = (count: number, draw: (index: number) => string) =>
  Array.from({ length: count }, (_, index) => draw(index)).join('');

/** The same thing several times around a point. */
export const around = (count: number, x: number, y: number, content: string, from = 0) =>
  times(count, (index) => `<g transform="rotate(${from + (360 / count) * index} ${x} ${y})">${content}</g>`);

/** A text that takes the room it is given, because nobody knows which typefaces a viewer has. */
export const text = (words: string, x: number, y: number, width: number, colour: string, size: number) =>
  `<text x="${x}" y="${y}" fill="${colour}" font-family="'Barlow Condensed','Arial Narrow',Arial,sans-serif" font-size="${size}" font-weight="700" text-anchor="middle" textLength="${width}" lengthAdjust="spacingAndGlyphs">${words.replace('&', '&amp;')}</text>`;

export const brandName = ({ brand }: Paint, x: number, y: number, width: number, colour: string, size = 14) =>
  text(brand.toUpperCase(), x, y, Math.min(width, Math.round(brand.length * size * 0.56)), colour, size);

/** The shadow on the table. */
export const shadow = (y: number, across: number, x = 100) => oval(x, y, across, 5, '#EDEEF0');
