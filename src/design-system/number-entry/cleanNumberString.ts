/** Keeps the digits, the first point and the first minus sign, wherever they stand. */
export const cleanNumberString = (text: string): string =>
  text
    .replace(/[^\d.-]/g, '')
    .replace(/[.-]/g, (sign, position: number, all: string) => (all.indexOf(sign) === position ? sign : ''));
