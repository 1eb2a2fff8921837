import { fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { PressGuard } from '.';
import { ignoreSecondTap } from './doubleTap';

test('no press is lost on a phone whose touch events use another clock', () => {
  render(
    <PressGuard>
      <Text>Next</Text>
    </PressGuard>,
  );
  const isIgnored = () =>
    fireEvent(screen.getByText('Next'), 'startShouldSetResponderCapture', {
      nativeEvent: { pageX: 50, pageY: 400, timestamp: performance.now() - 60_000, touches: [{}] },
    });
  isIgnored();
  ignoreSecondTap();
  jest.advanceTimersByTime(1000);
  expect(isIgnored()).toBe(false);
});
