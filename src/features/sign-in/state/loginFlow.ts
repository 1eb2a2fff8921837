import type { AccountExistenceInfo } from '../api/accountExistence';

/** The kind of account that a customer has, as the reports call it. */
export const LoginFlowType = {
  onlineRewards: 'Online + Rewards',
  standaloneOnline: 'Standalone Online',
  autoCreated: 'Auto-Created',
  noAccount: 'No Account',
  standaloneRewards: 'Standalone Rewards',
  inStore: 'In-Store',
} as const;

export type LoginFlow = (typeof LoginFlowType)[keyof typeof LoginFlowType];

/** By the letters of the flags that are set: rewards, in-store, password, e-commerce, standalone. */
const flows: Partial<Record<string, LoginFlow>> = {
  PES: LoginFlowType.standaloneOnline,
  RPE: LoginFlowType.onlineRewards,
  RIE: LoginFlowType.autoCreated,
  R: LoginFlowType.standaloneRewards,
  RIPE: LoginFlowType.inStore,
  '': LoginFlowType.noAccount,
};

/** Nothing for a combination that no kind of account has. */
export const getAnalyticsLoginFlow = (info: AccountExistenceInfo): LoginFlow | undefined =>
  flows[
    [
      info.rewardsAccountExistsFlag && 'R',
      info.inStoreEnrollmentFlag && 'I',
      info.passwordExistsFlag && 'P',
      info.ecommerceAccountExistsFlag && 'E',
      info.standaloneAccountFlag && 'S',
    ]
      .filter(Boolean)
      .join('')
  ];
