import type { State } from '../server/state';
import type { Checkout } from '../world/types';

export interface PayPalApproval {
  /** The order that the customer is to pay. */
  orderId: string;
  amount: number;
  /** Asked for in the cart: taxes and shipping aren't known yet. */
  isEstimate: boolean;
  /** Missing until the customer has answered. */
  answer?: 'approved' | 'canceled';
}

export const isApproved = ({ payPalApprovals }: State, { onlineOrderId }: Checkout) =>
  [...payPalApprovals.values()].some(
    ({ orderId, answer }) => orderId === onlineOrderId && answer === 'approved',
  );
