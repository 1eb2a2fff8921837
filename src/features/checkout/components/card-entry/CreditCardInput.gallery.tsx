/*
 * Gallery examples of the card field, each with its own working state so that it can be typed
 * into.
 */
import { useState } from 'react';
import { noErrors } from './cardInput';
import { CreditCardInput } from './CreditCardInput';

/**
 * `number` and `cvv` are only the starting values. The errors start empty too, so a prefilled
 * example shows no message until a field is validated.
 */
function Example({ number = '', cvv: firstCvv = '' }: { number?: string; cvv?: string }) {
  const [cardNumber, setCardNumber] = useState(number);
  const [date, setDate] = useState('');
  const [cvv, setCvv] = useState(firstCvv);
  const [errors, setErrors] = useState(noErrors);
  return (
    <CreditCardInput
      availableCards={['VISA', 'AMERICANEXPRESS']}
      cardNumber={cardNumber}
      onChangeCreditCardText={setCardNumber}
      expirationDate={date}
      onExpirationDateChange={setDate}
      cvv={cvv}
      onChangeCVV={setCvv}
      errors={errors}
      setErrors={setErrors}
    />
  );
}

/**
 * The second example starts with a number but no date or CVV, and the third has the longer
 * American Express CVV.
 */
export default {
  empty: <Example />,
  'a number that was entered before': <Example number="4111 1111 1111 1111" />,
  'American Express': <Example number="3711 111111 11114" cvv="1234" />,
};
