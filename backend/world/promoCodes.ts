import type { PromoCode } from './types';

/** Promo codes to try. They apply only to parts that are delivered. */
export const promoCodes: readonly PromoCode[] = [
  { code: 'SAVE15', description: '15% off all that is shipped to you', percentOff: 15 },
  {
    code: 'TAKE20',
    description: '$20 off $100 or more of what is shipped to you',
    amountOff: 20,
    minimum: 100,
  },
  { code: 'SPRING25', description: '25% off all that is shipped to you', percentOff: 25, isExpired: true },
];
