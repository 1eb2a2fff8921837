/** All that checkout asks of the back end. */
export * from './cartAddOns';
export * from './checkoutApi';
export * from './checkRewardsId';
