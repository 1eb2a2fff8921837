/*
 * Asks the decision service about a page and splits its answer in two: the flags go into the store
 * through `dispatch`, and the products of a carousel are returned to the caller. Consent is
 * checked first, and no request is made if it is refused. Failures are reported and not thrown, so
 * callers need no error handling, but they get the same undefined for a refusal and for a failure.
 */
import type { Dispatch } from 'redux';
import { isConsentRefused } from '@/analytics/reporting/consentSettings';
import { setMonetateFlagsState } from '@/core/configuration/monetateFlags';
import { serializeError } from '../reporting/errorText';
import { notifyAboutError } from '../reporting/notifyAboutError';
import { type DecisionReply, readActions, readFlags, type RecommendationItem } from './decisionReply';
import { requestDecision } from './monetateClient';
import { getVehicleVariable, MonetateEvents } from './monetateEvents';

/**
 * Ids can arrive as numbers, and `String` gives products one type of `sku`.
 */
export const mapMonetateResponseToProduct = (item: RecommendationItem) => ({
  sku: String(item.id),
  name: item.title,
  image: item.imageLink,
  seourl: item.link,
  recToken: item.recToken,
});

export type RecommendedProduct = ReturnType<typeof mapMonetateResponseToProduct>;

export interface Recommendations {
  /** Undefined when the service recommends nothing. */
  recommendedProducts?: RecommendedProduct[];
  /**
   * Empty when no carousel was found or when it has no title.
   */
  title: string;
}

/** Gets the products to recommend on a page, or with the product of the page. Undefined after a failure. */
export async function getMonetateData(
  { sku, page }: { sku?: string; page: string },
  dispatch: Dispatch<ReturnType<typeof setMonetateFlagsState>>,
): Promise<Recommendations | undefined> {
  try {
    // Inside the `try`, so a failing consent check is also reported and ends in undefined.
    if (await isConsentRefused('targeting')) return undefined;
    const reply = await requestDecision<DecisionReply>([
      MonetateEvents.decision(),
      MonetateEvents.cart(),
      MonetateEvents.customVariables([getVehicleVariable()]),
      ...(sku ? [MonetateEvents.productDetailView([sku])] : []),
      MonetateEvents.pageView(page),
    ]);
    const actions = readActions(reply);
    // Without a decision the flags in the store stay as they are. An empty list of actions,
    // however, dispatches an empty set of flags.
    if (actions) dispatch(setMonetateFlagsState(readFlags(actions)));
    // The first action with `items` is used and later carousels are ignored. An empty `items` also
    // matches and gives an empty product list, not undefined.
    const carousel = actions?.find(({ items }) => items);
    return {
      recommendedProducts: carousel?.items?.map(mapMonetateResponseToProduct),
      title: carousel?.component ?? '',
    };
  } catch (error) {
    notifyAboutError(`getMonetateRecommendations: ${serializeError(error)}`);
    return undefined;
  }
}
