/*
 * Checks what the customer types to sign in: the login, the current password or a one-time code.
 */
import { z } from 'zod';
import { EMAIL, USERNAME } from '@/components/kv-mobile-components/utilities/validators';

const INVALID_LOGIN = 'Please enter a valid email or username.';
const MAX_USERNAME_LENGTH = 40;
const INVALID_CODE = 'Please enter a valid code.';

export const EmailSchema = z.object({
  email: z
    .string()
    .min(1, 'Email or username is required.')
    .min(4, INVALID_LOGIN)
    .refine(
      (text) => EMAIL.test(text) || (text.length <= MAX_USERNAME_LENGTH && USERNAME.test(text)),
      INVALID_LOGIN,
    ),
});

/**
 * Rules for new passwords don't apply to an existing one.
 */
export const CurrentPasswordSchema = z.object({ password: z.string().min(1, 'Password is required.') });

/**
 * Stays a string, so `012345` keeps its leading zero.
 */
export const OneTimePasscodeSchema = z.object({
  oneTimePasscode: z.string().regex(/^\d{6}$/, INVALID_CODE),
});
