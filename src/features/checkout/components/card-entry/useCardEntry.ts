import { useEffect, useState } from 'react';
import { preventScreenshots } from '@/platform/screenshots';
import type { CreditCardDetails } from '../../api/placeOrder';
import { getCvvLength } from '../../state/cards';
import { noErrors } from './cardInput';

/**
 * The card data while it is typed. It must stay in this component: never in the store, a route or a screenshot.
 * `onCard` gets only complete cards, because slow phones lose digits if the whole screen renders for each one.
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
