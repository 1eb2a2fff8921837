import { daysFromToday, readDay } from '@/core/days';
import { URLBuilderNew } from '@/core/endpoints/urlBuilderNew';
import { getRequest } from '@/core/http/requests';
import { type WarrantyRecord, WarrantyStatus } from '../state/warrantyRecords';

type WarrantyReply = Omit<WarrantyRecord, 'status' | 'purchasedItem'> & {
  status?: WarrantyStatus;
  purchasedItem?: Partial<WarrantyRecord['purchasedItem']>;
};

/** The back end may take until tomorrow to notice that a warranty has ended. */
function getStatus({ status = WarrantyStatus.ACTIVE, warrantyTerms }: WarrantyReply): WarrantyStatus {
  const lastDay = readDay(warrantyTerms.expirationTimestamp);
  const hasEnded = !!lastDay && daysFromToday(lastDay) < 0;
  return status === WarrantyStatus.ACTIVE && hasEnded ? WarrantyStatus.EXPIRED : status;
}

/** One incomplete record must not hide the others. */
const toWarranty = (reply: WarrantyReply): WarrantyRecord => ({
  ...reply,
  status: getStatus(reply),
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
