import { fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { PressGuard } from '.';
import { ignoreSecondTap } from './doubleTap';

test('a phone whose touches go by another clock loses no press for that', () => {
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
