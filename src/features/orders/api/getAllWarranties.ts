import { URLBuilderNew } from '@/core/endpoints/urlBuilderNew';
import { getRequest } from '@/core/http/requests';
import { type WarrantyRecord, WarrantyStatus } from '../state/warrantyRecords';
import { getWarrantyStatus } from '../state/warrantyTexts';

type WarrantyReply = Omit<WarrantyRecord, 'status' | 'purchasedItem'> & {
  status?: WarrantyStatus;
  purchasedItem?: Partial<WarrantyRecord['purchasedItem']>;
};

/** One incomplete record must not hide the others. */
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

/** The warranties of the customer's parts, but for those that were cancelled. Rejects when they can't be read. */
export async function getAllWarranties(): Promise<WarrantyRecord[]> {
  const { warranties = [] } = await getRequest<{ warranties?: WarrantyReply[] }>(URLBuilderNew.warranties());
  return warranties
    .filter(({ warrantyTerms }) => warrantyTerms) // without them nobody can say how long it lasts
    .map(toWarranty)
    .filter(({ status }) => status !== WarrantyStatus.CANCELLED);
}
