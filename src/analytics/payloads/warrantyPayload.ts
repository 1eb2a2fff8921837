/*
 * Turns a customer's warranties into parallel lists for reports, with one entry per warranty in
 * the given order. The reported status is the service's own one, unless an active warranty with an
 * end is about to run out.
 */
import { daysFromToday, parseDay } from '@/core/days';

interface Warranty {
  /** "ACTIVE", "EXPIRED" or "CANCELLED". */
  status: string;
  /** "3/5/2027 11:59:59 PM" */
  warrantyTerms: { expirationTimestamp: string; warrantyType: string };
  purchasedItem: { itemId: string; partNumber: string; itemName: string };
}

/**
 * Inclusive: on June 15, a warranty until July 15 is expiring soon.
 */
const SOON_DAYS = 30;

function getWarrantyStatus({ status, warrantyTerms }: Warranty) {
  const lastDay = parseDay(warrantyTerms.expirationTimestamp);
  // A date that can't be read never counts as soon. A past date does, as its number of days is
  // negative.
  const expiresSoon = lastDay !== null && daysFromToday(lastDay) <= SOON_DAYS;
  if (expiresSoon && status === 'ACTIVE' && warrantyTerms.warrantyType !== 'LIFETIME') return 'ExpiringSoon';
  // "CANCELLED" becomes "Cancelled".
  return status.charAt(0).toUpperCase() + status.slice(1).toLowerCase();
}

/** The data of the warranty screens' views. */
export const parseWarrantyData = (warranties: readonly Warranty[]) => ({
  productIdList: warranties.map(({ purchasedItem }) => purchasedItem.itemId),
  productPartnumberList: warranties.map(({ purchasedItem }) => purchasedItem.partNumber),
  productPartList: warranties.map(({ purchasedItem }) => purchasedItem.itemName),
  warrantyStatus: warranties.map(getWarrantyStatus),
  productFindingMethod: warranties.length > 0 ? 'My Warranties' : '',
});
