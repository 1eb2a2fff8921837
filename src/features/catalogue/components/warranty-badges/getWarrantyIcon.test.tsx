import { getWarrantyIcon, getWarrantyLabel } from './getWarrantyIcon';

test.each([
  ['2 Year Warranty', true, 'Year Warranty'],
  ['Lifetime Warranty', true, 'Lifetime Warranty'],
  ['Limited-Lifetime', true, 'Limited-Lifetime Warranty'],
  // Neither a lifetime's badge nor a text that has lost its number.
  ['10 Year Warranty', false, '10 Year Warranty'],
  ['90 Day Warranty', false, '90 Day Warranty'],
])('%s tells how long it lasts, with its badge: %s', (warranty, hasBadge, label) => {
  expect(!!getWarrantyIcon(warranty)).toBe(hasBadge);
  expect(getWarrantyLabel(warranty)).toBe(label);
});
