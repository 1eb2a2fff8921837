/*
 * Checks how store number, transaction and date are padded and joined.
 */
import { parseTransactionInfoToBarcode } from './barcodes';

// An unreadable date adds nothing, so "27" and "4512" give just 0027 and 004512.
test.each([
  [{ storeNumber: '27', transactionId: '4512', date: '03/05/2024 10:15:00' }, '0027004512030524'],
  [{ storeNumber: '12345', transactionId: '', date: '12/31/2023 00:00:00' }, '12345000000123123'],
  [{ storeNumber: '27', transactionId: '4512', date: 'today' }, '0027004512'],
])('the barcode of %j', (purchase, text) => {
  expect(parseTransactionInfoToBarcode(purchase)).toBe(text);
});
