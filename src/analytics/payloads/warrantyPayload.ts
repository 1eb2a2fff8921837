import dayjs from 'dayjs';
import customParseFormat from 'dayjs/plugin/customParseFormat';

dayjs.extend(customParseFormat);

interface Warranty {
  /** "ACTIVE", "EXPIRED" or "CANCELLED". */
  status: string;
  /** The time stamp begins with the date, "3/5/2027", and a blank. */
  warrantyTerms: { expirationTimestamp: string; warrantyType: string };
  purchasedItem: { itemId: string; partNumber: string; itemName: string };
}

const SOON_DAYS = 30;

function getWarrantyStatus({ status, warrantyTerms }: Warranty) {
  const [expiryDate] = warrantyTerms.expirationTimestamp.split(' ');
  const daysLeft = dayjs(expiryDate, 'M/D/YYYY').diff(dayjs().startOf('day'), 'day');
  if (daysLeft <= SOON_DAYS && status === 'ACTIVE' && warrantyTerms.warrantyType !== 'LIFETIME')
    return 'ExpiringSoon';
  return status.charAt(0).toUpperCase() + status.slice(1).toLowerCase();
}

/** What the views of the warranty screens carry. */
export const parseWarrantyData = (warranties: readonly Warranty[]) => ({
  productIdList: warranties.map(({ purchasedItem }) => purchasedItem.itemId),
  productPartnumberList: warranties.map(({ purchasedItem }) => purchasedItem.partNumber),
  productPartList: warranties.map(({ purchasedItem }) => purchasedItem.itemName),
  warrantyStatus: warranties.map(getWarrantyStatus),
  productFindingMethod: warranties.length > 0 ? 'My Warranties' : '',
});
