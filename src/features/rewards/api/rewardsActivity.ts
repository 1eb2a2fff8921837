/*
 * Fetches the rewards activity of one account and adds a display label to each line of the reply.
 * The mapping stands apart from the request, so a reply already at hand can go through it too.
 */
import { notifyAboutError } from '@/analytics/reporting/notifyAboutError';
import { URLBuilderNew } from '@/core/endpoints/urlBuilderNew';
import { getRequest } from '@/core/http/requests';
import { ORDER_TYPES } from '@/features/orders/state/orderFilters';
import type { RewardsActivityLineReply, RewardsActivityReply } from './wire';

export interface RewardsActivityLine extends RewardsActivityLineReply {
  orderTypeLabel: string;
}

/**
 * A line with type "-" and description "Birthday reward" is labelled "Birthday reward"; "-"
 * without a description gives an empty label. Types other than these two pass through unchanged.
 */
const getOrderTypeLabel = ({ orderType = '', description = '' }: RewardsActivityLineReply) => {
  if (orderType === 'In Store Purchase') return ORDER_TYPES.INSTOREORDER;
  return orderType === '-' ? description : orderType;
};

export const mapActivityRewards = (reply: RewardsActivityReply): RewardsActivityLine[] =>
  (reply.rewardsActivityLineItems ?? []).map((line) => ({
    ...line,
    orderTypeLabel: getOrderTypeLabel(line),
  }));

/** Null after a failure. An empty list means that there is no activity. */
export async function fetchUserActivityRewards(
  rewardsId: string | number,
  query?: object,
): Promise<RewardsActivityLine[] | null> {
  try {
    const url = URLBuilderNew.getRewardsDetailUrl(rewardsId);
    // Request and mapping both run inside the try, so a failure in either one ends as null.
    return mapActivityRewards(await getRequest<RewardsActivityReply>(url, query));
  } catch (error) {
    notifyAboutError(error);
    return null;
  }
}
