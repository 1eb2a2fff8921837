// Converts words and letters to outlines in the brand's font: node scripts/drawLogoWords.mjs
import { readFileSync, writeFileSync } from 'node:fs';
import { fileURLToPath } from 'node:url';

const capHeight = 100;
/** Each word with its letter spacing. */
const words = {
  KESTROVA: 5,
  'AUTO PARTS': 60,
  REWARDS: 5,
  PRO: 5,
  PLOVAN: 5,
  CORRIDA: 5,
  TAVRIN: 5,
};
/** The letters for the back end's pictures, because an SVG in an `img` can't use the page's fonts. */
const alphabet = Array.from("ABCDEFGHIJKLMNOPQRSTUVWXYZabcdefghijklmnopqrstuvwxyz0123456789 /&,.:-'");
// Pairs of letters with a gap that looks too wide without this correction.
const kerning = { OV: -3, VA: -9, AV: -9, TA: -7, TO: -3, RT: -2, PA: -8, WA: -6, LO: -3, DA: -2 };

const fontFile =
  'node_modules/@expo-google-fonts/barlow-condensed/800ExtraBold/BarlowCondensed_800ExtraBold.ttf';
const root = new URL('../', import.meta.url);
const font = readFileSync(new URL(fontFile, root));

const tables = Object.fromEntries(
  Array.from({ length: font.readUInt16BE(4) }, (_, index) => {
    const entry = 12 + index * 16;
    return [font.toString('latin1', entry, entry + 4), font.readUInt32BE(entry + 8)];
  }),
);

/** The glyph of a letter, found in the font's character map (a segment table, format 4). */
function getGlyph(letter) {
  const code = letter.codePointAt(0);
  for (let index = 0; index < font.readUInt16BE(tables.cmap + 2); index++) {
    const map = tables.cmap + font.readUInt32BE(tables.cmap + 4 + index * 8 + 4);
    if (font.readUInt16BE(map) !== 4) continue;
    const size = font.readUInt16BE(map + 6); // twice the number of segments
    for (let segment = 0; segment < size; segment += 2) {
      if (font.readUInt16BE(map + 14 + segment) < code) continue;
      const start = font.readUInt16BE(map + 16 + size + segment);
      const delta = font.readUInt16BE(map + 16 + size * 2 + segment);
      const offsetAt = map + 16 + size * 3 + segment;
      const offset = font.readUInt16BE(offsetAt);
      const glyph = offset ? font.readUInt16BE(offsetAt + offset + (code - start) * 2) : code;
      return (glyph + delta) & 0xffff;
    }
  }
  throw new Error(`The font has no letter ${letter}.`);
}

function getAdvance(glyph) {
  const last = font.readUInt16BE(tables.hhea + 34) - 1;
  return font.readUInt16BE(tables.hmtx + Math.min(glyph, last) * 4);
}

/** The contours of a glyph that consists of other glyphs, such as a colon. */
function getParts(position) {
  const flags = font.readUInt16BE(position);
  if (flags & 0xc8 || !(flags & 2)) throw new Error('Only parts that are moved are read.');
  const [x, y] =
    flags & 1
      ? [font.readInt16BE(position + 4), font.readInt16BE(position + 6)]
      : [font.readInt8(position + 4), font.readInt8(position + 5)];
  const part = getContours(font.readUInt16BE(position + 2)).map((contour) =>
    contour.map((point) => ({ ...point, x: point.x + x, y: point.y + y })),
  );
  return flags & 32 ? [...part, ...getParts(position + (flags & 1 ? 8 : 6))] : part;
}

/**
 * The closed contours of a glyph. Each is a list of { x, y, on }, where `on` tells points on the line from control
 * points.
 */
