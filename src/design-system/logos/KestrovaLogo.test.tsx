/*
 * Checks the logo's accessible name, its width limit, and that it can be hidden from assistive
 * technology.
 */
import { render, screen } from '@testing-library/react-native';
import { KestrovaLogo } from './KestrovaLogo';

test('the logo has a name and a maximum width, and can be hidden', () => {
  const { rerender } = render(<KestrovaLogo width={300} maxWidth={200} attributes={{ testID: 'mine' }} />);
  // 300 is above the maximum, so 200 is used.
  expect(screen.getByRole('img', { name: 'Kestrova Logo' })).toHaveStyle({ width: 200 });
  expect(screen.getByTestId('mine')).toBeVisible();

  rerender(<KestrovaLogo variant="full" attributes={{ accessibilityElementsHidden: true }} />);
  expect(screen.queryByRole('img')).toBeNull();
});
