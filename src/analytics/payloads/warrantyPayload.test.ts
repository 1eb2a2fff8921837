/*
 * Checks how a warranty's date, status and type combine into the reported status, with dates
 * chosen around the limit of 30 days. The expectations hold only while the clock stands at the day
 * named below.
 */
import { parseWarrantyData } from './warrantyPayload';

const purchasedItem = { itemId: '123', partNumber: 'GS1210', itemName: 'Brake Pads' };

// Today is June 15, 2026.
test.each([
  ['7/15/2026', 'ACTIVE', 'REGULAR', 'ExpiringSoon'],
  ['7/16/2026', 'ACTIVE', 'REGULAR', 'Active'],
  ['6/1/2026', 'ACTIVE', 'REGULAR', 'ExpiringSoon'],
  ['7/1/2026', 'ACTIVE', 'LIFETIME', 'Active'],
  ['7/1/2026', 'CANCELLED', 'REGULAR', 'Cancelled'],
  ['', 'ACTIVE', 'REGULAR', 'Active'],
])(
  'a warranty until "%s" that is %s and %s is reported as %s',
  (date, status, warrantyType, warrantyStatus) => {
    // July 15 is exactly 30 days away and still counts as soon, while July 16 is 31. The empty
    // date leaves a time without a day, which isn't soon.
    const warrantyTerms = { expirationTimestamp: `${date} 11:59:59 PM`, warrantyType };
    expect(parseWarrantyData([{ status, warrantyTerms, purchasedItem }])).toEqual({
      productIdList: ['123'],
      productPartnumberList: ['GS1210'],
      productPartList: ['Brake Pads'],
      warrantyStatus: [warrantyStatus],
      productFindingMethod: 'My Warranties',
    });
  },
);

test('without warranties there is no finding method', () => {
  expect(parseWarrantyData([])).toMatchObject({ warrantyStatus: [], productFindingMethod: '' });
});
