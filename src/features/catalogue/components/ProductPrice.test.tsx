/*
 * Checks how prices are split into dollars and cents, when "Not Available" replaces them, and how
 * the core deposit is shown.
 */
import { render, screen } from '@testing-library/react-native';
import { CorePrice, ProductPrice } from './ProductPrice';

/**
 * Gives undefined if the part isn't rendered, which the rows without a price rely on.
 */
const part = (which: string) => screen.queryByTestId(`product-price-${which}-part`)?.props.children;

// Cents are padded and cut, not rounded: "12.5" gives 50 and "12.999" gives 99.
test.each([
  ['12.5', 12, '50'],
  ['12.999', 12, '99'],
  [7, 7, '00'],
  ['0.00', undefined, undefined],
  ['', undefined, undefined],
])('%p shows %p dollars and %p cents', (price, dollars, cents) => {
  render(<ProductPrice price={price} strikethroughPrice="24.9" />);
  expect([part('second'), part('third')]).toEqual([dollars && String(dollars), cents]);
  expect(!!screen.queryByText('Not Available')).toBe(!cents);
  // The former price appears only beside a current one, padded from 24.9 to $24.90.
  expect(!!screen.queryByText('$24.90')).toBe(!!cents);
});

test('a total of $0 shows as a price, and a deposit shows without cents', () => {
  render(<ProductPrice price="0" displayZeroPrice />);
  expect([part('second'), part('third')]).toEqual(['0', '00']);
  render(<CorePrice price="22.5" />);
  expect(screen.getByText('+$22 Refundable Core Deposit')).toBeTruthy();
  render(<CorePrice price="0.0" />);
  expect(screen.toJSON()).toBeNull();
});
