import type { Dispatch } from 'redux';
import { isConsentRefused } from '@/analytics/reporting/consentSettings';
import { setMonetateFlagsState } from '@/core/configuration/monetateFlags';
import { toFailureText } from '../reporting/failureTexts';
import { notifyAboutError } from '../reporting/notifyAboutError';
import { type DecisionReply, readActions, readFlags, type RecommendationItem } from './decisionReply';
import { decide } from './monetateClient';
import { getVehicleVariable, MonetateEvents } from './monetateEvents';

export const mapMonetateResponseToProduct = (item: RecommendationItem) => ({
  sku: String(item.id),
  name: item.title,
  image: item.imageLink,
  seourl: item.link,
  recToken: item.recToken,
});

export type RecommendedProduct = ReturnType<typeof mapMonetateResponseToProduct>;

export interface Recommendations {
  /** Missing when the service recommends nothing. */
  recommendedProducts?: RecommendedProduct[];
  title: string;
}

/** The products to recommend on a page, or beside the product that the page is about. Nothing after a failure. */
export async function getMonetateData(
  { sku, page }: { sku?: string; page: string },
  dispatch: Dispatch<ReturnType<typeof setMonetateFlagsState>>,
): Promise<Recommendations | undefined> {
  try {
    if (await isConsentRefused('targeting')) return undefined;
    const reply = await decide<DecisionReply>([
      MonetateEvents.decision(),
      MonetateEvents.cart(),
      MonetateEvents.customVariables([getVehicleVariable()]),
      ...(sku ? [MonetateEvents.productDetailView([sku])] : []),
      MonetateEvents.pageView(page),
    ]);
    const actions = readActions(reply);
    if (actions) dispatch(setMonetateFlagsState(readFlags(actions)));
    const carousel = actions?.find(({ items }) => items);
    return {
      recommendedProducts: carousel?.items?.map(mapMonetateResponseToProduct),
      title: carousel?.component ?? '',
    };
  } catch (error) {
    notifyAboutError(`getMonetateRecommendations: ${toFailureText(error)}`);
    return undefined;
  }
}
