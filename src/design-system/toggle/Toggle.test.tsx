/*
 * Tests the toggle through the native switch it renders: who owns the value, which colours it
 * gets, and what being disabled does.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { light } from '../theme/theme';
import { Toggle } from './Toggle';

const control = () => screen.getByRole('switch', { name: 'Order updates' });
/**
 * Sends the native event of a switch being turned on. React Native's `Switch` passes its `value`
 * to `onValueChange`.
 */
const flip = () => fireEvent(control(), 'change', { nativeEvent: { value: true } });
const attributes = { 'aria-label': 'Order updates' };

it('changes its value itself only when uncontrolled', () => {
  const onValueChange = jest.fn();
  render(<Toggle attributes={attributes} onValueChange={onValueChange} />);
  flip();
  expect(control()).toBeChecked();
  // The accent's opacity of 1 times 1 − 0.38 gives 0.62.
  expect(control()).toHaveProp('trackTintColor', 'rgba(242, 109, 13, 0.62)');
  expect(control()).toHaveProp('thumbTintColor', light['color-accent']);
  screen.unmount();

  render(<Toggle attributes={attributes} value={false} onValueChange={onValueChange} />);
  flip();
  expect(control()).not.toBeChecked();
  // Both renders share the mock, so there is one call from each: the controlled toggle reports the
  // change although it stays off.
  expect(onValueChange.mock.calls).toEqual([[true], [true]]);
});

it('cannot be changed while disabled', () => {
  const onValueChange = jest.fn();
  render(<Toggle attributes={attributes} disabled onValueChange={onValueChange} />);
  flip();
  expect(onValueChange).not.toHaveBeenCalled();
  expect(control()).toBeDisabled();
  expect(control()).toHaveStyle({ opacity: 0.38 });
});
