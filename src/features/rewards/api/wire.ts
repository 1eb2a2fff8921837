/** Dates are "MM/DD/YYYY HH:mm:ss". */
export interface RewardsActivityLineReply {
  transactionNumber?: string;
  transactionDate?: string;
  /** "In Store Purchase", "Online - …", or "-" for a line without a purchase. */
  orderType?: string;
  description?: string;
  /** A number of credits. Several credits make one reward. */
  creditActivity?: number;
  /** In dollars. Negative when rewards were spent. */
  rewardActivity?: number;
  rewardsActivityLineItemDetail?: {
    qualifyingAmount?: number;
    rewardExpDate?: string;
    creditExpDate?: string;
  };
}

export interface RewardsActivityReply {
  rewardsActivityLineItems?: RewardsActivityLineReply[];
}
