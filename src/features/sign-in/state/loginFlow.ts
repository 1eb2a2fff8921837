import type { AccountExistenceInfo } from '../api/accountExistence';

/** The kinds of accounts, by their names in analytics. */
export const LoginFlowType = {
  onlineRewards: 'Online + Rewards',
  standaloneOnline: 'Standalone Online',
  autoCreated: 'Auto-Created',
  noAccount: 'No Account',
  standaloneRewards: 'Standalone Rewards',
  inStore: 'In-Store',
} as const;

export type LoginFlow = (typeof LoginFlowType)[keyof typeof LoginFlowType];

/** The key has a letter for each flag that is set: Rewards, In-store, Password, E-commerce, Standalone. */
const flows: Partial<Record<string, LoginFlow>> = {
  PES: LoginFlowType.standaloneOnline,
  RPE: LoginFlowType.onlineRewards,
  RIE: LoginFlowType.autoCreated,
  R: LoginFlowType.standaloneRewards,
  RIPE: LoginFlowType.inStore,
  '': LoginFlowType.noAccount,
};

/** Undefined for a combination of flags that belongs to no kind of account. */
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
