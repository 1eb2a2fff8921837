/** Keeps the digits, the first point and the first minus sign at any position. */
export const cleanNumberString = (text: string): string =>
  text
    .replace(/[^\d.-]/g, '')
    .replace(/[.-]/g, (sign, position: number, all: string) => (all.indexOf(sign) === position ? sign : ''));

interface Bounded {
  value: number;
  min?: number;
  max?: number;
}

/** Checks the upper bound first, which matters when `min` is above `max`. */
export function getNumberWithinBoundaries({ value, min, max }: Bounded): number {
  if (max !== undefined && value > max) return max;
  if (min !== undefined && value < min) return min;
  return value;
}

/** The shortest text that parses to the same number, without an exponent: 1e-7 gives "0.0000001". */
export function toDecimalText(value: number): string {
  const [mantissa = '', power] = String(value).split('e');
  if (power === undefined) return mantissa;
  const [whole = '', fraction = ''] = mantissa.replace('-', '').split('.');
  const sign = value < 0 ? '-' : '';
  const decimalPlaces = Number(power);
  return decimalPlaces < 0
    ? `${sign}0.${(whole + fraction).padStart(fraction.length - decimalPlaces, '0')}`
    : `${sign}${whole}${fraction.padEnd(decimalPlaces, '0')}`;
}

/** Adds without binary rounding errors, in whole units of the last decimal place: 0.1 + 0.2 is 0.3. */
export function addDecimals(first: number, second: number): number {
  if (!Number.isFinite(first) || !Number.isFinite(second)) return first + second;
  const numbers = [first, second].map((number) => toDecimalText(number).split('.'));
  const decimalPlaces = Math.max(...numbers.map(([, fraction = '']) => fraction.length));
  const sum = numbers.reduce(
    (total, [whole = '', fraction = '']) => total + BigInt(whole + fraction.padEnd(decimalPlaces, '0')),
    BigInt(0),
  );
  return Number(`${sum}e-${decimalPlaces}`);
}
