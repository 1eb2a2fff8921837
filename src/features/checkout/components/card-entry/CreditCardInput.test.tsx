/*
 * Checks that surplus digits typed into a full field end up in the next one. `Card` holds the
 * values as a real parent would, because the field is controlled and shows only what comes back
 * through its props.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { noErrors } from './cardInput';
import { CreditCardInput } from './CreditCardInput';

function Card() {
  const [cardNumber, onChangeCreditCardText] = useState('');
  const [expirationDate, onExpirationDateChange] = useState('');
  const [cvv, onChangeCVV] = useState('');
  const [errors, setErrors] = useState(noErrors);
  return (
    <CreditCardInput
      {...{ cardNumber, expirationDate, cvv, errors, setErrors }}
      {...{ onChangeCreditCardText, onExpirationDateChange, onChangeCVV }}
      availableCards={['VISA']}
    />
  );
}

// The 17th digit of the number, "1", becomes the start of the date, and the "7" after "12/99"
// becomes the start of the CVV. Hidden elements are included because date and CVV are
// `aria-hidden` until the number is accepted.
test('digits that are typed before a slow phone has moved the focus go to the next field', () => {
  render(<Card />);
  const get = (field: string) => screen.getByTestId(`cc-${field}`, { includeHiddenElements: true });
  fireEvent.changeText(get('number'), '4111 1111 1111 1111');
  fireEvent.changeText(get('number'), '4111 1111 1111 11111');
  expect(get('number')).toHaveDisplayValue('4111 1111 1111 1111');
  expect(get('exp')).toHaveDisplayValue('1');
  fireEvent.changeText(get('exp'), '12/99');
  fireEvent.changeText(get('exp'), '12/997');
  expect(get('exp')).toHaveDisplayValue('12/99');
  expect(get('csc')).toHaveDisplayValue('7');
});
