import { z } from 'zod';

/** How an order is paid. It has no lines and no amounts, because the back end takes them from the open order. */
export const purchaseSchema = z.object({
  paymentType: z.enum(['CREDITCARD', 'paypal', 'GCorRewards']),
  paymentMethod: z.string(),
  paymentRefToken: z.string().default(''),
  paymentSource: z.string().default(''),
  expirationMonth: z.string().optional(),
  expirationYear: z.string().optional(),
  rewardsNumberEntered: z.string().optional(),
  rewardsLinkingId: z.string().optional(),
});
export type Purchase = z.infer<typeof purchaseSchema>;
