/*
 * Loads a deal in two steps: first the details, which list SKU ids for each slot, then the SKU
 * records of the parts in use. The first id of a slot counts as its selected part, so a swap is
 * only a change of order and takes the same path afterwards. When the caller passes both
 * dealDetails and constraintId, the details aren't requested again.
 */
import { getDealDetailsWithFulfillment, getSwapItems } from '@/core/endpoints/dealUrls';
import { getRequest } from '@/core/http/requests';
import type { DealDetails, DealSku, FilledConstraint } from '../state/dealRecords';
import type { ChosenDeal, DealRoutes } from '../state/dealRoutes';

type DealRequest = Pick<ChosenDeal, 'dealId' | 'fulfillmentId'> & { skuId: string };

export async function fetchDealSkus({ skuId, dealId, fulfillmentId }: DealRequest, skuIds: string[]) {
  const path = getSwapItems(skuId, dealId, skuIds.join(','), fulfillmentId);
  return (await getRequest<{ skus: Record<string, DealSku> }>(path)).skus;
}

/** Selects another part for a slot by moving it to the front. The other parts stay available. */
function swapSku(details: DealDetails, constraintId: string, skuId: string): DealDetails {
  const constraint = details.constraints[constraintId]!;
  // With skus of 1, 2, 3 and a skuId of 2, the result is 2, 1, 3. Filtering keeps the id from
  // appearing twice, and the copies leave the caller's details unchanged.
  const skus = [skuId, ...constraint.skus.filter((other) => other !== skuId)];
  return { ...details, constraints: { ...details.constraints, [constraintId]: { ...constraint, skus } } };
}

/** Loads a deal with the selected part for each slot. Rejects if a slot has no part. */
export async function loadDeal({ dealDetails, constraintId, ...request }: DealRoutes['DealDetailsScreen']) {
  const { skuId, dealId, fulfillmentId } = request;
  const details =
    dealDetails && constraintId
      ? swapSku(dealDetails, constraintId, skuId)
      : await getRequest<DealDetails>(getDealDetailsWithFulfillment(skuId, dealId, fulfillmentId));
  const slots = Object.values(details.constraints);
  // Slicing gives an empty list for a slot without parts, so no undefined id gets into the
  // request. Such a slot is rejected below.
  const skus = await fetchDealSkus(
    request,
    slots.flatMap((slot) => slot.skus.slice(0, 1)),
  );
  const constraints = slots.map((slot): FilledConstraint => {
    const selectedSku = skus[slot.skus[0] ?? ''];
    if (!selectedSku) throw new Error(`Nothing fills slot ${slot.id} of deal ${dealId}`);
    return { ...slot, selectedSku };
  });
  return { details, constraints };
}
