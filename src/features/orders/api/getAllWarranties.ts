import { URLBuilderNew } from '@/core/endpoints/urlBuilderNew';
import { getRequest } from '@/core/http/requests';
import { type WarrantyRecord, WarrantyStatus } from '../state/warrantyRecords';

/** The warranties of the customer's parts, but for those that were cancelled. Rejects when they can't be read. */
export async function getAllWarranties(): Promise<WarrantyRecord[]> {
  const { warranties = [] } = await getRequest<{ warranties?: WarrantyRecord[] }>(URLBuilderNew.warranties());
  return warranties.filter(({ status }) => status !== WarrantyStatus.CANCELLED);
}
