/*
 * Checks that `Icon` stays out of the accessibility tree by default, and that sizes are multiplied
 * by the unit of 4.
 */
import { render, screen } from '@testing-library/react-native';
import { Cart } from '../icons/icons';
import { Icon } from './Icon';

test('an icon is hidden from screen readers unless `aria-hidden` is false', () => {
  const { rerender } = render(<Icon svg={Cart} title="Cart" color="accent" size={1.5} />);
  expect(screen.queryByRole('img')).toBeNull();
  // A plain query skips hidden elements. The size is 1.5 × 4 = 6.
  const icon = screen.getByTestId('qz-icon', { includeHiddenElements: true });
  expect(icon).toHaveStyle({ width: 6, height: 6 });

  // Without a size the default applies: 6 × 4 = 24.
  rerender(<Icon svg={Cart} title="Cart" attributes={{ 'aria-hidden': false }} />);
  expect(screen.getByRole('img', { name: 'Cart' })).toHaveStyle({ width: 24, height: 24 });
});
