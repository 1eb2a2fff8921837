import { useEffect, useState } from 'react';
import { preventScreenshots } from '@/platform/screenshots';
import { noErrors } from '../../components/card-entry/cardInput';
import { getCvvLength } from '../../state/cards';

/** The card as it is typed. It lives in the screen alone: not in the store, nor in any route or picture. */
export function useCardEntry() {
  const [cardNumber, setCardNumber] = useState('');
  const [cardExpDate, setCardExpDate] = useState('');
  const [cvv, setCvv] = useState('');
  const [errors, setErrors] = useState(noErrors);
  const isEntered = !!cardNumber;
  useEffect(() => (isEntered ? preventScreenshots() : undefined), [isEntered]);
  const isComplete =
    isEntered &&
    !!cardExpDate &&
    cvv.length === getCvvLength(cardNumber) &&
    Object.values(errors).every((error) => !error);
  return {
    creditCardDetails: {
      number: cardNumber.replace(/\s/g, ''),
      cvv,
      expDate: cardExpDate.replace('/', '/20'),
    },
    isComplete,
    inputProps: {
      cardNumber,
      onChangeCreditCardText: setCardNumber,
      expirationDate: cardExpDate,
      onExpirationDateChange: setCardExpDate,
      cvv,
      onChangeCVV: setCvv,
      errors,
      setErrors,
    },
  };
}
