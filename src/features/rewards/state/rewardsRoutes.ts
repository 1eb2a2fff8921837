import type { ScreenInfo } from '@/analytics/reporting/screenState';
import type { CustomerLookupReply, CustomerMatch } from '../api/customerLookup';
import type { LookUpMyIDFormValues } from './lookUpMyIDSchema';

/** Finding a rewards account at checkout. At most one of the two is called, after the screen has closed. */
export interface CustomerLookupRouteParams {
  onSelectLookupMatch: (match: CustomerMatch) => void;
  /** Told an id that the back end knows. */
  onEnterManualRewardsId: (rewardsId: string) => void;
}

export interface AddRewardsRouteParams {
  /** What the order has now. */
  userRewardsId?: string;
  /** Told another id that the back end knows, after the sheet has closed. */
  updateRewardsId: (rewardsId: string) => void;
  isRewardsIdChangeable: boolean;
  /** Whether the order earns rewards. */
  rewardsEligible: boolean;
}

/** Each screen hands on what it was given, and adds to it. */
export interface StandaloneRewardsRouteParams {
  analyticsLinkName: string;
  screenInfoType: ScreenInfo;
  /** What was searched for, and the first page of what was found. */
  lookupPayload?: LookUpMyIDFormValues;
  firstBatch?: CustomerLookupReply;
  /** The account that the security question is about. */
  rewardsNumber?: string;
}

/** Linking a rewards account to an online account, or opening one. */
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
