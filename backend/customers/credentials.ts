/*
 * Finds the customer for a login and decides whether a password or a one-time code lets them in.
 * checkCredentials also keeps the count of wrong passwords on the customer, so a call is an
 * attempt and not a mere question.
 */
import { z } from 'zod';
import type { Refusal } from '../server/refuse';
import type { Customer, World } from '../world/types';
import { redeemPasscode } from './passcodes';

const MAX_WRONG_PASSWORDS = 5;

/**
 * A missing stored value counts as '', which a blank login would equal, so findByLogin tests
 * userName before it compares.
 */
const isSame = (stored = '', typed = '') => stored.toLowerCase() === typed.trim().toLowerCase();

/** Finds a customer by e-mail address or user name. */
export const findByLogin = ({ customers }: World, login: string) =>
  customers.find(({ email, userName }) => isSame(email, login) || (!!userName && isSame(userName, login)));

export const newPassword = z
  .string()
  .min(8, 'Your password must have at least 8 characters.')
  .max(30, 'Your password must not have more than 30 characters.')
  .regex(/[0-9]/, 'Your password must have a number.')
  .regex(/[a-zA-Z]/, 'Your password must have a letter.')
  .regex(/[~!@#$%^&*_+=`|(){}[\]:;"'<>,.?/-]/, 'Your password must have a special character.');

interface Credentials {
  password?: string;
  /** A code that is used instead of the password. */
  otp?: string;
}

const wrongPassword = {
  status: 401,
  code: '1001',
  key: 'invalidCredentials',
  message: 'We do not recognize that username and password combination. Please try again.',
} as const;
const wrongCode = {
  status: 401,
  code: '1041',
  key: 'invalidPasscode',
  message: 'We do not recognize this code.',
} as const;
const locked = {
  status: 423,
  code: '1042',
  key: 'accountLocked',
  message: 'There were too many wrong passwords for this account. Please sign in with a code instead.',
} as const;

/**
 * Why somebody can't sign in. Undefined if they can. A code also unlocks an account after too many wrong passwords.
 */
export function checkCredentials(
  customer: Customer | undefined,
  { password, otp }: Credentials,
): (Refusal & { status: 401 | 423 }) | undefined {
  // Even an empty code takes this branch, and the password is then ignored.
  if (otp !== undefined) {
    if (!customer || !redeemPasscode(customer, otp)) return wrongCode;
  } else {
    if (!customer) return wrongPassword;
    // The fifth wrong password still gets 401 and raises the count to 5. From the sixth attempt
    // on, the right password is refused, too.
    if ((customer.wrongPasswords ?? 0) >= MAX_WRONG_PASSWORDS) return locked;
    // An account from a store has no password, so a missing one would equal it without the first
    // test.
    if (!password || password !== customer.password) {
      customer.wrongPasswords = (customer.wrongPasswords ?? 0) + 1;
      return wrongPassword;
    }
  }
  delete customer.wrongPasswords;
  return undefined;
}
