/*
 * Checks that a group decides which of its radios is checked, and that a radio outside a group
 * switches itself on and off.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Radio } from './Radio';

const radio = (name?: string) => screen.getByRole('radio', { name });

it('has one choice in a group, and ignores its own `checked` there', () => {
  const onValueChange = jest.fn();
  render(
    <Radio.Group defaultValue="text" onValueChange={onValueChange}>
      <Radio label="Text message" value="text" />
      <Radio label="E-mail" value="mail" checked />
    </Radio.Group>,
  );
  expect(radio('E-mail')).not.toBeChecked();
  // Pressing the checked radio must neither clear the choice nor call `onValueChange`, so the list
  // of calls below holds just "mail".
  fireEvent.press(radio('Text message'));
  expect(radio('Text message')).toBeChecked();
  fireEvent.press(radio('E-mail'));
  expect(radio('E-mail')).toBeChecked();
  expect(radio('Text message')).not.toBeChecked();
  expect(onValueChange.mock.calls).toEqual([['mail']]);
});

it('reports true and false outside a group', () => {
  const onToggle = jest.fn();
  render(<Radio ariaLabel="Front axle" onToggle={onToggle} />);
  fireEvent.press(radio('Front axle'));
  // Without a name the query matches the only radio on the screen.
  fireEvent.press(radio());
  expect(onToggle.mock.calls).toEqual([[true], [false]]);
});
