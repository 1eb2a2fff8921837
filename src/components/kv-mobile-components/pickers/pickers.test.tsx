import { act, render, screen, userEvent } from '@testing-library/react-native';
import { ScrollView, StyleSheet, View } from 'react-native';
import { pickDateTime } from '@/platform/date-picker';
import * as keyboard from '@/platform/keyboard';
import { KVPicker } from './KVPicker';

jest.mock('@/platform/date-picker', () => ({ pickDateTime: jest.fn() }));

const user = userEvent.setup({ advanceTimers: jest.advanceTimersByTime });
const open = () => user.press(screen.getByTestId('selectBoxTouchable'));
const shown = () => screen.getByTestId('selectBoxText');

test('the menu tells the place of the choice in the whole list; the owner keeps the value', async () => {
  const onDone = jest.fn();
  const onTogglePicker = jest.fn();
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
  expect(shown()).toHaveTextContent('Sort By');
  await open();
  expect(screen.getAllByRole('menuitem')).toHaveLength(2);
  await user.press(screen.getByRole('menuitem', { name: 'Price' }));
  expect(onDone.mock.calls).toEqual([[1]]);
  expect(onTogglePicker.mock.calls).toEqual([[true], [false]]);
  expect(screen.queryByRole('menuitem')).toBeNull();
  expect(shown()).toHaveTextContent('Sort By');
  rerender(chooser(1));
  expect(shown()).toHaveTextContent('By price');
  rerender(chooser(0));
  expect(shown()).toHaveTextContent('Select');
});

test('the date dialog starts at the value, or today, and is heard only when a day was picked', async () => {
  const calls: unknown[] = [];
  const date = (value: string) => (
    <KVPicker.Date value={value} onChange={(...all) => calls.push(all)} onDone={(text) => calls.push(text)} />
  );
  const answer = async (picked?: Date) => {
    jest.mocked(pickDateTime).mockResolvedValueOnce(picked);
    await open();
    await act(async () => {});
    return jest.mocked(pickDateTime).mock.lastCall?.[0].value?.toDateString();
  };
  const { rerender } = render(date('2024-03-07'));
  expect(shown()).toHaveTextContent('March 07, 2024');
  await expect(answer()).resolves.toBe('Thu Mar 07 2024');
  expect(calls).toEqual([]);
  rerender(date('soon'));
  await expect(answer(new Date(2025, 0, 2))).resolves.toBe('Mon Jun 15 2026');
  expect(calls).toEqual([[], '2025-01-02']);
});

test('the menu stays at its box as the keyboard goes, and the page slides back', async () => {
  jest.spyOn(keyboard, 'useKeyboardHeight').mockReturnValue(300);
  const place = { y: 200 };
  jest.spyOn(View.prototype, 'measure').mockImplementation((tell) => tell(0, 0, 300, 56, 16, place.y));
  const menuTop = () => StyleSheet.flatten(screen.UNSAFE_getByType(ScrollView).props.style).top;
  render(<KVPicker.Chooser items={[{ label: 'Ohio' }]} />);
  await open();
  expect(menuTop()).toBe(256);
  place.y = 400;
  act(() => jest.advanceTimersByTime(300));
  expect(menuTop()).toBe(456);
});
