import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Orvex } from '@/design-system/orvex/Orvex';
import MenuContentRoot from './MenuContentRoot';

// The sheet library warns about missing native views.
beforeEach(() => jest.spyOn(console, 'warn').mockImplementation());
const settle = () => act(() => jest.advanceTimersByTimeAsync(500));

function open() {
  const answer = jest.fn();
  render(
    <Orvex>
      <MenuContentRoot
        testID="outside"
        menuSettings={{ menuOptions: ['Choose from Library', 'Take A Photo', 'Cancel'], cancelIndex: 2 }}
        onMenuItemPress={answer}
      />
    </Orvex>,
  );
  return answer;
}

/** Tests have no layout, so the height is reported here. */
async function rise() {
  for (const view of screen.root.findAll(({ type, props }) => typeof type === 'string' && !!props.onLayout))
    fireEvent(view, 'layout', { nativeEvent: { layout: { x: 0, y: 0, width: 400, height: 800 } } });
  await settle();
}

test('the menu answers once, after it has closed, with the entry that was chosen first', async () => {
  const answer = open();
  await rise();

  fireEvent.press(screen.getByTestId('outside'));
  fireEvent.press(screen.getByText('Take A Photo'));
  fireEvent.press(screen.getByText('Choose from Library'));
  fireEvent.press(screen.getByTestId('outside'));
  expect(answer).not.toHaveBeenCalled();
  await settle();
  expect(answer.mock.calls).toEqual([[1]]);
});

test('a menu that is left before it has risen closes at once', async () => {
  const answer = open();
  fireEvent.press(screen.getByTestId('outside'));
  expect(answer).toHaveBeenCalled();
  await rise();
  await settle();
  expect(answer.mock.calls).toEqual([[2]]);
});
