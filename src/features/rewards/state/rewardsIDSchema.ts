/*
 * Validates a typed rewards ID by its length, with one constant for both the limit and its
 * message.
 */
import { z } from 'zod';

export const REWARDS_ID_LENGTH = 16;

export const rewardsIDSchema = z.object({
  rewardsID: z.string().min(REWARDS_ID_LENGTH, `Rewards ID must be ${REWARDS_ID_LENGTH} characters long`),
});

export type RewardsIDFormValues = z.infer<typeof rewardsIDSchema>;
