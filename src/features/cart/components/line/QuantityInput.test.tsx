/*
 * Checks how the buttons of `QuantityInput` work together with its field, inside a small parent
 * that keeps the quantity in state.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { QuantityInput } from './QuantityInput';

function Line() {
  const [quantity, setQuantity] = useState<number | ''>(2);
  return (
    <QuantityInput value={quantity} onValueUpdate={setQuantity} onEndEditing={() => {}} productId="1001" />
  );
}

test('counts every press, even when the phone renders only after the last one', () => {
  render(<Line />);
  const more = screen.getByRole('button', { name: 'Increase Quantity' });
  // The outer `act` holds back rendering until the loop ends, so all three presses run the handler
  // of the first render: 2 + 3 = 5.
  act(() => {
    for (const _press of [1, 2, 3]) fireEvent.press(more);
  });
  expect(screen.getByLabelText('Enter Quantity')).toHaveDisplayValue('5');
});

test('in an empty field, "-" does nothing and "+" starts at one', () => {
  render(<Line />);
  fireEvent.changeText(screen.getByLabelText('Enter Quantity'), '');
  // Asks for 0 - 1 = -1, which is rejected.
  fireEvent.press(screen.getByRole('button', { name: 'Decrease Quantity' }));
  fireEvent.press(screen.getByRole('button', { name: 'Increase Quantity' }));
  expect(screen.getByLabelText('Enter Quantity')).toHaveDisplayValue('1');
});
