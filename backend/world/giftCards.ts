import type { GiftCard } from './types';

/** Gift cards to try, also listed in the README. Each world has its own, because the balances change. */
export const createGiftCards = (): GiftCard[] => [
  { kind: 'GIFTCARD', number: '6006491200000015', pin: '1111', balance: 15 },
  { kind: 'GIFTCARD', number: '6006491200005000', pin: '2222', balance: 5000 },
  { kind: 'GIFTCARD', number: '6006491200000000', pin: '3333', balance: 0 },
  { kind: 'MERCHCARD', number: '6006491300000040', pin: '4444', balance: 40 },
];
