import type { z } from 'zod';
import { errorMessages as signUpMessages, SignUpSchema } from '@/features/rewards/state/signUpSchema';
import { passwordErrorMessages, PasswordSchema } from './passwordSchema';

export const errorMessages = { passwordErrorMessages, ...signUpMessages };

/** A new online account: joining the rewards, with a password. */
export const CreateAccountSchema = SignUpSchema.extend(PasswordSchema.shape);

export type CreateAccountFormValues = z.infer<typeof CreateAccountSchema>;

/** A new online account as the back end takes it. */
export interface CreateAccountBody {
  addresses: [{ items: { type: 'homeAddress'; postalCode: string; phoneNumber: string } }];
  login: string;
  email: string;
  firstName: string;
  lastName: string;
  password: string;
  /** Of the rewards account that becomes theirs. */
  rewardsNumber?: string;
}
