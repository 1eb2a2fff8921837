import { fireEvent, render, screen } from '@testing-library/react-native';
import { light } from '../theme/theme';
import { Toggle } from './Toggle';

const control = () => screen.getByRole('switch', { name: 'Order updates' });
const flip = () => fireEvent(control(), 'change', { nativeEvent: { value: true } });
const named = { 'aria-label': 'Order updates' };

it('keeps its own value, or shows that of its owner', () => {
  const told = jest.fn();
  render(<Toggle attributes={named} onValueChange={told} />);
  flip();
  expect(control()).toBeChecked();
  expect(control()).toHaveProp('trackTintColor', 'rgba(242, 109, 13, 0.62)');
  expect(control()).toHaveProp('thumbTintColor', light['color-accent']);
  screen.unmount();

  render(<Toggle attributes={named} value={false} onValueChange={told} />);
  flip();
  expect(control()).not.toBeChecked();
  expect(told.mock.calls).toEqual([[true], [true]]);
});

it('cannot be flipped while disabled', () => {
  const told = jest.fn();
  render(<Toggle attributes={named} disabled onValueChange={told} />);
  flip();
  expect(told).not.toHaveBeenCalled();
  expect(control()).toBeDisabled();
  expect(control()).toHaveStyle({ opacity: 0.38 });
});
