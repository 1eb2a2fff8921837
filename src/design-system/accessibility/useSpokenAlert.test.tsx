/*
 * Renders two error notifications and checks which text goes to the mocked `announceAlert`.
 */
import { NavigationContext } from '@react-navigation/native';
import { render } from '@testing-library/react-native';
import type { ComponentProps } from 'react';
import { announceAlert } from '@/platform/screen-reader';
import { Notification } from '../notification/Notification';
import { Text } from '../text/Text';

jest.mock('@/platform/screen-reader', () => ({ announceAlert: jest.fn() }));

test('a phone speaks an alert with its links, but no alert on a covered screen', () => {
  // Plays the navigation of a covered screen. The first notification has no navigation around it
  // and therefore counts as focused.
  const screenBehind = { isFocused: () => false } as ComponentProps<typeof NavigationContext>['value'];
  const question = (
    <Text>
      Please call <Text>800-555-0142</Text>.
    </Text>
  );
  render(
    <>
      <Notification type="error" title="Not found" text={question} />
      <NavigationContext value={screenBehind}>
        <Notification type="error" text="The list is old." />
      </NavigationContext>
    </>,
  );
  // Comparing the whole list of calls also proves that the second alert wasn't spoken.
  expect(jest.mocked(announceAlert).mock.calls).toEqual([['Not found. Please call 800-555-0142.']]);
});
