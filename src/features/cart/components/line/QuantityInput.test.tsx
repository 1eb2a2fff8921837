import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { QuantityInput } from './QuantityInput';

function Line() {
  const [quantity, setQuantity] = useState<number | ''>(2);
  return (
    <QuantityInput value={quantity} onValueUpdate={setQuantity} onEndEditing={() => {}} productId="1001" />
  );
}

test('each press counts, though a busy phone draws only after the last', () => {
  render(<Line />);
  const more = screen.getByRole('button', { name: 'Increase Quantity' });
  act(() => {
    for (const _press of [1, 2, 3]) fireEvent.press(more);
  });
  expect(screen.getByLabelText('Enter Quantity')).toHaveDisplayValue('5');
});
