/*
 * Defines the variants of the brand's logo as functions, so that a piece is composed when its
 * variant is called. The layouts `regular`, `stacked` and `full` take a set of colours, and each
 * of the three sets is used with each of them. The legacy, pro and rewards variants put their
 * pieces together with fixed colours instead.
 */
import { badge, below, beside, type Piece, plate, word, wordAcross } from './compose';

const orange = '#F26D0D';
const ink = '#202124';
const white = '#FFFFFF';

interface Colors {
  letters: string;
  accent: string;
  /**
   * Follows the parameter of `badge`, so a colour added there must be given in each set here.
   */
  badge: Parameters<typeof badge>[1];
}

const onWhite: Colors = { letters: ink, accent: orange, badge: { ground: orange, letter: white, nut: ink } };
/** For dark backgrounds. */
const light: Colors = { letters: white, accent: white, badge: { ground: orange, letter: white, nut: ink } };
/** In a single colour, which the `color` prop sets. */
const dark: Colors = {
  letters: 'currentColor',
  accent: 'currentColor',
  badge: { ground: 'currentColor', letter: white, nut: white },
};

/** The name with a second line of the same width. */
function nameOver(
  second: 'AUTO PARTS' | 'REWARDS',
  height: number,
  color: string,
  secondColor: string,
): Piece {
  // The name is made first, as its width sets the scale of the second line. The height of that
  // line follows from its own proportions.
  const name = word('KESTROVA', height, color);
  return below(5, 'start', name, wordAcross(second, name.width, secondColor));
}

/**
 * The badge is 32 high, so the letters of 24 move down by 4 to be centred.
 */
const regular = ({ letters, badge: colors }: Colors) =>
  beside(8, badge(32, colors), word('KESTROVA', 24, letters));
const stacked = ({ letters, badge: colors }: Colors) =>
  below(8, 'center', badge(40, colors), word('KESTROVA', 20, letters));
const full = ({ letters, accent, badge: colors }: Colors) =>
  beside(8, badge(40, colors), nameOver('AUTO PARTS', 23.5, letters, accent));

/** The style of the old shop signs: letters on a plate, no mark. */
const sign = (lines: Piece) => plate(lines, [10, 8], ink);

export const logoVariants = {
  regular: () => regular(onWhite),
  stacked: () => stacked(onWhite),
  full: () => full(onWhite),
  // The plate adds 8 above and below the letters, which makes the sign 40 high.
  legacy: () => sign(word('KESTROVA', 24, orange)),
  'legacy-stacked': () => sign(nameOver('AUTO PARTS', 24, orange, white)),
  'legacy-full': () => beside(8, sign(word('KESTROVA', 24, orange)), word('AUTO PARTS', 12, ink)),
  light: () => regular(light),
  'light-stacked': () => stacked(light),
  'light-full': () => full(light),
  dark: () => regular(dark),
  'dark-stacked': () => stacked(dark),
  'dark-full': () => full(dark),
  // The plate of PRO is 16 + 2 * 4 = 24 high, the same as the name beside it, so neither moves.
  pro: () => beside(8, word('KESTROVA', 24, ink), plate(word('PRO', 16, white), [6, 4], orange)),
  'pro-full-stacked': () =>
    below(
      8,
      'center',
      badge(40, onWhite.badge),
      beside(6, word('KESTROVA', 20, ink), plate(word('PRO', 12, white), [5, 4], orange)),
      word('AUTO PARTS', 9, ink),
    ),
  'pro-optimized': () => beside(6, badge(32, onWhite.badge), word('PRO', 24, ink)),
  'rewards-stacked': () => below(8, 'center', badge(40, onWhite.badge), nameOver('REWARDS', 18, ink, orange)),
  'rewards-full': () => beside(8, badge(40, onWhite.badge), nameOver('REWARDS', 16.8, ink, orange)),
};
