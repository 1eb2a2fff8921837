/*
 * Pins down what customers see for an order: colours, progress, texts, receipt barcodes, the
 * return period and delivery estimates. Most cases are table rows, so a new status or date format
 * usually needs just one more row.
 */
import { dayjs } from '@/core/dayjs';
import { isDateMoreThan90DaysAgo, getDeliveryEstimate } from './orderDates';
import type { OrderDetails, ShipmentGroup } from './orderRecords';
import {
  getOrderColor,
  getOrderProgress,
  getOrderTitle,
  getSimpleOrderStatus,
  getStatusDescription,
  showReceiptBarcodeForShipment,
} from './orderStatus';

/**
 * Each entry is named after its colour, so the table can list plain words instead of text styles.
 */
const palette = { blue: 'blue', red: 'red', green: 'green', default: 'none' };

// SUBMITTED has no rule and shows the fallbacks. The mixed spelling "backOrdered_2soon" covers the
// word splitting at a capital, an underscore and a digit.
test.each([
  ['PROCESSING', 'blue', '20%', 'PROCESSING', 'initial'],
  ['SHIPPED', 'green', '80%', 'Shipped', 'ready'],
  ['COMPLETE', 'green', '100%', 'Picked Up', 'ready'],
  ['READY', 'green', '80%', 'Ready for Pick up', 'ready'],
  ['CANCELLATION IN PROGRESS', 'red', undefined, 'Cancellation in progress', 'canceled'],
  ['DELIVERED', 'green', '100%', 'DELIVERED', 'initial'],
  ['SUBMITTED', 'none', undefined, 'SUBMITTED', 'initial'],
  ['backOrdered_2soon', 'none', undefined, 'Back Ordered 2 Soon', 'initial'],
  [undefined, 'none', undefined, '', 'initial'],
])('a pickup order with the status %s', (status, color, progress, text, simple) => {
  expect([
    getOrderColor(status, palette),
    getOrderProgress(status),
    getStatusDescription(status, 'BOPUS'),
    getSimpleOrderStatus(status),
  ]).toEqual([color, progress, text, simple]);
});

test('a return has a title of its own', () => {
  expect(getOrderTitle('ISP', 'RETURN')).toBe('In-Store Return');
  expect(getOrderTitle('ISP', 'IN_STORE_PICKED')).toBe('In-Store Purchase');
});

const date = '03/05/2027 14:10:00';
const receipt = { storeNumber: '512', transactionNumber: '4711', transactionDate: date };
// A delivery needs to be past processing, a pickup past being ready, and an in-store purchase must
// be a return. The third row lacks the transaction number, so its status alone isn't enough.
test.each([
  ['STH', 'SHIPPED', receipt, true],
  ['STH', 'initial', receipt, false],
  ['STH', 'SHIPPED', { ...receipt, transactionNumber: undefined }, false],
  ['BOPUS', 'PROCESSING', receipt, false],
  ['BOPUS', 'COMPLETE', receipt, true],
  ['ISP', 'IN_STORE_PICKED', receipt, false],
  ['ISP', 'RETURN', receipt, true],
] as const)('receipt of a shipment: %s, %s', (orderType, status, shipment, hasReceipt) => {
  // Status and date are set on both order and shipment, because which of the two is read depends
  // on the order type.
  const order = {
    orderType,
    orderStatus: status,
    orderStatusDescription: status,
    transactionDate: date,
  } as OrderDetails;
  const group = { ...shipment, shipmentStatusDescription: status } as ShipmentGroup;
  expect(showReceiptBarcodeForShipment(group, order)).toBe(hasReceipt);
});

test('a purchase can be returned for 90 whole days', () => {
  // One minute past midnight, so the time of day would show up if whole days weren't counted: 90
  // days ago is still within the period, 91 is not.
  const daysAgo = (days: number) => dayjs().subtract(days, 'day').format('MM/DD/YYYY [00:01:00]');
  expect([90, 91].map((days) => isDateMoreThan90DaysAgo(daysAgo(days)))).toEqual([false, true]);
  expect(isDateMoreThan90DaysAgo('')).toBe(false);
});

// The first time is already March 6 in UTC, but the day written in the text counts. Back-end
// wording is kept from the last colon on, and unreadable text gives nothing.
test.each([
  ['2027-03-05T23:00:00-06:00', 'Fri, March 5'],
  ['Est. Delivery: Mon, Jan 6', 'Mon, Jan 6'],
  ['Next Day Delivery', 'Next Day Delivery'],
  ['soon', ''],
])('delivery estimate from "%s"', (text, estimate) => expect(getDeliveryEstimate(text)).toBe(estimate));
