import { render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { legacy_createStore as createStore } from 'redux';
import { CartButton } from './CartButton';

test.each([
  [null, 'Cart, no items', undefined, false],
  [1, 'Cart, 1 item', 1, false],
  [99, 'Cart, 99 items', 99, false],
  [150, 'Cart, 150 items', 99, true],
])('with %p items, the button is named "%s" and shows %s', (cartCount, label, badge, hasPlus) => {
  render(
    <Provider store={createStore(() => ({ cart: { cartCount } }))}>
      <CartButton />
    </Provider>,
  );
  expect(screen.getByRole('button', { name: label })).toBeTruthy();
  expect(screen.queryByTestId('basket-text-count')?.props.children).toBe(badge);
  expect(screen.queryByTestId('plus-icon') !== null).toBe(hasPlus);
});
