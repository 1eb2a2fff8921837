/*
 * Turns a warranty record into the texts that a customer reads or searches: its terms, status,
 * vehicle name, table rows and search string. Dates for display are cut out of the back end's
 * text, while the status and the expiry warning count days from today through `countDaysLeft`.
 * That count runs anew on each call, so a result kept overnight can be out of date. The functions
 * don't change the record.
 */
import { daysFromToday, formatDay, parseDay } from '@/core/days';
import { type WarrantyRecord, WarrantyStatus, WarrantyType } from './warrantyRecords';

export interface WarrantyInfoTableRow {
  title: string;
  value: string;
  /** The full text of an abbreviation, for screen readers. */
  accessibilityLabel?: string;
}

const EXPIRES_SOON_DAYS = 30;

/** The date as the back end wrote it, without the time. */
export const formatWarrantyDate = (timestamp = '') => timestamp.split(' ')[0]!;

/**
 * Looks at the year alone, so it is also true for a regular warranty. Callers must first check the
 * duration or the type.
 */
const isLimitedLifetimeWarranty = (expirationTimestamp: string) =>
  !formatWarrantyDate(expirationTimestamp).endsWith('/9999');

export const isLifetimeWarranty = ({ warrantyTerms }: Pick<WarrantyRecord, 'warrantyTerms'>) =>
  warrantyTerms.warrantyType === WarrantyType.LIFETIME &&
  !isLimitedLifetimeWarranty(warrantyTerms.expirationTimestamp);

export function getWarrantyInYears(duration: string, expirationTimestamp: string): string {
  if (duration === 'P999M')
    return isLimitedLifetimeWarranty(expirationTimestamp) ? 'Limited-Lifetime Warranty' : 'Lifetime Warranty';
  // A duration in another form, such as "P2Y", gives 0 months and so "0-Month Warranty".
  const months = Number(/^P(\d+)M$/.exec(duration)?.[1] ?? 0);
  // Only whole and half years are written in years: 18 gives "1.5-Year Warranty", while 14 stays
  // "14-Month Warranty". Below 12 the months stay, so 6 doesn't become half a year.
  const isInYears = months > 11 && months % 6 === 0;
  return isInYears ? `${months / 12}-Year Warranty` : `${months}-Month Warranty`;
}

export function getWarrantyVehicleName({ customerVehicle }: Pick<WarrantyRecord, 'customerVehicle'>): string {
  const { year, make, model } = customerVehicle?.vehicleAttributes ?? {};
  // The filter drops missing parts, so a vehicle without a make gives "2019 Civic" with a single
  // space. Without a vehicle the result is empty.
  return [year, make, model].filter(Boolean).join(' ');
}

function countDaysLeft({ warrantyTerms }: Pick<WarrantyRecord, 'warrantyTerms'>): number {
  const day = parseDay(warrantyTerms.expirationTimestamp);
  // Infinity is neither below 0 nor within 30 days, so a warranty whose date can't be parsed
  // neither expires nor gets a warning.
  return day ? daysFromToday(day) : Infinity;
}

/**
 * Compares the expiration date with today. The back end may update the status a day late, and a screen may stay open
 * overnight.
 */
export function getWarrantyStatus({
  status = WarrantyStatus.ACTIVE,
  warrantyTerms,
}: Pick<WarrantyRecord, 'warrantyTerms'> & { status?: WarrantyStatus }): WarrantyStatus {
  // The last day itself has 0 days left and is still covered. The warranty counts as expired from
  // -1 on.
  const hasExpired = countDaysLeft({ warrantyTerms }) < 0;
  // Only ACTIVE is overruled by the date. A cancelled warranty stays CANCELLED after its last day.
  return status === WarrantyStatus.ACTIVE && hasExpired ? WarrantyStatus.EXPIRED : status;
}

export function getWarrantyExpiry(warranty: WarrantyRecord) {
  const daysLeft = countDaysLeft(warranty);
  const isActive = getWarrantyStatus(warranty) === WarrantyStatus.ACTIVE;
  // The upper limit alone would also admit past dates, such as -5 days. The computed status
  // excludes them, even if the back end still says ACTIVE.
  const expiresSoon = daysLeft <= EXPIRES_SOON_DAYS && isActive && !isLifetimeWarranty(warranty);
  return { daysLeft, expiresSoon };
}

/** The searchable text of a warranty. */
export function searchWarranties(warranty: WarrantyRecord): string {
  const { year, make, model, engine } = warranty.customerVehicle?.vehicleAttributes ?? {};
  const { duration, expirationTimestamp } = warranty.warrantyTerms;
  // Missing vehicle fields become empty strings in `join`, so they add spaces but never the word
  // "undefined".
  return [
    warranty.purchasedItem.itemDescription,
    year,
    make,
    model,
    engine,
    getWarrantyInYears(duration, expirationTimestamp),
    formatDay(warranty.purchaseTransactionTimestamp, 'MMMM dddd YYYY-M-DD'),
    formatWarrantyDate(warranty.purchaseTransactionTimestamp),
  ].join(' ');
}

/** Adds the purchase date in the formats that customers type, and that receipts and the order history show. */
export function searchWarrantiesByAnyDate(warranty: WarrantyRecord): string {
  // For 1/31/2027 this gives "01/31/2027 1/31/27 01/31/27 January 31, 2027". The form 1/31/2027
  // already comes from `searchWarranties`.
  const dates = formatDay(warranty.purchaseTransactionTimestamp, 'MM/DD/YYYY M/D/YY MM/DD/YY MMMM D, YYYY');
  return `${searchWarranties(warranty)} ${dates}`;
}

export function getWarrantyInfoTableContents(warranty: WarrantyRecord): {
  partDetails: WarrantyInfoTableRow[];
  transactionDetails: WarrantyInfoTableRow[];
} {
  const { purchasedItem, warrantyTerms, customerVehicle } = warranty;
  const { duration, expirationTimestamp } = warrantyTerms;
  const partDetails: WarrantyInfoTableRow[] = [
    { title: 'Part No.', value: purchasedItem.partNumber, accessibilityLabel: 'Part number' },
    { title: 'SKU No.', value: purchasedItem.itemId, accessibilityLabel: 'SKU number' },
  ];
  // Runs before the terms are added, so the date stands above them. A limited lifetime warranty
  // has a real last day and keeps this row.
  if (!isLifetimeWarranty(warranty))
    partDetails.push({
      title: 'Exp. Date',
      value: formatWarrantyDate(expirationTimestamp),
      accessibilityLabel: 'Expiration date',
    });
  partDetails.push({ title: 'Terms', value: getWarrantyInYears(duration, expirationTimestamp) });

  // The purchase date is the one row that is always there. The rows after it depend on the record,
  // so their positions can shift.
  const transactionDetails: WarrantyInfoTableRow[] = [
    { title: 'Purchase Date', value: formatWarrantyDate(warranty.purchaseTransactionTimestamp) },
  ];
  // A shipped part has no store.
  if (warranty.purchaseStoreId)
    transactionDetails.push({
      title: 'Store No.',
      value: warranty.purchaseStoreId.replace(/\b0+/g, ''),
      accessibilityLabel: 'Store number',
    });
  if (warranty.purchaseStoreTransactionId)
    transactionDetails.push({
      title: 'Transaction No.',
      value: warranty.purchaseStoreTransactionId,
      accessibilityLabel: 'Transaction number',
    });
  if (customerVehicle?.vehicleName)
    transactionDetails.push({ title: 'Vehicle', value: customerVehicle.vehicleName });
  return { partDetails, transactionDetails };
}
