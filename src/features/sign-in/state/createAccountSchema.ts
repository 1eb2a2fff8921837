import type { z } from 'zod';
import { errorMessages as signUpMessages, SignUpSchema } from '@/features/rewards/state/signUpSchema';
import { passwordErrorMessages, PasswordSchema } from './passwordSchema';

export const errorMessages = { passwordErrorMessages, ...signUpMessages };

/** The form for a new online account: the details for the rewards programme, and a password. */
export const CreateAccountSchema = SignUpSchema.extend(PasswordSchema.shape);

export type CreateAccountFormValues = z.infer<typeof CreateAccountSchema>;

export interface CreateAccountBody {
  addresses: [{ items: { type: 'homeAddress'; postalCode: string; phoneNumber: string } }];
  login: string;
  email: string;
  firstName: string;
  lastName: string;
  password: string;
  /** The rewards account to link to the new account. */
  rewardsNumber?: string;
}
