import { fireEvent, render, screen } from '@testing-library/react-native';
import { Pagination } from './Pagination';

const names = ['First page', 'Go to previous page', 'Next page', 'Go to last page'];
const button = (name: string) => screen.getByRole('menuitem', { name });
const shown = () => screen.getByTestId('pagination-current-page').props.children;

it('moves one page or to an end, and no further', () => {
  const told = jest.fn();
  render(<Pagination totalPages={4} defaultPage={2} onPageChange={told} />);
  const walk = [
    'Next page',
    'Go to last page',
    'Next page',
    'Go to previous page',
    'First page',
    'First page',
  ];
  for (const name of walk) fireEvent.press(button(name));
  expect(told.mock.calls.flat()).toEqual([3, 4, 3, 1]);
  expect(shown()).toBe(1);
});

it('shows the page of its owner, and disables what leads nowhere', () => {
  const usable = () => names.filter((name) => !button(name).props.accessibilityState.disabled);
  const told = jest.fn();
  render(<Pagination totalPages={4} page={4} onPageChange={told} />);
  expect(usable()).toEqual(['First page', 'Go to previous page']);
  fireEvent.press(button('First page'));
  expect([told.mock.lastCall, shown()]).toEqual([[1], 4]);

  for (const props of [{ totalPages: 1 }, { totalPages: 4, page: 2, disabled: true }]) {
    screen.unmount();
    render(<Pagination {...props} />);
    expect(usable()).toEqual([]);
  }
});
