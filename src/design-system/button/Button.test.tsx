/*
 * Checks the button from outside, by role, name, state and style, as a user or a screen reader
 * meets it. Several tests render more than once: `screen` refers to the latest render, while
 * `rerender` updates the mounted button, which shows whether an old state lingers.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Cart } from '../icons/icons';
import { Button } from './Button';

/**
 * Lets a query count icons that are hidden from screen readers too.
 */
const hidden = { includeHiddenElements: true };

// Each state gets its own mock, so the counts can't add up. The expected `[1, 1, 0, 0]` follows
// `disabled` alone.
it('handles presses unless it is disabled, even while loading', () => {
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

// `Add {3} to cart` reaches the button as three children, "Add ", 3 and " to cart", which are
// joined into one name.
it('keeps its accessible name while dots replace the label', () => {
  const { rerender } = render(<Button loading>Add {3} to cart</Button>);
  expect(screen.getByRole('button', { name: 'Add 3 to cart', busy: true })).toBeOnTheScreen();
  expect(screen.getByTestId('qz-loader-inline')).toBeOnTheScreen();
  expect(screen.queryByText(/Add/)).toBeNull();

  rerender(
    <Button loading disabled>
      Add
    </Button>,
  );
  // Loading and disabled together draw neither dots nor a label.
  expect(screen.queryByTestId('qz-loader-inline')).toBeNull();

  rerender(<Button>Add</Button>);
  // Android keeps the old state when this is left out.
  expect(screen.getByRole('button').props.accessibilityState).toHaveProperty('busy', false);
});

it('takes its name from the caller, else from its label, else from its icon', () => {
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

// The 2 of "chevron" is the start icon plus its own arrow. The `endIcon` passed here isn't drawn.
it('shows no icons in a "super" button, and its own end icon in a "chevron" button', () => {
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

// The height of 32 is expected as a minimum height. The padding of 16 and the font size of 18
// still come from the "super" variant, because the caller sets neither.
it('applies the caller’s style over size, variant and state', () => {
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
