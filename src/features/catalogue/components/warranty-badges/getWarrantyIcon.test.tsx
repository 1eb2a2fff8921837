import { getWarrantyIcon, getWarrantyLabel } from './getWarrantyIcon';

test.each([
  ['2 Year Warranty', true, 'Year Warranty'],
  ['Lifetime Warranty', true, 'Lifetime Warranty'],
  ['Limited-Lifetime', true, 'Limited-Lifetime Warranty'],
  // No badge has this number. The lifetime badge must not show, and the text must keep its number.
  ['10 Year Warranty', false, '10 Year Warranty'],
  ['90 Day Warranty', false, '90 Day Warranty'],
])('%s has a badge: %s', (warranty, hasBadge, label) => {
  expect(!!getWarrantyIcon(warranty)).toBe(hasBadge);
  expect(getWarrantyLabel(warranty)).toBe(label);
});
