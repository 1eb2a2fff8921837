/*
 * Checks where a checkbox takes its state from: its own props, its group or the form control
 * around both. The tests press the box and compare what it shows with what it reports, since a
 * controlled box must report a press without changing.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { FormControl } from '../form-control/FormControl';
import { Checkbox } from './Checkbox';

/**
 * Without a name it matches any checkbox, and throws if there is more than one.
 */
const box = (name?: string) => screen.getByRole('checkbox', { name });

// Both presses report false, the opposite of the checked state. Only the first one unchecks the
// box; in the second case the `checked` prop holds it.
it('toggles itself when uncontrolled, else only reports the press', () => {
  const onToggle = jest.fn();
  const { rerender } = render(<Checkbox label="In stock" defaultChecked onToggle={onToggle} />);
  fireEvent.press(box('In stock'));
  expect(box()).not.toBeChecked();

  rerender(<Checkbox label="In stock" checked onToggle={onToggle} />);
  fireEvent.press(box());
  expect(box()).toBeChecked();
  expect(onToggle.mock.calls).toEqual([[false], [false]]);
});

// The nearest value that is set decides, and false counts as set: `[false, true, true]` gives an
// enabled box inside a disabled group and field.
it('is disabled by its own prop, else by its group, else by its form control', () => {
  const cases: [own: boolean | undefined, group: boolean | undefined, field: boolean, disabled: boolean][] = [
    [undefined, undefined, false, false],
    [undefined, undefined, true, true],
    [undefined, false, true, false],
    [undefined, true, false, true],
    [false, true, true, false],
    [true, false, false, true],
  ];
  for (const [ownValue, group, field, disabled] of cases) {
    const onToggle = jest.fn();
    render(
      <FormControl disabled={field}>
        <Checkbox.Group disabled={group}>
          <Checkbox disabled={ownValue} onToggle={onToggle} />
        </Checkbox.Group>
      </FormControl>,
    );
    fireEvent.press(box());
    // The inputs are repeated on both sides, so that a failure shows which case it was.
    expect([ownValue, group, field, !onToggle.mock.calls.length]).toEqual([ownValue, group, field, disabled]);
  }
});

// Inside a group the list alone decides, so "Brembo" starts unchecked despite its `checked` prop.
// The second call shows that the first one was stored: removing "Bosch" leaves "Brembo".
it('adds its value to the group’s value, and removes it again', () => {
  const onValueChange = jest.fn();
  render(
    <Checkbox.Group defaultValue={['Bosch']} onValueChange={onValueChange}>
      <Checkbox label="Bosch" value="Bosch" />
      <Checkbox label="Brembo" value="Brembo" checked />
    </Checkbox.Group>,
  );
  expect(box('Bosch')).toBeChecked();
  expect(box('Brembo')).not.toBeChecked();
  fireEvent.press(box('Brembo'));
  fireEvent.press(box('Bosch'));
  expect(onValueChange.mock.calls).toEqual([[['Bosch', 'Brembo']], [['Brembo']]]);
  expect(box('Brembo')).toBeChecked();
});
