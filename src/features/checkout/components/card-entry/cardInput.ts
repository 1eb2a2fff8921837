import { type CardType, detectCardType, isCardNumber, isMonthToCome } from '@/features/checkout/state/cards';

/** What is wrong with each part of a card; empty where nothing is. */
export interface CardInputErrors {
  number: string;
  exp: string;
  cvv: string;
}

export const noErrors: CardInputErrors = { number: '', exp: '', cvv: '' };

/** Some write hyphens between the digits. */
export const getCardType = (cardNumber: string): CardType | null =>
  detectCardType(cardNumber.replace(/\D/g, ''));

/** As the digits stand on the card. */
export const getNumberMask = (cardNumber: string): string =>
  getCardType(cardNumber) === 'AMERICANEXPRESS' ? '9999 999999 99999' : '9999 9999 9999 9999';

export function getNumberError(cardNumber: string, availableCards: readonly string[]): string {
  if (!isCardNumber(cardNumber)) return 'Please enter valid card number';
  return availableCards.includes(getCardType(cardNumber) ?? '') ? '' : 'We do not support this card type';
}

/** Takes "MM/YY". */
export function validateExpirationDate(text: string, today?: Date): boolean {
  const [, month, year] = /^(\d\d)\/(\d\d)$/.exec(text) ?? [];
  return isMonthToCome(Number(month), 2000 + Number(year), today);
}

/** The short code will do for American Express as well, until the card is to pay. */
export const validateCVV = (cvv: string, type: CardType | null): boolean =>
  cvv.length === 3 || (type === 'AMERICANEXPRESS' && cvv.length === 4);
