/*
 * These tests build a short warranty record with the `warranty` helper and check the texts, table
 * rows and search strings made from it. Only the test of the last 30 days depends on today's date,
 * so it computes its expiration dates.
 */
import { dayjs } from '@/core/dayjs';
import type { WarrantyRecord, WarrantyType } from './warrantyRecords';
import {
  getWarrantyExpiry,
  getWarrantyInfoTableContents,
  getWarrantyInYears,
  searchWarranties,
  searchWarrantiesByAnyDate,
} from './warrantyTexts';

/**
 * The cast lets the record leave out fields such as the part number and the vehicle, so a test
 * can't rely on them.
 */
const warranty = (duration: string, lastDay: string, warrantyType: WarrantyType = 'REGULAR') =>
  ({
    status: 'ACTIVE',
    warrantyTerms: { duration, expirationTimestamp: `${lastDay} 11:59:59 PM`, warrantyType },
    purchasedItem: { itemDescription: 'Battery' },
    purchaseTransactionTimestamp: '1/31/2027 9:30:00 PM',
    purchaseStoreId: '000510',
  }) as WarrantyRecord;

// The last column tells whether the table has an expiration row. The row is missing only for the
// type LIFETIME with the year 9999, so the fifth case still has one.
test.each([
  ['P11M', '1/1/2028', 'REGULAR', '11-Month Warranty', true],
  ['P14M', '1/1/2028', 'REGULAR', '14-Month Warranty', true],
  ['P18M', '1/1/2028', 'REGULAR', '1.5-Year Warranty', true],
  ['P999M', '12/31/9999', 'LIFETIME', 'Lifetime Warranty', false],
  ['P999M', '12/31/9999', 'REGULAR', 'Lifetime Warranty', true],
  ['P999M', '1/1/2040', 'LIFETIME', 'Limited-Lifetime Warranty', true],
] as const)('terms of a warranty: %s until %s, %s', (duration, lastDay, type, terms, ends) => {
  const record = warranty(duration, lastDay, type);
  expect(getWarrantyInYears(duration, record.warrantyTerms.expirationTimestamp)).toBe(terms);
  const { partDetails, transactionDetails } = getWarrantyInfoTableContents(record);
  expect(partDetails.some(({ title }) => title === 'Exp. Date')).toBe(ends);
  expect(transactionDetails[1]).toMatchObject({ title: 'Store No.', value: '510' });
});

test('a warranty expires soon in its last 30 days, but not after them', () => {
  const inDays = (days: number) => warranty('P12M', dayjs().add(days, 'day').format('M/D/YYYY'));
  // Day 0 is the last day and still counts. At -1 the computed status is EXPIRED, which rules the
  // warning out although -1 is below 30.
  expect([31, 30, 0, -1].map((days) => getWarrantyExpiry(inDays(days)).expiresSoon)).toEqual([
    false,
    true,
    true,
    false,
  ]);
  expect(getWarrantyExpiry(warranty('P999M', '12/31/9999', 'LIFETIME')).expiresSoon).toBe(false);
});

test('a purchase in the evening is found by its own date', () => {
  // The purchase is at 9:30 PM, so a conversion from an American time zone to UTC would give
  // February 1.
  expect(searchWarranties(warranty('P12M', '1/31/2028'))).toContain('January Sunday 2027-1-31 1/31/2027');
});

test.each(['1/31/2027', '1/31/27', '01/31/2027', '01/31/27', 'January 31, 2027'])(
  'a purchase is found by %s',
  (day) => expect(searchWarrantiesByAnyDate(warranty('P12M', '1/31/2028'))).toContain(day),
);

test('the warranty of a shipped part has no store', () => {
  const { transactionDetails } = getWarrantyInfoTableContents({
    ...warranty('P24M', '1/31/2029'),
    purchaseStoreId: undefined,
  });
  expect(transactionDetails).toEqual([{ title: 'Purchase Date', value: '1/31/2027' }]);
});
