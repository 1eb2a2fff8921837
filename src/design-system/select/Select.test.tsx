/*
 * Drives a select through its field and through the native picker behind it. The tests look at the
 * order of the callbacks, at the commands sent to the picker, and at what the field shows.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { ComponentProps } from 'react';
import { UIManager } from 'react-native';
import { Select } from './Select';

/**
 * The value 0 is there because it is falsy, yet counts as a choice.
 */
const options = [
  { value: 0, label: 'None' },
  { value: 2, label: 'A pair' },
];
/**
 * One mock serves all callbacks, so that the order between them can be checked.
 */
const log = jest.fn();
/**
 * Leaves out a missing value, so an opening is logged as ['open'], while a value of 0 would still
 * be logged.
 */
const logEvent = (event: string) => (value?: unknown) => log(event, ...(value === undefined ? [] : [value]));
/** The commands to the phone's picker, which opens its dialog when it is focused. */
const commands = () =>
  jest.mocked(UIManager.dispatchViewManagerCommand).mock.calls.map(([, command]) => command);

const renderSelect = (props: Partial<ComponentProps<typeof Select>> = {}) =>
  render(
    <Select
      label="Tires"
      options={options}
      onOpen={logEvent('open')}
      onClose={logEvent('close')}
      onValueChange={logEvent('value')}
      pickerAttributes={{ testID: 'picker' }}
      {...props}
    />,
  );
const field = () => screen.getByRole('combobox', { name: 'Tires' });
/**
 * Acts as the native picker, which reports a choice by its position in the options and not by its
 * value.
 */
const choose = (position: number) =>
  fireEvent(screen.getByTestId('picker'), 'select', { nativeEvent: { position } });

beforeEach(() => {
  log.mockClear();
  jest.spyOn(UIManager, 'getViewManagerConfig').mockReturnValue({ Commands: {} });
  jest.spyOn(UIManager, 'dispatchViewManagerCommand').mockReset();
});

it('opens the dialog, and closes it before it reports the choice', () => {
  renderSelect();
  fireEvent.press(field());
  expect(commands()).toEqual(['focus']);
  expect(field()).toBeExpanded();

  choose(1);
  expect(log.mock.calls).toEqual([['open'], ['close'], ['value', 2]]);
  expect(commands()).toEqual(['focus', 'blur']);
  expect(field()).toBeCollapsed();
  expect(field()).toHaveTextContent('A pair');
});

it('raises its label over the text of an option whose value is 0', () => {
  renderSelect();
  // Chooses without opening the dialog first, since the text and label depend only on the value.
  choose(0);
  // Lets the label's animation finish before its position is checked.
  act(() => jest.advanceTimersByTime(220));
  expect(field()).toHaveTextContent('None');
  expect(screen.getByTestId('qz-label', { includeHiddenElements: true })).toHaveAnimatedStyle({
    transform: [{ scale: 0.8 }, { translateX: 12 + 2 + 40 / 14 }, { translateY: -12 }],
  });
});

it('keeps the dialog closed while it is disabled or `open` is false', () => {
  renderSelect({ disabled: true, defaultValue: 2 });
  fireEvent.press(field());
  expect(log).not.toHaveBeenCalled();
  // Without this, the next render would leave two fields with the same name, and `field` would
  // fail.
  screen.unmount();

  renderSelect({ open: false });
  fireEvent.press(field());
  // The press is reported as a wish to open, but the parent holds `open` at false, so the picker
  // gets no command.
  expect(log.mock.calls).toEqual([['open']]);
  expect(commands()).toEqual([]);
});
