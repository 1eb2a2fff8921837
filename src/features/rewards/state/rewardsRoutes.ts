import type { ScreenInfo } from '@/analytics/reporting/screenState';
import type { CustomerLookupReply, CustomerMatch } from '../api/customerLookup';
import type { LookUpMyIDFormValues } from './lookUpMyIDSchema';

/** The screen calls at most one of these functions, after it has closed. */
export interface CustomerLookupRouteParams {
  onSelectLookupMatch: (match: CustomerMatch) => void;
  /** Called with an id that the back end has confirmed. */
  onEnterManualRewardsId: (rewardsId: string) => void;
}

export interface AddRewardsRouteParams {
  /** The order's current rewards id. */
  userRewardsId?: string;
  /** Called after the sheet has closed, with a new id that the back end has confirmed. */
  updateRewardsId: (rewardsId: string) => void;
  isRewardsIdChangeable: boolean;
  /** Whether the order earns rewards. */
  rewardsEligible: boolean;
}

/** Each screen passes its parameters on to the next one and adds to them. */
export interface StandaloneRewardsRouteParams {
  analyticsLinkName: string;
  screenInfoType: ScreenInfo;
  /** The search form, and the first page of results. */
  lookupPayload?: LookUpMyIDFormValues;
  firstBatch?: CustomerLookupReply;
  /** The account that the security question is about. */
  rewardsNumber?: string;
}

/** The screens that link a rewards account to the online account, or create one. */
export type StandaloneRewardsRoutes = Record<
  | 'StandaloneHasRewardsScreen'
  | 'StandaloneNoRewardsScreen'
  | 'StandaloneLookupMyIDScreen'
  | 'StandaloneEnterMyIDScreen'
  | 'StandaloneChooseRewardsIDScreen'
  | 'StandaloneSecurityQuestionScreen'
  | 'StandaloneCompleteLinkRewardsScreen',
  StandaloneRewardsRouteParams
>;
