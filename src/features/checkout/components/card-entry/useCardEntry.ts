import { useEffect, useState } from 'react';
import { preventScreenshots } from '@/platform/screenshots';
import type { CreditCardDetails } from '../../api/placeOrder';
import { getCvvLength } from '../../state/cards';
import { noErrors } from './cardInput';

/**
 * The card as it is typed. It lives in the screen alone: not in the store, nor in any route or picture. `onCard` hears of it
 * once it is complete, and when it no longer is: a slow phone that draws the whole screen for each digit loses some.
 */
export function useCardEntry(onCard: (card?: CreditCardDetails) => void) {
  const [cardNumber, setCardNumber] = useState('');
  const [expirationDate, setExpirationDate] = useState('');
  const [cvv, setCvv] = useState('');
  const [errors, setErrors] = useState(noErrors);
  const isEntered = !!cardNumber;
  useEffect(() => (isEntered ? preventScreenshots() : undefined), [isEntered]);
  const isComplete =
    isEntered &&
    !!expirationDate &&
    cvv.length === getCvvLength(cardNumber) &&
    Object.values(errors).every((error) => !error);
  useEffect(() => {
    const number = cardNumber.replace(/\s/g, '');
    onCard(isComplete ? { number, cvv, expDate: expirationDate.replace('/', '/20') } : undefined);
  }, [onCard, isComplete, cardNumber, expirationDate, cvv]);
  return {
    cardNumber,
    onChangeCreditCardText: setCardNumber,
    expirationDate,
    onExpirationDateChange: setExpirationDate,
    cvv,
    onChangeCVV: setCvv,
    errors,
    setErrors,
  };
}
