import type { State } from '../server/state';
import type { Checkout } from '../world/types';

export interface PayPalApproval {
  /** The order to pay. */
  orderId: string;
  amount: number;
  /** Started from the cart, where taxes and shipping aren't known yet. */
  isEstimate: boolean;
  /** Missing until the customer answers. */
  answer?: 'approved' | 'canceled';
}

export const isApproved = ({ payPalApprovals }: State, { onlineOrderId }: Checkout) =>
  [...payPalApprovals.values()].some(
    ({ orderId, answer }) => orderId === onlineOrderId && answer === 'approved',
  );
