/** The open order, and what can be asked about it. The ways to pay, and what places it, have modules of their own. */
export * from './addressApi';
export * from './cartAddOns';
export * from './checkoutApi';
export * from './checkRewardsId';
export * from './paymentAccounts';
