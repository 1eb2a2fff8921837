import { NavigationContext } from '@react-navigation/native';
import { fireEvent, render, screen } from '@testing-library/react-native';
import type { ComponentProps } from 'react';
import { SheetScrollView } from './SheetScrollView';

test('a swipe closes the sheet only while its content is scrolled to the top', () => {
  const setOptions = jest.fn();
  const navigation = { setOptions } as unknown as ComponentProps<typeof NavigationContext>['value'];
  render(
    <NavigationContext value={navigation}>
      <SheetScrollView testID="content" />
    </NavigationContext>,
  );
  for (const y of [0, 12, 80, 0])
    fireEvent.scroll(screen.getByTestId('content'), { nativeEvent: { contentOffset: { y } } });
  expect(setOptions.mock.calls).toEqual([[{ gestureEnabled: false }], [{ gestureEnabled: true }]]);
});
