import { URLBuilderNew } from '@/core/endpoints/urlBuilderNew';
import { getRequest } from '@/core/http/requests';
import { inTime } from '@/core/inTime';
import { type WarrantyRecord, WarrantyStatus } from '../state/warrantyRecords';

/** The warranties of the customer's parts, but for those that were cancelled. Rejects when they can't be read. */
export async function getAllWarranties(): Promise<WarrantyRecord[]> {
  const reply = getRequest<{ warranties?: WarrantyRecord[] }>(URLBuilderNew.warranties());
  const { warranties = [] } = await inTime(reply);
  return warranties.filter(({ status }) => status !== WarrantyStatus.CANCELLED);
}
