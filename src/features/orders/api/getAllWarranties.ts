import { URLBuilderNew } from '@/core/endpoints/urlBuilderNew';
import { getRequest } from '@/core/http/requests';
import { type WarrantyRecord, WarrantyStatus } from '../state/warrantyRecords';
import { getWarrantyStatus } from '../state/warrantyTexts';

type WarrantyReply = Omit<WarrantyRecord, 'status' | 'purchasedItem'> & {
  status?: WarrantyStatus;
  purchasedItem?: Partial<WarrantyRecord['purchasedItem']>;
};

/** Fills in missing fields, so that one incomplete record doesn't break the whole list. */
const toWarranty = (reply: WarrantyReply): WarrantyRecord => ({
  ...reply,
  status: getWarrantyStatus(reply),
  purchasedItem: {
    itemId: reply.purchasedItem?.itemId ?? '',
    itemName: reply.purchasedItem?.itemName ?? 'Part',
    itemDescription: reply.purchasedItem?.itemDescription ?? '',
    partNumber: reply.purchasedItem?.partNumber ?? '',
    itemImage: reply.purchasedItem?.itemImage ?? '',
  },
});

/** The customer's warranties, except cancelled ones. Rejects if they can't be loaded. */
export async function getAllWarranties(): Promise<WarrantyRecord[]> {
  const { warranties = [] } = await getRequest<{ warranties?: WarrantyReply[] }>(URLBuilderNew.warranties());
  return warranties
    .filter(({ warrantyTerms }) => warrantyTerms) // without its terms, a warranty has no expiration date
    .map(toWarranty)
    .filter(({ status }) => status !== WarrantyStatus.CANCELLED);
}
