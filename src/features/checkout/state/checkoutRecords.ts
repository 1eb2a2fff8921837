/** The wallets with which a checkout can begin. */
export const ExpressPayments = { PayPal: 'PAYPAL', GooglePay: 'GOOGLEPAY', ApplePay: 'APPLEPAY' } as const;
export type ExpressPayments = (typeof ExpressPayments)[keyof typeof ExpressPayments];

/** The amounts of an order in dollars. */
export interface OrderTotals {
  subTotal: number;
  savings?: number;
  promotions?: number;
  corePrice?: number;
  shipping: number;
  stateBatteryTax?: number;
  tax: number;
  giftCardDiscount?: number;
  rewardsDiscount?: number;
  total: number;
}
