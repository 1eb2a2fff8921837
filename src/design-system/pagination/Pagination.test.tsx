/*
 * Checks which page each button leads to, what is reported, and when the buttons are disabled,
 * with and without a controlled page.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Pagination } from './Pagination';

const names = ['First page', 'Go to previous page', 'Next page', 'Go to last page'];
const button = (name: string) => screen.getByRole('menuitem', { name });
const getPage = () => screen.getByTestId('pagination-current-page').props.children;

it('moves by one page, or to the first or last page', () => {
  const onPageChange = jest.fn();
  render(<Pagination totalPages={4} defaultPage={2} onPageChange={onPageChange} />);
  // Starting from page 2, the third and the last press meet a disabled button, so six presses give
  // four reports.
  const walk = [
    'Next page',
    'Go to last page',
    'Next page',
    'Go to previous page',
    'First page',
    'First page',
  ];
  for (const name of walk) fireEvent.press(button(name));
  expect(onPageChange.mock.calls.flat()).toEqual([3, 4, 3, 1]);
  expect(getPage()).toBe(1);
});

it('shows the controlled page, and disables buttons that lead nowhere', () => {
  const usable = () => names.filter((name) => !button(name).props.accessibilityState.disabled);
  const onPageChange = jest.fn();
  render(<Pagination totalPages={4} page={4} onPageChange={onPageChange} />);
  expect(usable()).toEqual(['First page', 'Go to previous page']);
  fireEvent.press(button('First page'));
  // The press reports page 1, but the shown page stays 4 because the `page` prop hasn't changed.
  expect([onPageChange.mock.lastCall, getPage()]).toEqual([[1], 4]);

  // A single page is both the first and the last, so it disables both pairs of buttons without the
  // `disabled` prop.
  for (const props of [{ totalPages: 1 }, { totalPages: 4, page: 2, disabled: true }]) {
    screen.unmount();
    render(<Pagination {...props} />);
    expect(usable()).toEqual([]);
  }
});
