/*
 * Drives the stepper through its buttons and its input, and checks the shown text together with
 * the reported values. Most tests go through a sequence on one rendered stepper, so the order of
 * their steps matters.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { FormControl } from '../form-control/FormControl';
import { Stepper } from './Stepper';

const input = () => screen.getByLabelText('Stepper value');
const minus = () => screen.getByRole('button', { name: 'Decrement value' });
const plus = () => screen.getByRole('button', { name: 'Increment value' });
/**
 * Typing alone reports nothing; the blur commits the text.
 */
const type = (text: string) => {
  fireEvent.changeText(input(), text);
  fireEvent(input(), 'blur');
};

it('steps without rounding errors, and stays within its bounds', () => {
  const onValueChange = jest.fn();
  render(<Stepper defaultValue={0.2} step={0.1} maxValue={0.35} onValueChange={onValueChange} />);
  fireEvent.press(plus());
  fireEvent.press(plus());
  expect(plus()).toBeDisabled();
  // From 0.35, four presses give 0.25, 0.15, 0.05 and 0. The fifth meets a disabled button and
  // reports nothing.
  for (let press = 0; press < 5; press++) fireEvent.press(minus());
  expect(minus()).toBeDisabled();
  expect(onValueChange.mock.calls.flat()).toEqual([0.3, 0.35, 0.25, 0.15, 0.05, 0]);
});

it('accepts a typed number when the input loses the focus', () => {
  const onValueChange = jest.fn();
  render(<Stepper onValueChange={onValueChange} />);
  fireEvent.changeText(input(), '1,50 pads');
  expect(input()).toHaveDisplayValue('150');
  expect(onValueChange).not.toHaveBeenCalled();

  // Each case starts from the value that the one before left. The first "007" changes the value
  // from 5 to 7, so the text is rewritten as "7". The second leaves it at 7, so the typed text
  // stays.
  const cases: [typed: string, shown: string, reported: number[]][] = [
    ['150', '99', [99]],
    ['', '99', []],
    ['-', '-', []],
    ['5-3', '5', [5]],
    ['007', '7', [7]],
    ['007', '007', [7]],
  ];
  for (const [typed, shown, reported] of cases) {
    onValueChange.mockClear();
    type(typed);
    expect([input().props.value, onValueChange.mock.calls.flat()]).toEqual([shown, reported]);
  }
});

it('steps from the number that is still being typed', () => {
  const onValueChange = jest.fn();
  render(<Stepper defaultValue={6} maxValue={10} onValueChange={onValueChange} />);
  // The second step types 3 while the value is already 4, so the result equals the old value and
  // the text still has to change. 50 is first clamped to 10, then lowered to 9. Empty text steps
  // from the value, 9.
  const steps: [typed: string, button: typeof plus, next: number][] = [
    ['3', plus, 4],
    ['3', plus, 4],
    ['50', minus, 9],
    ['', minus, 8],
  ];
  for (const [typed, button, next] of steps) {
    fireEvent.changeText(input(), typed);
    fireEvent.press(button());
    expect([input().props.value, onValueChange.mock.lastCall]).toEqual([String(next), [next]]);
  }
});

it('adjusts its value to new bounds', () => {
  const onValueChange = jest.fn();
  const { rerender } = render(<Stepper defaultValue={20} onValueChange={onValueChange} />);
  // Mounting must not report a value, even though the effect that watches the bounds runs then
  // too.
  expect(onValueChange).not.toHaveBeenCalled();
  rerender(<Stepper maxValue={10} onValueChange={onValueChange} />);
  expect(onValueChange.mock.calls).toEqual([[10]]);
  expect(input()).toHaveDisplayValue('10');
});

it('is disabled in a disabled form', () => {
  render(
    <FormControl disabled>
      <Stepper defaultValue={3} />
    </FormControl>,
  );
  for (const part of [minus(), plus(), input()]) expect(part).toBeDisabled();
});
