import { z } from 'zod';

/** How an order is to be paid. It names neither lines nor amounts: the open order is taken as it is. */
export const purchase = z.object({
  paymentType: z.enum(['CREDITCARD', 'paypal', 'GCorRewards']),
  paymentMethod: z.string(),
  paymentRefToken: z.string().default(''),
  paymentSource: z.string().default(''),
  expirationMonth: z.string().optional(),
  expirationYear: z.string().optional(),
  rewardsNumberEntered: z.string().optional(),
  rewardsLinkingId: z.string().optional(),
});
export type Purchase = z.infer<typeof purchase>;
