import { type NavigationProp, NavigationContext, type ParamListBase } from '@react-navigation/native';
import { act, render, screen } from '@testing-library/react-native';
import { Rect, Stop } from 'react-native-svg';
import ContentLoader from './ContentLoader';
import { Loading } from './Loading';

// Without the native driver, the test can observe each step.
jest.mock('@/platform/motion', () => ({ hasNativeDriver: false, isMotionReduced: () => false }));

const wait = (time: number) => act(() => jest.advanceTimersByTime(time));

test('the loading overlay fades in each time', () => {
  const { rerender } = render(<Loading isLoading />);
  const layer = () => screen.getByTestId('loading-component');
  wait(200);
  expect(layer()).toHaveStyle({ opacity: 0.7 });
  rerender(<Loading isLoading={false} />);
  expect(screen.queryByTestId('loading-component')).toBeNull();
  rerender(<Loading isLoading />);
  expect(layer()).toHaveStyle({ opacity: 0 });
});

test('the band sweeps in one second, pauses and repeats, and completes its last sweep', () => {
  const skeleton = (animate: boolean) => (
    <ContentLoader animate={animate}>
      <Rect width="100" height="20" />
    </ContentLoader>
  );
  const { rerender } = render(skeleton(true));
  const getBandPosition = () => Number(screen.UNSAFE_getAllByType(Stop)[1]?.props.offset);
  wait(700);
  expect(getBandPosition()).toBeCloseTo(0.6, 1);
  wait(500);
  expect(getBandPosition()).toBe(1);
  wait(900);
  expect(getBandPosition()).toBeCloseTo(0.6, 1);
  rerender(skeleton(false));
  wait(500);
  expect(getBandPosition()).toBe(1);
  wait(900);
  expect(getBandPosition()).toBe(1);
});

test("the band doesn't move while another screen is on top", () => {
  let isFocused = false;
  let notifyFocusListener = () => {};
  const navigation = {
    isFocused: () => isFocused,
    addListener: (_event: string, listener: () => void) => {
      notifyFocusListener = listener;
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
  const getBandPosition = () => Number(screen.UNSAFE_getAllByType(Stop)[1]?.props.offset);
  wait(700);
  expect(getBandPosition()).toBeCloseTo(0, 1);
  isFocused = true;
  act(notifyFocusListener);
  wait(700);
  expect(getBandPosition()).toBeCloseTo(0.6, 1);
});
