import type { Link, NoData, PageFields } from './eventData';

/** The sign-in flow and the checkout send different fields, and spell one of them differently. */
type AccountLookup = Link & { loyaltyCustLookup: string } & (
    | (PageFields & { loyaltyCustLookupType: string; loginFlow: string | undefined })
    | { loyaltyCustLookuptype: string; loyaltyCustLookupCount: string }
  );

export interface RewardsEvents {
  loyaltyCustLookup: AccountLookup;
  loyaltyLookupChooseAccount: AccountLookup;
  rewardsIdSuccessful: Link;
  rewardsIdFailure: Link & { errorMessage: string | undefined; errorMessageType: string };
  RewardsAcknowledge: NoData;
  Add_to_Wallet: NoData;
}
