import { type NavigationProp, NavigationContext, type ParamListBase } from '@react-navigation/native';
import { act, render, screen } from '@testing-library/react-native';
import { Rect, Stop } from 'react-native-svg';
import ContentLoader from './ContentLoader';
import { Loading } from './Loading';

// Without the native driver, the test can observe each step.
jest.mock('@/platform/motion', () => ({ hasNativeDriver: false, isMotionReduced: () => false }));

const wait = (time: number) => act(() => jest.advanceTimersByTime(time));

test('the layer fades in anew each time that something loads', () => {
  const { rerender } = render(<Loading isLoading />);
  const layer = () => screen.getByTestId('loading-component');
  wait(200);
  expect(layer()).toHaveStyle({ opacity: 0.7 });
  rerender(<Loading isLoading={false} />);
  expect(screen.queryByTestId('loading-component')).toBeNull();
  rerender(<Loading isLoading />);
  expect(layer()).toHaveStyle({ opacity: 0 });
});

test('the band sweeps in one second, rests, comes again, and ends its last sweep', () => {
  const skeleton = (animate: boolean) => (
    <ContentLoader animate={animate}>
      <Rect width="100" height="20" />
    </ContentLoader>
  );
  const { rerender } = render(skeleton(true));
  const middle = () => Number(screen.UNSAFE_getAllByType(Stop)[1]?.props.offset);
  wait(700);
  expect(middle()).toBeCloseTo(0.6, 1);
  wait(500);
  expect(middle()).toBe(1);
  wait(900);
  expect(middle()).toBeCloseTo(0.6, 1);
  rerender(skeleton(false));
  wait(500);
  expect(middle()).toBe(1);
  wait(900);
  expect(middle()).toBe(1);
});

test('no band sweeps while another screen lies above', () => {
  let isFocused = false;
  let tell = () => {};
  const navigation = {
    isFocused: () => isFocused,
    addListener: (_event: string, listener: () => void) => {
      tell = listener;
      return () => {};
    },
  } as unknown as NavigationProp<ParamListBase>;
  render(
    <NavigationContext value={navigation}>
      <ContentLoader animate>
        <Rect width="100" height="20" />
      </ContentLoader>
    </NavigationContext>,
  );
  const middle = () => Number(screen.UNSAFE_getAllByType(Stop)[1]?.props.offset);
  wait(700);
  expect(middle()).toBeCloseTo(0, 1);
  isFocused = true;
  act(tell);
  wait(700);
  expect(middle()).toBeCloseTo(0.6, 1);
});
