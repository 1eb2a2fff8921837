import { getTruncatedDisplayName } from './vehicleTexts';

// In the third case year and make occur twice, so the split gives three parts and the name stays
// whole. A missing make also leaves it uncut.
test.each([
  ['2019 Honda Civic LX', '2019', 'Honda', 'Civic LX'],
  ['2019 Honda', '2019', 'Honda', ''],
  ['2019 Honda or 2019 Honda', '2019', 'Honda', '2019 Honda or 2019 Honda'],
  ['2019 Honda Civic LX', '2019', '', '2019 Honda Civic LX'],
  [undefined, '2019', 'Honda', ''],
])('the name %p of a %s %s is cut to %p', (displayName, year, make, shown) => {
  expect(getTruncatedDisplayName(displayName, year, make)).toBe(shown);
});
