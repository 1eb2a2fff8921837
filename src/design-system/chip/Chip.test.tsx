/*
 * Checks that a chip has no button until `onClose` is passed, and that pressing the button named
 * "Close" calls it once.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Chip } from './Chip';

it('has a close button with a name when `onClose` is set', () => {
  const onClose = jest.fn();
  const { rerender } = render(<Chip label="In stock" />);
  expect(screen.queryByRole('button')).toBeNull();
  rerender(<Chip label="In stock" onClose={onClose} />);
  fireEvent.press(screen.getByRole('button', { name: 'Close' }));
  expect(onClose).toHaveBeenCalledTimes(1);
});
