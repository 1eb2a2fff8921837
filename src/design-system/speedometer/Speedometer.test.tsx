/*
 * Checks the gauge through what it renders: how many paths carry a given colour, and which font
 * size follows from a measured width. No theme provider is mounted, and the fills are compared
 * with the light theme.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Path } from 'react-native-svg';
import { type ColorRole, light } from '../theme/theme';
import { Speedometer } from './Speedometer';

/**
 * Unmounts before it returns, so each call starts from an empty screen and the returned function
 * works on the collected fills alone.
 */
const count = (value: number, steps: number) => {
  render(<Speedometer value={value} steps={steps} label="Credits" />);
  const fills = screen.UNSAFE_getAllByType(Path).map((path) => path.props.fill);
  screen.unmount();
  return (...roles: ColorRole[]) =>
    roles.map((role) => fills.filter((fill) => fill === light[`color-${role}`]).length);
};

it('fills its bars up to the value, and colours marks and ticks when it is full', () => {
  // Some bars, marks and ticks have the same colour. There are 5 bars, 6 marks and 25 ticks.
  expect(count(2.5, 5)('accent', '400', '300', 'orange-100')).toEqual([3, 6, 2 + 25, 0]);
  // A full gauge has 11 - 5 = 6 tick intervals per step, which gives 5 ticks in each of 5 steps.
  expect(count(5, 5)('accent', '400', '300', 'orange-100')).toEqual([5 + 6, 0, 0, 25]);
  // With 10 steps there is a single interval, so no tick is drawn.
  expect(count(0, 10)('accent', '400', '300')).toEqual([0, 11, 10]);
  expect(count(0, 1)('400', '300')).toEqual([2, 1 + 9]);
  // Zero steps count as full, but there is no step to draw.
  expect(count(0, 0)('accent', '400', '300')).toEqual([0, 0, 0]);
});

it('scales its numbers to the available width, and warns when that is too small', () => {
  const warn = jest.spyOn(console, 'warn').mockImplementation();
  render(<Speedometer value={2} steps={5} label="Credits" />);
  // The event is fired on the value's text and climbs to the row around it, which holds the layout
  // handler.
  const layOut = (width: number) =>
    fireEvent(screen.getByText('2'), 'layout', { nativeEvent: { layout: { width } } });
  layOut(250);
  expect(screen.getByText('2')).toHaveStyle({ fontSize: 37.5 });
  expect(warn).not.toHaveBeenCalled();
  layOut(100);
  // 100 is cut to 30, a tenth of that is 3, and the value is 1.5 times as large.
  expect(screen.getByText('2')).toHaveStyle({ fontSize: 4.5 });
  expect(warn).toHaveBeenCalledWith('The applied width is too low. Please increase it');
});