function getContours(glyph) {
  const long = font.readUInt16BE(tables.head + 50);
  const getOffset = (index) =>
    long ? font.readUInt32BE(tables.loca + index * 4) : font.readUInt16BE(tables.loca + index * 2) * 2;
  if (getOffset(glyph) === getOffset(glyph + 1)) return [];
  let position = tables.glyf + getOffset(glyph);
  const count = font.readInt16BE(position);
  position += 10;
  if (count < 0) return getParts(position);
  const ends = Array.from({ length: count }, (_, index) => font.readUInt16BE(position + index * 2));
  position += count * 2;
  position += 2 + font.readUInt16BE(position); // hinting instructions
  const total = ends.at(-1) + 1;

  const flags = [];
  while (flags.length < total) {
    const flag = font[position++];
    flags.push(flag);
    if (flag & 8) for (let repeat = font[position++]; repeat > 0; repeat--) flags.push(flag);
  }
  const readAxis = (short, same) => {
    let value = 0;
    return flags.map((flag) => {
      if (flag & short) value += flag & same ? font[position++] : -font[position++];
      else if (!(flag & same)) {
        value += font.readInt16BE(position);
        position += 2;
      }
      return value;
    });
  };
  const xs = readAxis(2, 16);
  const ys = readAxis(4, 32);
  const points = flags.map((flag, index) => ({ x: xs[index], y: ys[index], on: Boolean(flag & 1) }));
  return ends.map((end, index) => points.slice(index ? ends[index - 1] + 1 : 0, end + 1));
}

const middle = (a, b) => ({ x: (a.x + b.x) / 2, y: (a.y + b.y) / 2, on: true });

function toPath(contour, write) {
  const first = contour.findIndex((point) => point.on);
  const points = [...contour.slice(first), ...contour.slice(0, first + 1)];
  let path = `M${write(points[0])}`;
  for (let index = 1; index < points.length; index++) {
    const point = points[index];
    if (point.on) path += `L${write(point)}`;
    else {
      const next = points[index + 1];
      // Between two control points, the line passes through the point in the middle.
      path += `Q${write(point)} ${write(next.on ? next : middle(point, next))}`;
      if (next.on) index++;
    }
  }
  return `${path}z`;
}

const capTop = Math.max(
  ...getContours(getGlyph('K'))
    .flat()
    .map(({ y }) => y),
);
const scale = capHeight / capTop;
const round = (value) => Number(value.toFixed(1));

function draw([word, letterSpacing]) {
  let left = 0;
  let path = '';
  let right = 0;
  [...word].forEach((letter, index) => {
    left += kerning[word.slice(index - 1, index + 1)] ?? 0;
    const glyph = getGlyph(letter);
    const contours = getContours(glyph);
    const xs = contours.flat().map(({ x }) => x);
    // The first letter starts exactly at the left edge, so that the word aligns with what is above it.
    if (index === 0) left = -Math.min(...xs) * scale;
    for (const contour of contours)
      path += toPath(contour, ({ x, y }) => `${round(left + x * scale)} ${round(capHeight - y * scale)}`);
    if (xs.length) right = left + Math.max(...xs) * scale;
    left += getAdvance(glyph) * scale + letterSpacing;
  });
  return { width: round(right), path };
}

/** A letter with its advance width. */
function drawLetter(letter) {
  const glyph = getGlyph(letter);
  const write = ({ x, y }) => `${round(x * scale)} ${round(capHeight - y * scale)}`;
  const path = getContours(glyph).map((contour) => toPath(contour, write));
  return { width: round(getAdvance(glyph) * scale), path: path.join('') };
}

function write(name, drawings, file) {
  const entries = drawings.map(([words, { width, path }]) => {
    const key = /^(\w+)$/.test(words) ? words : words === "'" ? `"'"` : `'${words}'`;
    return `  ${key}: {\n    width: ${width},\n    path: '${path}',\n  },\n`;
  });
  writeFileSync(
    fileURLToPath(new URL(file, root)),
    `/** Outlines of letters, ${capHeight} high. scripts/drawLogoWords.mjs creates them from Barlow Condensed (SIL Open Font License). */
export const ${name} = {
${entries.join('')}};
`,
  );
}
write(
  'words',
  Object.entries(words).map((entry) => [entry[0], draw(entry)]),
  'src/design-system/logos/words.ts',
);
write(
  'letters',
  alphabet.map((letter) => [letter, drawLetter(letter)]),
  'backend/world/pictures/letters.ts',
);
