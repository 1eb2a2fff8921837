/*
 * Checks the number helpers with edge cases: stray signs, exponents, decimal fractions, NaN and
 * contradicting bounds.
 */
import { addDecimals, cleanNumberString, getNumberWithinBoundaries, toDecimalText } from './numbers';

it('removes characters that do not belong to a number', () => {
  const typed = ['1.2.3', '--5', '5-3', '1,5', '+2e3 km', ''];
  expect(typed.map(cleanNumberString)).toEqual(['1.23', '-5', '5-3', '15', '23', '']);
});

it('formats a number in plain digits that parse to the same number', () => {
  const texts = ['7', '0.5', '-0.0000001', '0.00000125', '1250000000000000000000000'];
  expect(texts.map(Number).map(toDecimalText)).toEqual(texts);
});

it('adds without rounding errors', () => {
  expect([
    addDecimals(0.1, 0.2),
    addDecimals(0.3, -0.1),
    addDecimals(-0.5, 0.25),
    addDecimals(1e21, 1),
    addDecimals(1e-7, 2),
  ]).toEqual([0.3, 0.2, -0.25, 1e21, 2.0000001]);
  // NaN has to skip the digit arithmetic, because `BigInt` throws on such text.
  expect(addDecimals(NaN, 1)).toBeNaN();
});

it('checks the upper bound first', () => {
  const clamp = (value: number, min?: number, max?: number) => getNumberWithinBoundaries({ value, min, max });
  // In the last two, the minimum 9 is above the maximum 4: 5 exceeds 4 and gives 4, while 3 passes
  // that check and is raised to 9.
  expect([clamp(5), clamp(5, 6), clamp(5, 0, 4), clamp(5, 9, 4), clamp(3, 9, 4)]).toEqual([5, 6, 4, 4, 9]);
});
