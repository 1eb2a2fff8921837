import { fireEvent, render, screen } from '@testing-library/react-native';
import { FormControl } from '../form-control/FormControl';
import { Stepper } from './Stepper';

const input = () => screen.getByLabelText('Stepper value');
const minus = () => screen.getByRole('button', { name: 'Decrement value' });
const plus = () => screen.getByRole('button', { name: 'Increment value' });
const type = (text: string) => {
  fireEvent.changeText(input(), text);
  fireEvent(input(), 'blur');
};

it('steps exactly and within its bounds', () => {
  const told = jest.fn();
  render(<Stepper defaultValue={0.2} step={0.1} maxValue={0.35} onValueChange={told} />);
  fireEvent.press(plus());
  fireEvent.press(plus());
  expect(plus()).toBeDisabled();
  for (let press = 0; press < 5; press++) fireEvent.press(minus());
  expect(minus()).toBeDisabled();
  expect(told.mock.calls.flat()).toEqual([0.3, 0.35, 0.25, 0.15, 0.05, 0]);
});

it('takes a typed number when the input is left', () => {
  const told = jest.fn();
  render(<Stepper onValueChange={told} />);
  fireEvent.changeText(input(), '1,50 pads');
  expect(input()).toHaveDisplayValue('150');
  expect(told).not.toHaveBeenCalled();

  const left: [typed: string, shown: string, told: number[]][] = [
    ['150', '99', [99]],
    ['', '99', []],
    ['-', '-', []],
    ['5-3', '5', [5]],
    ['007', '7', [7]],
    ['007', '007', [7]],
  ];
  for (const [typed, shown, reported] of left) {
    told.mockClear();
    type(typed);
    expect([input().props.value, told.mock.calls.flat()]).toEqual([shown, reported]);
  }
});

it('steps on from a number that is still being typed', () => {
  const told = jest.fn();
  render(<Stepper defaultValue={6} maxValue={10} onValueChange={told} />);
  const steps: [typed: string, button: typeof plus, next: number][] = [
    ['3', plus, 4],
    ['3', plus, 4],
    ['50', minus, 9],
    ['', minus, 8],
  ];
  for (const [typed, button, next] of steps) {
    fireEvent.changeText(input(), typed);
    fireEvent.press(button());
    expect([input().props.value, told.mock.lastCall]).toEqual([String(next), [next]]);
  }
});

it('brings its value into new bounds', () => {
  const told = jest.fn();
  const { rerender } = render(<Stepper defaultValue={20} onValueChange={told} />);
  expect(told).not.toHaveBeenCalled();
  rerender(<Stepper maxValue={10} onValueChange={told} />);
  expect(told.mock.calls).toEqual([[10]]);
  expect(input()).toHaveDisplayValue('10');
});

it('stands still in a disabled form', () => {
  render(
    <FormControl disabled>
      <Stepper defaultValue={3} />
    </FormControl>,
  );
  for (const part of [minus(), plus(), input()]) expect(part).toBeDisabled();
});
