/*
 * Builds logos out of coloured SVG paths with known sizes. `word`, `shape` and `badge` make the
 * first pieces, while `plate`, `beside` and `below` combine pieces by shifting their shapes and
 * working out the new outer size. Shifting copies the shapes, so one piece can be used in several
 * logos. The order of the list is the order of drawing, so a plate comes before what lies on it.
 */
import { mark } from './mark';
import { words } from './words';

/**
 * `x` and `y` are in the units of the whole logo and aren't multiplied by `scale`.
 */
interface Shape {
  path: string;
  color: string;
  x: number;
  y: number;
  scale: number;
}

/** A part of a logo, with its size. Parts are combined into larger ones. */
export interface Piece {
  width: number;
  height: number;
  shapes: Shape[];
}

const move = ({ shapes }: Piece, x: number, y: number) =>
  shapes.map((shape) => ({ ...shape, x: shape.x + x, y: shape.y + y }));

export function word(text: keyof typeof words, height: number, color: string): Piece {
  const { width, path } = words[text];
  // Words are drawn 100 high, so a height of 24 gives a scale of 0.24.
  const scale = height / 100;
  return { width: width * scale, height, shapes: [{ path, color, x: 0, y: 0, scale }] };
}

/** A word that is scaled to a given width. */
export const wordAcross = (text: keyof typeof words, width: number, color: string) =>
  word(text, (width / words[text].width) * 100, color);

export function shape(path: string, width: number, height: number, color: string): Piece {
  return { width, height, shapes: [{ path, color, x: 0, y: 0, scale: 1 }] };
}

/**
 * Goes clockwise in relative steps. `radius` may be at most half of the shorter side, or the
 * straight lines turn negative and run backwards.
 */
const getPlatePath = (width: number, height: number, radius: number) => {
  const corner = (x: number, y: number) => `a${radius} ${radius} 0 0 1 ${x} ${y}`;
  return (
    `M${radius} 0h${width - 2 * radius}${corner(radius, radius)}v${height - 2 * radius}${corner(-radius, radius)}` +
    `h${2 * radius - width}${corner(-radius, -radius)}v${2 * radius - height}${corner(radius, -radius)}z`
  );
};

export function plate(piece: Piece, [across, down]: [number, number], color: string, radius = 3): Piece {
  const width = piece.width + 2 * across;
  const height = piece.height + 2 * down;
  return {
    width,
    height,
    shapes: [
      { path: getPlatePath(width, height, radius), color, x: 0, y: 0, scale: 1 },
      ...move(piece, across, down),
    ],
  };
}

/** The brand's mark on its plate. */
export function badge(height: number, colors: { ground: string; letter: string; nut: string }): Piece {
  // At a height of 40, the inset is 4, the mark is scaled by 32 / 24, and the plate around it is
  // 40 again.
  const inset = height * 0.1;
  const scale = (height - 2 * inset) / 24;
  const position = { x: 0, y: 0, scale };
  const letterMark: Piece = {
    width: 24 * scale,
    height: 24 * scale,
    shapes: [
      { path: mark.letter, color: colors.letter, ...position },
      { path: mark.nut, color: colors.nut, ...position },
    ],
  };
  return plate(letterMark, [inset, inset], colors.ground, height * 0.14);
}

/**
 * Needs at least one piece, as `Math.max` of nothing is -Infinity.
 */
export function beside(gap: number, ...pieces: Piece[]): Piece {
  const height = Math.max(...pieces.map((piece) => piece.height));
  let x = 0;
  const shapes = pieces.flatMap((piece) => {
    const movedPiece = move(piece, x, (height - piece.height) / 2);
    x += piece.width + gap;
    return movedPiece;
  });
  // The loop adds a gap after the last piece too, which is taken off here.
  return { width: x - gap, height, shapes };
}

export function below(gap: number, align: 'start' | 'center', ...pieces: Piece[]): Piece {
  const width = Math.max(...pieces.map((piece) => piece.width));
  let y = 0;
  const shapes = pieces.flatMap((piece) => {
    const movedPiece = move(piece, align === 'center' ? (width - piece.width) / 2 : 0, y);
    y += piece.height + gap;
    return movedPiece;
  });
  return { width, height: y - gap, shapes };
}
