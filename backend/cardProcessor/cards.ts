import { randomBytes } from 'node:crypto';
import type { State } from '../server/state';

/** The card, or the account of a wallet, behind a token. */
export interface TokenizedCard {
  lastDigits?: string;
  /** Why the bank declines it when the order is placed. */
  refusal?: string;
}

/** Card numbers for trying failures, also listed in the README. All other valid numbers are accepted. */
const refusedByProcessor: Record<string, string> = {
  '4000000000000119': '875',
  '4000000000000127': '882',
};
const refusedByBank: Record<string, string> = {
  '4000000000000002': 'Your card was declined. Please use another card or payment method.',
  '4000000000000069': 'Your card has expired. Please use another card or payment method.',
};

/** Checks the length and the check digit (Luhn). */
const isValidNumber = (number: string) => {
  const digits = Array.from(number)
    .reverse()
    .map((digit, index) => Number(digit) * (index % 2 === 0 ? 1 : 2));
  const sum = digits.reduce((total, digit) => total + (digit > 9 ? digit - 9 : digit), 0);
  return /^\d{15,16}$/.test(number) && sum % 10 === 0;
};

/** The processor's response code. "870" means approved. */
export const checkCard = (number: string, cvv: string) => {
  if (!isValidNumber(number)) return '871';
  if (!/^\d{3,4}$/.test(cvv)) return '881';
  return refusedByProcessor[number] ?? '870';
};

export const toTokenizedCard = (number: string): TokenizedCard => ({
  lastDigits: number.slice(-4),
  refusal: refusedByBank[number],
});

export const issueToken = ({ cardTokens }: State, card: TokenizedCard) => {
  const token = randomBytes(9).toString('hex');
  cardTokens.set(token, card);
  return token;
};
