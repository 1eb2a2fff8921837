/*
 * Tests the date and time fields with the platform's dialog mocked, so that each test decides what
 * `pickDateTime` returns. The group drives `DateTimePicker` with an `open` flag set from outside,
 * while the last test lets `DatePicker` keep its own state.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { ComponentProps } from 'react';
import { pickDateTime } from '@/platform/date-picker';
import { DatePicker } from './DatePicker';
import { DateTimePicker } from './DateTimePicker';
import { getValueText } from './getValueText';

jest.mock('@/platform/date-picker');
const dialog = jest.mocked(pickDateTime);

/**
 * 7 March 2025, 18:05 local time, as months count from 0.
 */
const evening = new Date(2025, 2, 7, 18, 5);
const midnight = new Date(2025, 2, 7);

it('formats dates and times for the given locale and clock', () => {
  const us = { locale: 'en-US' };
  expect([
    getValueText('date', evening, us),
    getValueText('time', evening, us),
    getValueText('time', evening, { ...us, is24Hour: true }),
    getValueText('time', midnight, { ...us, is24Hour: true }),
    getValueText('date', undefined),
  ]).toEqual(['03/07/2025', '06:05 PM', '18:05', '00:00', '']);
  // The cast gets an unknown mode past the type checker, to reach the `default` branch.
  expect(() => getValueText('week' as 'date', evening)).toThrow('[DateTimePicker] Unsupported mode: week');
});

describe('when controlled', () => {
  // One log for all callbacks, so that their order relative to each other can be compared.
  const log = jest.fn();
  const createPicker = (props: Partial<ComponentProps<typeof DateTimePicker>>) => (
    <DateTimePicker
      mode="date"
      label="Appointment"
      onOpen={() => log('open')}
      onClose={() => log('close')}
      onValueChange={(picked) => log('value', picked)}
      pickerAttributes={{
        onConfirm: () => log('confirm'),
        onCancel: () => log('cancel'),
        onHide: () => log('hide'),
      }}
      {...props}
    />
  );
  beforeEach(() => log.mockClear());

  it.each([
    ['a chosen date', evening, [['confirm'], ['value', evening], ['close'], ['hide']]],
    ['a dismissed dialog', undefined, [['close'], ['cancel'], ['hide']]],
  ])('reports %s in order', async (_name, picked, calls) => {
    dialog.mockResolvedValueOnce(picked);
    render(createPicker({ open: true }));
    // Lets the promise of the dialog settle and its callbacks run before the log is read.
    await act(async () => {});
    expect(log.mock.calls).toEqual(calls);
  });

  it('shows the dialog only while `open` is set', () => {
    // A promise that never settles keeps the dialog up, so that only a change of `open` can end
    // it. Calls from the tests before are cleared, as they are counted below.
    dialog.mockClear().mockReturnValue(new Promise(() => {}));
    const { rerender } = render(createPicker({}));
    fireEvent.press(screen.getByRole('combobox'));
    // A press only asks the caller to open. Without a new `open`, no dialog appears.
    expect(log.mock.calls).toEqual([['open']]);
    expect(dialog).not.toHaveBeenCalled();

    rerender(createPicker({ open: true }));
    const { signal } = dialog.mock.lastCall?.[0] ?? {};
    expect(signal?.aborted).toBe(false);
    rerender(createPicker({ open: false }));
    expect(signal?.aborted).toBe(true);

    // `open` has no effect on a disabled field, so the count stays at the one call from before.
    rerender(createPicker({ open: true, disabled: true }));
    expect(dialog).toHaveBeenCalledTimes(1);
  });
});

it('opens, closes and keeps its value by itself as a DatePicker', async () => {
  dialog.mockResolvedValueOnce(evening);
  render(<DatePicker label="Appointment" pickerAttributes={{ locale: 'en-US' }} />);
  fireEvent.press(screen.getByRole('combobox'));
  await act(async () => {});
  expect(screen.getByRole('combobox')).toHaveTextContent('03/07/2025');
  // The pick has also run `onClose`, which cleared the state that the press had set.
  expect(screen.getByRole('combobox')).toBeCollapsed();
});
