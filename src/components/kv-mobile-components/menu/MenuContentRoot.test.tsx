import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Orvex } from '@/design-system/orvex/Orvex';
import MenuContentRoot from './MenuContentRoot';

// The sheet library warns about missing native views.
beforeEach(() => jest.spyOn(console, 'warn').mockImplementation());
const settle = () => act(() => jest.advanceTimersByTimeAsync(500));

function renderMenu() {
  const onMenuItemPress = jest.fn();
  render(
    <Orvex>
      <MenuContentRoot
        testID="outside"
        menuSettings={{ menuOptions: ['Choose from Library', 'Take A Photo', 'Cancel'], cancelIndex: 2 }}
        onMenuItemPress={onMenuItemPress}
      />
    </Orvex>,
  );
  return onMenuItemPress;
}

/** Tests have no layout, so the height is reported here. */
async function measureMenu() {
  for (const view of screen.root.findAll(({ type, props }) => typeof type === 'string' && !!props.onLayout))
    fireEvent(view, 'layout', { nativeEvent: { layout: { x: 0, y: 0, width: 400, height: 800 } } });
  await settle();
}

test('the menu reports only the first selection, after it has closed', async () => {
  const onMenuItemPress = renderMenu();
  await measureMenu();

  fireEvent.press(screen.getByTestId('outside'));
  fireEvent.press(screen.getByText('Take A Photo'));
  fireEvent.press(screen.getByText('Choose from Library'));
  fireEvent.press(screen.getByTestId('outside'));
  expect(onMenuItemPress).not.toHaveBeenCalled();
  await settle();
  expect(onMenuItemPress.mock.calls).toEqual([[1]]);
});

test('a menu that is dismissed before it has opened closes at once', async () => {
  const onMenuItemPress = renderMenu();
  fireEvent.press(screen.getByTestId('outside'));
  expect(onMenuItemPress).toHaveBeenCalled();
  await measureMenu();
  await settle();
  expect(onMenuItemPress.mock.calls).toEqual([[2]]);
});
