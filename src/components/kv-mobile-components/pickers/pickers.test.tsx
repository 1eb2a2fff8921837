/*
 * Tests the pickers through what a user sees and presses, with the system's date dialog replaced
 * by a mock. The first two tests play the parent: they record the callbacks and pass a new
 * selection with `rerender`. The last one simulates the field's position on the page and checks
 * where the menu is placed.
 */
import { act, render, screen, userEvent } from '@testing-library/react-native';
import { ScrollView, StyleSheet, View } from 'react-native';
import { pickDateTime } from '@/platform/date-picker';
import * as keyboard from '@/platform/keyboard';
import { KVPicker } from './KVPicker';

// The bare mock returns undefined, not a promise, so a result must be queued before each opening
// of the dialog.
jest.mock('@/platform/date-picker', () => ({ pickDateTime: jest.fn() }));

const user = userEvent.setup({ advanceTimers: jest.advanceTimersByTime });
const open = () => user.press(screen.getByTestId('selectBoxTouchable'));
const fieldText = () => screen.getByTestId('selectBoxText');

test('a chooser reports the index in all its items, and shows the item that its parent selects', async () => {
  const onDone = jest.fn();
  const onTogglePicker = jest.fn();
  // The placeholder is left out of the menu, which shifts the positions: "Price" is at 0 in the
  // menu but at 1 in `items`, and 1 must be reported.
  const items = [
    { label: 'Select', placeholder: true },
    { label: 'Price', valueToDisplay: 'By price' },
    { label: 'Rating' },
  ];
  const chooser = (index: number) => (
    <KVPicker.Chooser
      items={items}
      index={index}
      unselectedText="Sort By"
      onDone={onDone}
      onTogglePicker={onTogglePicker}
    />
  );
  const { rerender } = render(chooser(-1));
  expect(fieldText()).toHaveTextContent('Sort By');
  await open();
  expect(screen.getAllByRole('menuitem')).toHaveLength(2);
  await user.press(screen.getByRole('menuitem', { name: 'Price' }));
  expect(onDone.mock.calls).toEqual([[1]]);
  expect(onTogglePicker.mock.calls).toEqual([[true], [false]]);
  expect(screen.queryByRole('menuitem')).toBeNull();
  // The choice alone doesn't change the field, because the parent hasn't passed the new index yet.
  expect(fieldText()).toHaveTextContent('Sort By');
  rerender(chooser(1));
  expect(fieldText()).toHaveTextContent('By price');
  // A placeholder can't be chosen in the menu, but the parent can still select it.
  rerender(chooser(0));
  expect(fieldText()).toHaveTextContent('Select');
});

test('the date dialog starts at the value or at today, and calls back only after a choice', async () => {
  const calls: unknown[] = [];
  const datePicker = (value: string) => (
    <KVPicker.Date value={value} onChange={(...all) => calls.push(all)} onDone={(text) => calls.push(text)} />
  );
  /** Opens the dialog, chooses a date or cancels, and returns the date at which the dialog started. */
  const pick = async (date?: Date) => {
    jest.mocked(pickDateTime).mockResolvedValueOnce(date);
    await open();
    // Lets the resolved promise reach the component, so that the picker has closed and called back
    // before the checks.
    await act(async () => {});
    // Comparing only the day ignores the time, which `parseDate` sets to noon.
    return jest.mocked(pickDateTime).mock.lastCall?.[0].value?.toDateString();
  };
  const { rerender } = render(datePicker('2024-03-07'));
  expect(fieldText()).toHaveTextContent('March 07, 2024');
  await expect(pick()).resolves.toBe('Thu Mar 07 2024');
  expect(calls).toEqual([]);
  rerender(datePicker('soon'));
  await expect(pick(new Date(2025, 0, 2))).resolves.toBe('Mon Jun 15 2026');
  // The empty array is `onChange`, called without arguments and before `onDone`.
  expect(calls).toEqual([[], '2025-01-02']);
});

test('the menu follows its field when the keyboard closes and the page moves', async () => {
  jest.spyOn(keyboard, 'useKeyboardHeight').mockReturnValue(300);
  let fieldY = 200;
  // The last two arguments are the position on the page: the field is 56 high, at x = 16 and y =
  // `fieldY`.
  jest.spyOn(View.prototype, 'measure').mockImplementation((callback) => callback(0, 0, 300, 56, 16, fieldY));
  const menuTop = () => StyleSheet.flatten(screen.UNSAFE_getByType(ScrollView).props.style).top;
  render(<KVPicker.Chooser items={[{ label: 'Ohio' }]} />);
  await open();
  // The menu starts at the field's lower edge: 200 + 56 = 256.
  expect(menuTop()).toBe(256);
  fieldY = 400;
  // The field moves without a new render from the test, so the open layer has to measure it again
  // within this time. The menu then starts at 400 + 56 = 456.
  act(() => jest.advanceTimersByTime(300));
  expect(menuTop()).toBe(456);
});
