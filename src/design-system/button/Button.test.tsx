import { fireEvent, render, screen } from '@testing-library/react-native';
import { Cart } from '../icons/icons';
import { Button } from './Button';

const hidden = { includeHiddenElements: true };

it('takes presses unless it is disabled, busy or not', () => {
  const states = [{}, { loading: true }, { disabled: true }, { loading: true, disabled: true }];
  const presses = states.map((state) => {
    const onPress = jest.fn();
    render(
      <Button {...state} onPress={onPress}>
        Add to cart
      </Button>,
    );
    fireEvent.press(screen.getByRole('button'));
    return onPress.mock.calls.length;
  });
  expect(presses).toEqual([1, 1, 0, 0]);
});

it('keeps its name while dots stand in for the label', () => {
  const { rerender } = render(<Button loading>Add {3} to cart</Button>);
  expect(screen.getByRole('button', { name: 'Add 3 to cart', busy: true })).toBeOnTheScreen();
  expect(screen.getByTestId('qz-loader-inline')).toBeOnTheScreen();
  expect(screen.queryByText(/Add/)).toBeNull();

  rerender(
    <Button loading disabled>
      Add
    </Button>,
  );
  expect(screen.queryByTestId('qz-loader-inline')).toBeNull();

  rerender(<Button>Add</Button>);
  // A phone doesn't take it from what is left out.
  expect(screen.getByRole('button').props.accessibilityState).toHaveProperty('busy', false);
});

it('is named after its icon when it has no label, and by the caller before all', () => {
  const { rerender } = render(<Button variant="icon" startIcon={Cart} title="Cart" />);
  expect(screen.getByRole('button', { name: 'Cart' })).toBeOnTheScreen();

  rerender(
    <Button
      attributes={{ accessibilityRole: 'link', accessibilityLabel: 'Read the manual', testID: 'manual' }}
    >
      Manual
    </Button>,
  );
  expect(screen.getByRole('link', { name: 'Read the manual' })).toBe(screen.getByTestId('manual'));
});

it('leaves the icons out of a "super" button, and gives a "chevron" one its own', () => {
  const icons = (['primary', 'super', 'chevron'] as const).map((variant) => {
    render(
      <Button variant={variant} startIcon={Cart} endIcon={Cart}>
        Checkout
      </Button>,
    );
    return screen.queryAllByTestId('qz-icon', hidden).length;
  });
  expect(icons).toEqual([2, 0, 2]);
});

it('lets the style of the caller win over size, variant and state', () => {
  render(
    <Button
      variant="super"
      disabled
      style={{ height: 32, backgroundColor: 'red' }}
      textStyle={{ color: 'blue' }}
    >
      Checkout
    </Button>,
  );
  expect(screen.getByRole('button')).toHaveStyle({
    minHeight: 32,
    backgroundColor: 'red',
    paddingVertical: 16,
  });
  expect(screen.getByText('Checkout')).toHaveStyle({ color: 'blue', fontSize: 18 });
});
